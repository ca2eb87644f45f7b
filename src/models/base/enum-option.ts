/** How users see one member of an enumeration. */
export class EnumOption {
  constructor(
    readonly id: string | number | null = null,
    readonly text = '',
    /** A colour of the theme. */
    readonly color = '',
  ) {}
}

/** The members of an enumeration in the order in which users see them. `missing` is what an unknown id finds. */
export class EnumOptions<Missing = EnumOption> {
  constructor(
    private readonly options: EnumOption[],
    private readonly missing = new EnumOption() as Missing,
  ) {}

  getValues(): EnumOption[] {
    return this.options;
  }

  find(id: unknown): EnumOption | Missing {
    return this.options.find((option) => option.id === id) ?? this.missing;
  }
}
