/*
 * Collects a message and the sender's details, sends them through the common service and leaves
 * the page once that succeeds. The form group holds the values and their rules, and its status
 * feeds a signal that tells whether the form is complete. Sending checks the form again by itself.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { map, tap } from 'rxjs';
import { FormItemComponent } from '../../components/form/form-item/form-item';
import { FormRulesDirective } from '../../components/form/form-rules-directive';
import { MobileInputComponent } from '../../components/form/mobile-input/mobile-input';
import { OptionInputComponent } from '../../components/form/option-input/option-input';
import { TextInputComponent } from '../../components/form/text-input/text-input';
import { TranslatePipe } from '../../components/pipes/translate-pipe';
import { FormPageComponent } from '../../components/qirana/form-page/form-page';
import { SocialLinksComponent } from '../../components/qirana/social-links/social-links';
import { runUntilDestroyed } from '../../providers/lists/subscriber-provider';
import { NavController } from '../../providers/navigation/nav-controller';
import { CommonService } from '../../providers/reference/common-service';

/**
 * Each string becomes both the id and the label of an option, so a new wording changes the id too.
 */
const SUBJECTS = ['Media Partners', 'Partnerships', 'Investors', 'Others'];

/** A message to the platform, from anybody. */
@Component({
  selector: 'page-contact',
  imports: [
    FormItemComponent,
    FormPageComponent,
    FormRulesDirective,
    MobileInputComponent,
    OptionInputComponent,
    ReactiveFormsModule,
    SocialLinksComponent,
    TextInputComponent,
    TranslatePipe,
  ],
  templateUrl: './contact.html',
})
export default class ContactPage {
  private readonly commonService = inject(CommonService);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);

  protected readonly subjects = SUBJECTS.map((name) => ({ id: name, name }));
  /**
   * Every field is required and starts empty, so the form begins as invalid. The non-nullable
   * builder makes a reset return to these empty strings instead of null.
   */
  protected readonly formGroup = inject(NonNullableFormBuilder).group({
    message: ['', Validators.required],
    email: ['', [Validators.required, Validators.email]],
    mobile: ['', Validators.required],
    name: ['', Validators.required],
    title: ['', Validators.required],
  });
  /**
   * Undefined until the first change, because statusChanges doesn't emit the initial status. That
   * is falsy, which fits a form that starts invalid.
   */
  protected readonly ready = toSignal(this.formGroup.statusChanges.pipe(map((status) => status === 'VALID')));

  protected onMessageSend(): void {
    if (this.formGroup.invalid) return;
    const message = this.commonService.contactUs(this.formGroup.getRawValue());
    // The page is left when an answer arrives; a failed request keeps it open with the text that
    // was typed.
    this.run(message.pipe(tap(() => void this.navCtrl.pop())));
  }
}
