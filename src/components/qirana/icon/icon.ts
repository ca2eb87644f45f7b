import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';

const pictures = new Map<string, string>();

/** The drawings leave this to the page that they stand in. */
const STYLE =
  '<style>.ionicon{stroke:black}.ionicon-fill-none{fill:none}.ionicon-stroke-width{stroke-width:32px}</style>';

/** Makes drawings known by name: `addIcons({ chevronBack })` is "chevron-back". */
export function addIcons(icons: Record<string, string>): void {
  for (const [name, svg] of Object.entries(icons)) {
    const kebab = name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
    pictures.set(kebab, `url("data:image/svg+xml,${encodeURIComponent(svg.replace('>', `>${STYLE}`))}")`);
  }
}

/** An icon in the colour and size of the text around it. It adds nothing to what is read aloud. */
@Component({
  selector: 'qirana-icon',
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: '',
  styleUrl: './icon.css',
  host: { 'aria-hidden': 'true', '[style.mask-image]': 'picture()' },
})
export class QiranaIconComponent {
  readonly name = input<string>();

  protected readonly picture = computed(() => pictures.get(this.name() ?? ''));
}
