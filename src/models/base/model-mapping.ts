type Row<T> = new (data: object) => T;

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
