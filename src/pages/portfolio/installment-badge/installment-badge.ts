import { Component, computed, input } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { Enumerator } from '../../../models/base/enumerator';
import { CollectibilityStatus, collectibilityStatusColors } from '../../../models/funding/collectibility-status';
import { InstallmentStatus, installmentStatusColors } from '../../../models/funding/installment-status';

const enumerators = {
  status: new Enumerator(InstallmentStatus, installmentStatusColors),
  collectibility: new Enumerator(CollectibilityStatus, collectibilityStatusColors),
};

/** How far an installment is paid, or whether that was in time; of the latter nothing before it is due. */
@Component({
  selector: 'installment-badge',
  imports: [IonBadge, TranslatePipe],
  template: `
    @if (shown()) {
      <ion-badge [color]="color()">{{ 'portfolio-detail.' + kind() + '.' + name() | translate }}</ion-badge>
    }
  `,
  styles: `
    :host {
      display: flex;
    }
    ion-badge {
      text-transform: uppercase;
    }
  `,
})
export class InstallmentBadgeComponent {
  readonly kind = input.required<keyof typeof enumerators>();
  readonly value = input<InstallmentStatus | CollectibilityStatus>();

  protected readonly name = computed(() => enumerators[this.kind()].getName(this.value()));
  protected readonly color = computed(() => enumerators[this.kind()].getColor(this.value()));
  protected readonly shown = computed(() => {
    if (this.kind() === 'status') return !!this.value();
    return this.name() !== null && this.name() !== 'pending';
  });
}
