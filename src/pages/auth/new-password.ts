/*
 * Holds the rules and messages shared by the forms that set a password.
 */
import { Validators } from '@angular/forms';

/**
 * Each lookahead starts at the beginning, so the order of the characters is free: '1!aB' passes
 * here, but not the minimum length.
 */
const MIX = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*[!@#$%^&*])/;

/** What every new password must be. */
export const newPassword = [Validators.required, Validators.minLength(8), Validators.pattern(MIX)];

export const newPasswordMessages = {
  minlength: ({ requiredLength }: { requiredLength: number }) => `Panjang password minimal ${requiredLength} karakter`,
  pattern: () => 'Password harus mengandung huruf besar, huruf kecil, angka dan simbol (!/@/#/$/%)',
};
