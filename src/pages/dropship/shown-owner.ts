/*
 * Gives the active owner as a signal, undefined until the stream first emits.
 */
import { inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActiveOwner } from '../../providers/dropship/active-owner';

/**
 * Call it in an injection context, such as a field initializer.
 */
export const shownOwner = () => toSignal(inject(ActiveOwner).owner$);
