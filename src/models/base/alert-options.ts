type Given = { [Name in keyof AlertOptions]?: AlertOptions[Name] | null };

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

  /** An empty text gives way to the default; of the flags, only `autoClose` does so when it is null. */
  constructor(options?: Given | null) {
    const { showConfirm, secondButton, showCancel, ...others } = options ?? {};
    const flags = { showConfirm, secondButton, showCancel };
    const given = [
      ...Object.entries(flags).filter(([, value]) => value !== undefined),
      ...Object.entries(others).filter(([, value]) => value != null && value !== ''),
    ];
    Object.assign(this, Object.fromEntries(given));
  }
}
