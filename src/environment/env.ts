import { settings } from './settings';

/** Addresses end without "/"; the REST clients join them with the version and the path. */
export const ENV = {
  API_URL: settings.apiUrl,
  API_VERSION: 'v3',
  DEFAULT_IMAGE: 'assets/images/icon/picture.svg',
  LOADER_IMAGE: 'assets/images/icon/loader.svg',
  USER_PROFILE_IMAGE: 'assets/images/icon/user-profile.jpg',
  PARTNER_MIN_RATING: 5,
  SSL_FINGERPRINT: settings.sslFingerprint,
  API_VERSION_UMROH: 'v1',
  API_URL_UMROH: settings.apiUrlUmroh,
  DROPSHIP_API_URL: settings.dropshipApiUrl,
  DROPSHIP_API_VERSION: 'v1',
  PAYLATER_API_URL: settings.paylaterApiUrl,
  PAYLATER_API_VERSION: 'v1',
  ONESIGNAL_APP_ID: settings.oneSignalAppId,
  GOOGLE_PROJECT_NUMBER: settings.googleProjectNumber,
  GOOGLE_MAP_API_KEY: settings.googleMapApiKey,
} as const;
