export interface FinancingKind {
  id: string | number;
  /** The last part of the keys of its title and description. */
  title: string;
  icon: { white: string; gray: string };
}
