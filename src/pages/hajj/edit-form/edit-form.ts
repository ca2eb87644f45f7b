import { Directive, OnInit, computed, inject, input, signal } from '@angular/core';
import type { AbstractControl } from '@angular/forms';
import { map, tap } from 'rxjs';
import { FormBase } from '../../../components/form/form-base';
import type { ApplicantFinancing } from '../../../models/hajj/applicant-financing';
import { HajjSubmissionStatus } from '../../../models/hajj/hajj-submission-status';
import { HajjAddressingService } from '../../../providers/hajj/hajj-addressing-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { MyStorage } from '../../../providers/storage/my-storage';
import { type CascadeOptions, RegionCascade } from '../region-cascade/region-cascade';

/** Of Jakarta. */
const USUAL_AREA_CODE = '021';

/** Base of the forms for one part of a submission. Only a draft can be changed. */
@Directive()
export abstract class EditForm<Value extends object> extends FormBase<Value> implements OnInit {
  private readonly addressingService = inject(HajjAddressingService);
  protected readonly run = runUntilDestroyed(this);
  protected readonly user = inject(MyStorage).user;

  readonly hajjFinancing = input<ApplicantFinancing>();

  /** What the steps are called. A form on one page has none. */
  readonly steps: readonly string[] = [];
  readonly step = signal(1);
  /** For a number that has none yet. */
  protected readonly areaCode = new LoadedRecord(
    () => this.addressingService.getPhoneAreaCodes({ key: USUAL_AREA_CODE }).pipe(map(([first]) => first?.code)),
    { aside: true },
  );
  protected readonly disabled = computed(() => {
    const financing = this.hajjFinancing();
    return !!financing && financing.status !== HajjSubmissionStatus.DRAFT;
  });

  abstract readonly cascade: RegionCascade;

  /** Fills the form from what the service or the profile knows. */
  protected abstract start(financing: ApplicantFinancing): void;

  ngOnInit(): void {
    const financing = this.hajjFinancing();
    if (financing) this.start(financing);
  }

  override onSubmit(): void {
    if (!this.cascade.isChecking()) super.onSubmit();
  }

  nextStep(): void {
    this.step.update((step) => Math.min(step + 1, this.steps.length));
  }

  previousStep(): void {
    this.step.update((step) => Math.max(step - 1, 1));
  }

  protected createCascade(options: Pick<CascadeOptions, 'control' | 'anyCity' | 'lenient'>): RegionCascade {
    return new RegionCascade({
      ...options,
      editable: () => !this.disabled(),
      product: () => ({ id: this.hajjFinancing()!.financing_id }),
    });
  }

  protected findAreaCode(control: AbstractControl): void {
    const take = (code?: string) => {
      if (code && !control.value) control.reset(code); // else one was picked meanwhile
    };
    this.run(this.areaCode.load().pipe(tap(take)));
  }
}
