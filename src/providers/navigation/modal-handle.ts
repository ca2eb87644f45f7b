import { ElementRef, Injectable, inject } from '@angular/core';

/** Closes the modal that holds the page which injects it, however many lie above. */
@Injectable()
export class ModalHandle {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  dismiss(data?: unknown): Promise<boolean> {
    return this.host.closest('ion-modal')?.dismiss(data) ?? Promise.resolve(false);
  }
}
