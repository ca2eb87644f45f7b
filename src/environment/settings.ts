/**
 * What a deployment sets. The build puts the values of its settings file in place of `SETTINGS`;
 * without one the app talks to the sandbox that served it.
 */
declare const SETTINGS: Partial<Settings>;

interface Settings {
  apiUrl: string;
  apiUrlUmroh: string;
  dropshipApiUrl: string;
  /** Ends in "/api". */
  paylaterApiUrl: string;
  /** Pass phrase of the stored state, the same on every install: a changed one signs everybody out. */
  storeKey: string;
  sslFingerprint: string;
  oneSignalAppId: string;
  googleProjectNumber: string;
  googleMapApiKey: string;
  /** Of the web client, also for phones. */
  googleClientId: string;
  googleIosClientId: string;
  facebookAppId: string;
  appleClientId: string;
  liveUpdateAppId: string;
  /** The platform's licence at the financial regulator. */
  licenceNumber: string;
  /** The platform's registration as an electronic system operator. */
  registrationNumber: string;
  /** The platform's membership of the lenders' association. */
  membershipNumber: string;
  companyLine: string;
  /** An award, and who gave it. */
  award: string;
  website: string;
  /** Country code and number, digits only. */
  chatNumber: string;
  /** Of the chat with those who answer about savings plans. */
  plannerChatNumber: string;
  photoAccountUrl: string;
  /** The legal name of who operates the platform. */
  companyName: string;
  officeAddress: string;
  complaintPhone: string;
  complaintEmail: string;
  playStoreUrl: string;
  appStoreUrl: string;
}

const sandbox = `${globalThis.location?.origin ?? ''}/sandbox`;

export const settings: Settings = {
  apiUrl: `${sandbox}/main`,
  apiUrlUmroh: `${sandbox}/umroh`,
  dropshipApiUrl: `${sandbox}/dropship`,
  paylaterApiUrl: `${sandbox}/paylater/api`,
  storeKey: 'qirana-development',
  sslFingerprint: '',
  oneSignalAppId: '',
  googleProjectNumber: '',
  googleMapApiKey: '',
  googleClientId: '',
  googleIosClientId: '',
  facebookAppId: '',
  appleClientId: '',
  liveUpdateAppId: '',
  licenceNumber: 'KEP-00/D.05/2021',
  registrationNumber: '00000.01/DJAI.PSE/01/2021',
  membershipNumber: '000/AFPI/2021',
  companyLine: 'Qirana dimiliki dan dioperasikan oleh PT Qirana Berkah Bersama.',
  companyName: 'PT Qirana Berkah Bersama',
  award: 'Penghargaan Layanan Pendanaan Syariah Pilihan dari Forum Ekonomi Umat',
  website: 'https://qirana.id',
  chatNumber: '622150000000',
  plannerChatNumber: '622150000001',
  photoAccountUrl: 'https://www.instagram.com/qirana.id',
  officeAddress: 'Jl. Kebon Sirih No. 1, Jakarta Pusat 10340',
  complaintPhone: '021 5000 0000',
  complaintEmail: 'pengaduan@qirana.id',
  playStoreUrl: 'https://play.google.com/store/apps/details?id=id.qirana.app',
  appStoreUrl: 'https://apps.apple.com/id/app/qirana/id0000000000',
  ...SETTINGS,
};
