import { Directive, OnDestroy, OnInit, inject } from '@angular/core';
import { SubscriberProvider } from '../../providers/lists/subscriber-provider';

/** Base of the pages that load when they are opened, and anew when they are pulled down. */
@Directive()
export abstract class ReloadingPage implements OnInit, OnDestroy {
  protected readonly subscriber = inject(SubscriberProvider);

  protected abstract handleReload(): void;

  ngOnInit(): void {
    this.handleReload();
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }
}
