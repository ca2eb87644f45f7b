import {
  Component,
  ElementRef,
  OnDestroy,
  OnInit,
  ViewEncapsulation,
  inject,
  input,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { DialogDirective } from '../../../components/directives/dialog-directive';
import { NoticeComponent } from '../../../components/qirana/notice/notice';
import {
  type CameraPosition,
  startCamera,
  stopCamera,
  switchCamera,
  takePicture,
} from '../../../platform/camera-preview';
import { crop } from '../crop';

/** Hides everything that isn't part of the overlay. */
const APP_HIDDEN = 'app-d-none';

/** What the user is to fit into the frame. */
export type Subject = 'identity' | 'tax' | 'family-letter' | 'selfie';

const FRAMES = {
  identity: { frame: 'rect-class', review: 'rect-class plain-mode identity-class-preview' },
  tax: { frame: 'rect-class', review: 'rect-class plain-mode identity-class-preview' },
  'family-letter': {
    frame: 'rect-class family-letter-class',
    review: 'rect-class plain-mode family-letter-class-preview',
  },
  selfie: { frame: 'selfie-class', review: 'selfie-class plain-mode selfie-class-preview' },
} as const;

/**
 * The camera's picture lies behind the web view, so the app makes way for it: as long as this element exists, only
 * what it holds is drawn. It moves to the body for that.
 */
@Component({
  selector: 'app-camera-overlay',
  imports: [IonButton, NoticeComponent],
  encapsulation: ViewEncapsulation.None,
  templateUrl: './camera-overlay.html',
  styleUrl: './camera-overlay.css',
  host: { class: 'camera-preview', appDialog: '', 'aria-label': 'Kamera' },
  hostDirectives: [DialogDirective],
})
export class CameraOverlayComponent implements OnInit, OnDestroy {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly frame = viewChild<ElementRef<HTMLElement>>('frame');
  /** Counts them, so that a picture which comes too late is dropped. */
  private shot = 0;

  readonly position = input<CameraPosition>('rear');
  /** Without one there is no frame, and the first picture is taken as it is. */
  readonly subject = input<Subject>();
  readonly pictureTaken = output<Blob>();
  readonly closed = output();

  protected readonly frames = FRAMES;
  /** Most often the user didn't allow it. */
  protected readonly refused = signal(false);
  protected readonly reviewing = signal(false);
  /** The address of the picture that was just taken, once it is there. */
  protected readonly picture = signal<string | null>(null);
  protected readonly switchCamera = switchCamera;

  constructor() {
    inject(DialogDirective).leave.subscribe(() => this.closed.emit());
  }

  ngOnInit(): void {
    document.body.append(this.host);
    document.body.classList.add(APP_HIDDEN);
    // one that was left on would refuse to start
    stopCamera().catch(() => undefined);
    this.start();
  }

  ngOnDestroy(): void {
    this.shot++;
    this.host.remove(); // a page that is left takes only what it holds itself with it
    document.body.classList.remove(APP_HIDDEN);
    stopCamera().catch(() => undefined);
  }

  protected start(): void {
    this.refused.set(false);
    startCamera(this.position(), true).catch(() => this.refused.set(true));
  }

  protected async takePhoto(): Promise<void> {
    const shot = ++this.shot;
    this.reviewing.set(!!this.subject());
    const picture = await this.capture().catch(() => null);
    if (shot !== this.shot || !picture) return;
    this.picture.set(picture);
    if (!this.subject()) await this.executePhoto();
  }

  protected retake(): void {
    this.shot++;
    this.picture.set(null);
    this.reviewing.set(false);
  }

  protected async executePhoto(): Promise<void> {
    const shot = this.shot;
    const picture = await (await fetch(this.picture()!)).blob();
    if (shot === this.shot++) this.pictureTaken.emit(picture);
  }

  /** Of a document only what lies in the frame. */
  private async capture(): Promise<string> {
    const frame = this.frame()?.nativeElement.getBoundingClientRect();
    const photo = `data:image/jpeg;base64,${await takePicture()}`;
    return frame && this.subject() !== 'selfie' ? crop(photo, frame) : photo;
  }
}
