import { Validators } from '@angular/forms';

export const CODE_LENGTH = 6;

export const codeRules = [Validators.required, Validators.minLength(CODE_LENGTH), Validators.maxLength(CODE_LENGTH)];

export const codeMessages = (name: string) => ({
  required: () => `${name} tidak boleh kosong`,
  minlength: () => `${name} tidak boleh kurang dari ${CODE_LENGTH} karakter`,
  maxlength: () => `${name} tidak boleh lebih dari ${CODE_LENGTH} karakter`,
});
