import { Component, ElementRef, OnDestroy, afterNextRender, input, output, signal, viewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import close from 'icons/close.svg';
import informationCircle from 'icons/information-circle.svg';
import refresh from 'icons/refresh.svg';
import { type Subscription, filter, fromEvent, takeWhile } from 'rxjs';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';

/** The whole of a page that shows one of the main service's signing pages, and hears what that one tells. */
@Component({
  selector: 'app-signing-frame',
  imports: [IonButton, IonContent, PageHeaderComponent, QiranaIconComponent, TranslatePipe],
  templateUrl: './signing-frame.html',
  styleUrl: './signing-frame.css',
})
export class SigningFrameComponent implements OnDestroy {
  private readonly frame = viewChild.required<ElementRef<HTMLIFrameElement>>('frame');
  private listener?: Subscription;

  readonly closeable = input(true);
  /** Once the frame is there, and again at each tap on the button. */
  readonly reload = output();
  readonly closed = output();

  protected readonly state = signal<'loading' | 'failed' | 'shown'>('loading');
  /** Browsers don't tell that a frame failed: whoever has to load it again may leave. */
  protected readonly reloaded = signal(false);
  /** Until then the frame has only loaded its own empty page. */
  protected isAddressed = false;

  constructor() {
    addIcons({ close, informationCircle, refresh });
    afterNextRender(() => this.reload.emit());
  }

  ngOnDestroy(): void {
    this.stopListening();
  }

  /** Without an address there is nothing to sign. */
  show(address: string | null): void {
    this.state.set(address ? 'loading' : 'failed');
    this.isAddressed = !!address;
    // not by its `src`: that would make an entry in the history, and the back button would only go back in the frame
    if (address) this.frame().nativeElement.contentWindow!.location.replace(address);
  }

  protected reloadFrame(): void {
    this.reloaded.set(true);
    this.state.set('loading');
    this.reload.emit();
  }

  /** Hands over what the frame tells until `heard` has what it waits for. */
  listen(heard: (data: unknown) => boolean): void {
    this.stopListening();
    this.listener = fromEvent<MessageEvent<unknown>>(window, 'message')
      .pipe(
        filter(({ source }) => this.holds(source as Window | null)),
        takeWhile(({ data }) => !heard(data)),
      )
      .subscribe();
  }

  stopListening(): void {
    this.listener?.unsubscribe();
  }

  /** The signing page may lead on to its provider's, in a frame of its own: the sender's address tells nothing. */
  private holds(sender: Window | null): boolean {
    const own = this.frame().nativeElement.contentWindow;
    let window = sender;
    while (window && window !== own && window !== window.parent) window = window.parent;
    return !!window && window === own;
  }
}
