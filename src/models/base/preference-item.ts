/** A label, and whether it is ticked. */
export interface PreferenceItem {
  title: string;
  choosen: boolean;
}
