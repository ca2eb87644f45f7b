import { Directive, inject, input, viewChild } from '@angular/core';
import { type Observable, map, tap } from 'rxjs';
import type { StoredUser } from '../../models/base/stored-state';
import { ProductReturn } from '../../providers/dropship/product-return';
import { SubscriberProvider, runUntilDestroyed } from '../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../providers/navigation/modal-registry';
import { NavController } from '../../providers/navigation/nav-controller';
import { DigisignService } from '../../providers/people/digisign-service';
import { UserService } from '../../providers/people/user-service';
import { SigningFrameComponent } from './signing-frame/signing-frame';
import { LEFT, SIGNED } from './signing-result';

/** The step after this one, if any. */
export type NextStep = 'digisign-contract-sign' | 'digisign-sign' | null;

/** What the steps to both signed documents share: each leads on to the next. */
@Directive()
export abstract class SigningStep {
  protected readonly digisignService = inject(DigisignService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);
  private readonly productReturn = inject(ProductReturn);
  private readonly run = runUntilDestroyed(this);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly userService = inject(UserService);
  private readonly frame = viewChild.required(SigningFrameComponent);

  readonly payload = input<unknown>();

  protected abstract address(user: StoredUser): string | null;
  /** Nothing for a message that can't be read. */
  protected abstract result(data: unknown): string | undefined;
  /** What the service must learn once the frame has said that it is done. */
  protected abstract complete(user: StoredUser): Observable<NextStep>;

  /** Fetching the user renews the token, which the frame can't do. */
  protected reload(): void {
    const show = () => this.frame().show(this.address(this.userService.user));
    this.run(this.userService.userMe(true, 0, true).pipe(tap(show)));
    this.frame().listen((data) => {
      const result = this.result(data);
      if (result === SIGNED) this.goOn();
      if (result === LEFT) this.dismiss();
      return result !== undefined;
    });
  }

  protected dismiss(): void {
    this.end();
    void this.navCtrl.dismiss();
    this.productReturn.open(this.payload());
  }

  /** The next step finds what it shows in the user's record. */
  protected refresh(next: NextStep): Observable<NextStep> {
    return this.userService.userMe(true, 0, true).pipe(map(() => next));
  }

  private goOn(): void {
    const lead = (next: NextStep) => (next ? void this.open(next) : this.dismiss());
    const completed = this.complete(this.userService.user).pipe(tap({ next: lead, error: () => this.dismiss() }));
    this.run(completed);
  }

  /** Above this page, which then goes unseen. */
  private async open(next: NonNullable<NextStep>): Promise<void> {
    this.end();
    await (await this.modalCtrl.create(next, { payload: this.payload() })).present();
    void this.navCtrl.dismiss();
  }

  private end(): void {
    this.frame().stopListening();
    this.subscriber.flush(this);
  }
}
