/** False in a release, which leaves the stand-ins for providers and the push service out. */
declare const STAND_INS: boolean;
