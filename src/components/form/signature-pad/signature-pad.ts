/*
 * Wraps a canvas on which the `signature_pad` library draws strokes. The library is loaded after
 * the first render, so the canvas is there before the pad. The canvas keeps a fixed number of
 * pixels while CSS shrinks it to the screen, and each stroke sets the scale between the two. The
 * picture is read straight from the canvas.
 */
import { Component, ElementRef, afterNextRender, input, output, viewChild } from '@angular/core';
import type SignaturePad from 'signature_pad';

/** A field to write on with a finger or pen. The picture has the given size, however wide the screen is. */
@Component({
  selector: 'app-signature-pad',
  template:
    '<canvas #canvas role="img" aria-label="Kolom tanda tangan" [width]="width()" [height]="height()"></canvas>',
  styles: `
    canvas {
      display: block;
      width: 100%;
      max-width: 400px;
      margin: 0 auto;
      touch-action: none;
    }
  `,
})
export class SignaturePadComponent {
  private readonly canvas = viewChild.required<ElementRef<HTMLCanvasElement>>('canvas');
  /**
   * Undefined until the library has loaded; `clear` does nothing before that.
   */
  private pad?: SignaturePad;

  /**
   * Pixels of the canvas and so of the picture, not of the screen. Setting either on a canvas
   * empties it, so they shouldn't change while somebody is signing.
   */
  readonly width = input(400);
  readonly height = input(250);
  readonly begun = output();

  constructor() {
    afterNextRender(() => void this.start());
  }

  clear(): void {
    this.pad?.clear();
  }

  /** As an address that holds the picture itself. */
  toDataURL(): string {
    return this.canvas().nativeElement.toDataURL();
  }

  /**
   * Wraps the browser's callback in a promise. Without a type the picture is a PNG; null means
   * that it couldn't be made.
   */
  toBlob(): Promise<Blob | null> {
    return new Promise((done) => this.canvas().nativeElement.toBlob(done));
  }

  private async start(): Promise<void> {
    const { default: SignaturePad } = await import('signature_pad');
    const canvas = this.canvas().nativeElement;
    this.pad = new SignaturePad(canvas, { minWidth: 2, maxWidth: 3.5, penColor: 'black' });
    this.pad.addEventListener('beginStroke', () => {
      // A canvas of 400 pixels shown 320 wide gives 1.25, so a touch at 160 is drawn at 200, under
      // the finger. Measured at each stroke, because the shown width may have changed since the
      // last one.
      const scale = canvas.width / canvas.clientWidth;
      // Replaces the old transform instead of multiplying it, so the scale doesn't grow from
      // stroke to stroke.
      canvas.getContext('2d')!.setTransform(scale, 0, 0, scale, 0, 0);
      this.begun.emit();
    });
  }
}
