/**
 * Words the errors of Angular's length validators from the limit they report.
 */
interface Limit {
  requiredLength: number;
}

export const lengthMessages = {
  minlength: ({ requiredLength }: Limit) => `Minimal ${requiredLength} karakter`,
  maxlength: ({ requiredLength }: Limit) => `Maksimal ${requiredLength} karakter`,
};
