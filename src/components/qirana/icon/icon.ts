import { Component, ElementRef, effect, inject, input } from '@angular/core';

const drawings = new Map<string, string>();

/** Makes drawings known by name: `addIcons({ chevronBack })` is "chevron-back". */
export function addIcons(icons: Record<string, string>): void {
  for (const [name, svg] of Object.entries(icons)) {
    const kebab = name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
    drawings.set(kebab, svg);
  }
}

/**
 * An icon in the colour and size of the text around it. It adds nothing to what is read aloud. Drawn in place, since
 * each mask or picture would be a document of its own for the browser.
 */
@Component({
  selector: 'qirana-icon',
  template: '',
  styleUrl: './icon.css',
  host: { 'aria-hidden': 'true' },
})
export class QiranaIconComponent {
  readonly name = input.required<string>();

  constructor() {
    const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    effect(() => {
      const drawing = drawings.get(this.name());
      if (!drawing) console.error(`No icon is called "${this.name()}"`);
      element.innerHTML = drawing ?? '';
    });
  }
}
