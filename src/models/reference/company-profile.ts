/** One of the people behind the platform. */
export interface CompanyProfile {
  name: string;
  position: string;
  image?: string | null;
  /** Markup. */
  profile?: string | null;
  profile_category_id: number | string;
  profile_category?: { name?: string } | null;
}
