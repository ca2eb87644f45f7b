interface Named {
  name?: string;
}

/** A partner as the older catalogue knows it. */
export interface ListedPartner {
  /** A file's name. */
  picture?: string | null;
  /** The file's address, added when the partner is shown. */
  picture_path?: string | null;
  name?: string;
  rating?: number;
  username?: string;
  external_link?: string | null;
  total_loans?: number | null;
  website?: string | null;
  city?: (Named & { province?: Named | null }) | null;
  phone?: string | null;
  email?: string | null;
  address?: string | null;
  kind?: Named | null;
  assets?: number | null;
  capital_ration?: number | null;
  npf?: number | string | null;
  roa?: number | string | null;
  pic?: string | null;
  branches?: number | null;
  operated_since?: string | null;
  legality?: { license?: string | null; deed?: string | null; tax_number?: string | null } | null;
}
