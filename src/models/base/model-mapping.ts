type Row<T> = new (data: object) => T;

/** For `map`: what must be there. A `null` in its place says nothing of what the service holds. */
export function toKnown<T>(data: T | null): T {
  if (data === null) throw new Error('The answer holds nothing');
  return data;
}

/** For `map`: the HTML that was asked for. An envelope without it isn't a document. */
export function toDocument(answer: unknown): string {
  if (typeof answer !== 'string' || !answer.trim()) throw new Error('The answer is no document');
  return answer;
}

/** For `map`: a record of the one object that was asked for. */
export function toModel<T>(Model: Row<T>) {
  return (answer: unknown): T => {
    if (Array.isArray(answer)) throw new Error('The data is an array');
    return new Model(answer as object);
  };
}

/** For `map`: a record of each row. */
export function toModelArray<T>(Model: Row<T>) {
  return (answer: unknown): T[] => {
    if (!Array.isArray(answer)) throw new Error('The data is not an array');
    return answer.map((row: object) => new Model(row));
  };
}
