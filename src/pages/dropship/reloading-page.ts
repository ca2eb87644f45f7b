import { Directive, OnInit } from '@angular/core';
import { runUntilDestroyed } from '../../providers/lists/subscriber-provider';

/** Base of the pages that load when they are opened, and anew when they are pulled down. */
@Directive()
export abstract class ReloadingPage implements OnInit {
  protected readonly run = runUntilDestroyed(this);

  protected abstract handleReload(): void;

  ngOnInit(): void {
    this.handleReload();
  }
}
