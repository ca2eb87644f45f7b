/** An alert with up to three buttons. */
export class AlertOptions {
  title = '';
  /** HTML. */
  message = '';
  icon?: string;
  image?: string;
  handler: () => void = () => undefined;
  cancelHandler: () => void = () => undefined;
  anotherHandler: () => void = () => undefined;
  confirmText = 'Yes';
  anotherText = 'Yes';
  cancelText = 'Cancel';
  showConfirm = true;
  secondButton = false;
  showCancel = true;
  /** A button closes the alert after its handler. */
  autoClose = true;
  customized = false;

  constructor(options?: Partial<AlertOptions>) {
    Object.assign(this, options);
  }
}
