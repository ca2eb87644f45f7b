type Numeric = string | number | null | undefined;

/** The decimal number at the start of a text, without what matches `strip`; 0 when there is none. */
export function toFloat(value: Numeric, strip?: string): number {
  return parseFloat(without(strip, value)) || 0;
}

/** As `toFloat`, for a whole number. */
export function toInt(value: Numeric, strip?: string): number {
  return parseInt(without(strip, value)) || 0;
}

function without(pattern: string | undefined, value: Numeric): string {
  const text = String(value);
  return pattern ? text.replace(new RegExp(pattern, 'gi'), '') : text;
}
