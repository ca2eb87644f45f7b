export interface EnumColor {
  value: string | number;
  /** A colour of the theme. */
  color: string;
  icon?: string;
}

type Value = string | number | null | undefined;
type Enumeration = Record<string, string | number>;

/** Finds the name and the colour of an enumeration's values. */
export class Enumerator {
  private names: Map<string, string> | null = null;
  private colors: EnumColor[] | null = null;

  constructor(enumeration?: Enumeration | null, colors?: EnumColor[] | null) {
    if (colors) this.setColors(colors);
    if (enumeration) this.setEnums(enumeration);
  }

  /** A text is found by itself and by its member's name; a number and its member's name both find the name. */
  setEnums(enumeration: Enumeration): void {
    this.names = new Map();
    for (const [member, value] of Object.entries(enumeration)) {
      const name = typeof value === 'number' ? member : value;
      this.names.set(member, name).set(String(value), name);
    }
  }

  setColors(colors: EnumColor[]): void {
    this.colors = colors;
  }

  /** The first `strip` is taken out of the name. */
  getName(value: Value, strip = ''): string | null {
    return this.names?.get(String(value))?.replace(strip, '') ?? null;
  }

  getColor(value: Value, wantIcon = false): string | null {
    if (this.getName(value) === null) return null;
    const found = this.colors?.find((entry) => String(entry.value) === String(value));
    return (wantIcon ? found?.icon : found?.color) ?? null;
  }

  getInstallmentColor(item?: { installment?: { status?: Value; collectibility?: Value } | null } | null): string {
    return installmentColor(item?.installment?.status, item?.installment?.collectibility);
  }

  getInvestorInstallment(item?: { installment_status?: Value; installment_collectibility?: Value } | null): string {
    return installmentColor(item?.installment_status, item?.installment_collectibility);
  }

  getCollectibilityColor(collectibility: Value): string {
    if (collectibility === 'on_time') return 'secondary';
    return collectibility === 'late' ? 'gold-light' : 'danger';
  }
}

function installmentColor(status: Value, collectibility: Value): string {
  if (status === 'settled') return 'secondary';
  if (collectibility === 'defaulted') return 'danger';
  if (status === 'partial' || collectibility === 'late') return 'gold-light';
  return status === 'not_paid' ? 'orange' : 'blur-dark';
}
