/** One entry of a campaign filter. */
export interface Criterion {
  /** The query parameter that it becomes. */
  key: string;
  value: string | number;
  /** Several of the same key may stand side by side, and travel as a list. */
  multiple: boolean;
}
