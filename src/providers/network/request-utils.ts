import type { Params, Value } from './my-http';

type Query = Record<string, Value | readonly Value[] | Record<string, Value>>;

export const RequestUtils = {
  /** Query parameters as the dropship service reads them: `status[]`, `filter[city_id]`, and none for what is missing. */
  queryParamsExtractor(query: Query = {}): Params {
    const params: Params = {};
    for (const [key, value] of Object.entries(query)) {
      if (value == null) continue;
      if (Array.isArray(value)) params[toSnake(`${key}[]`)] = value as Value[];
      else if (typeof value !== 'object') params[toSnake(key)] = value;
      else for (const [name, inner] of Object.entries(value)) params[toSnake(`${key}[${name}]`)] = inner;
    }
    return params;
  },
};

const toSnake = (key: string) => key.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);
