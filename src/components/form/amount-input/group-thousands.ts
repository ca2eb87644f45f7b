/** "25000000" as "25.000.000", without leading zeros. What isn't a digit stays. */
export const groupThousands = (text: string): string =>
  text
    .replace(/^0+/, '')
    .replaceAll('.', '')
    .replace(/(\d)(?=(\d{3})+(?!\d))/g, '$1.');
