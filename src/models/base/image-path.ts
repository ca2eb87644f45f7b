import { ENV } from '../../environment/env';

const WEB_ADDRESS = /^(https?:\/\/(www\.)?)?[a-z0-9]+([-.][a-z0-9]+)*\.[a-z]{2,5}(:[0-9]{1,5})?(\/.*)?$/s;

/** A service of our own may run where no web address leads, such as on this machine. */
const SERVICES = [ENV.API_URL, ENV.API_URL_UMROH, ENV.DROPSHIP_API_URL, ENV.PAYLATER_API_URL];

/** The address of a picture, or of the one to show when there is none. */
export class ImagePath {
  private readonly _path: string;

  constructor(value: unknown, isUser = false) {
    const usable =
      typeof value === 'string' &&
      (WEB_ADDRESS.test(value) || SERVICES.some((service) => value.startsWith(`${service}/`)));
    this._path = usable ? value : isUser ? ENV.USER_PROFILE_IMAGE : ENV.DEFAULT_IMAGE;
  }

  get path(): string {
    return this._path;
  }
}
