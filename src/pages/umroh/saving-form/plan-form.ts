import type { PlanForm } from '../../../providers/umroh/umroh-service';
import { unFormat } from '../../../components/form/amount-input/amount-text';
import type { SavingForm } from './saving-form-rules';

/** What the service is sent of a form that is filled. */
export const toPlanForm = ({ deposit, ...form }: SavingForm): PlanForm => ({ ...form, deposit: unFormat(deposit) });
