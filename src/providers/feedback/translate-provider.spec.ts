/*
 * Follows one run through both dictionaries: the default language, a placeholder with and without
 * its value, a switch to English, then keys that lead nowhere.
 */
import { TestBed } from '@angular/core/testing';
import { MyStorage } from '../storage/my-storage';
import { TranslateProvider } from './translate-provider';

it('speaks Indonesian first, and the chosen language from then on', async () => {
  const myStorage = TestBed.inject(MyStorage);
  const translator = TestBed.inject(TranslateProvider);
  await translator.ready;
  expect([myStorage.language, translator.instant('common.close')]).toEqual(['ID', 'Tutup']);
  expect(translator.instant('common.camera.text', { label: 'KTP' })).toBe('Tekan untuk KTP');
  expect(translator.instant('common.camera.text', { other: 1 })).toBe('Tekan untuk [label]');
  await translator.use('EN');
  expect([translator.currentLang, translator.instant('common.close')]).toEqual(['EN', 'Close']);
  // The first key misses only its last name, the second already its first; both give an empty text
  // and one logged error.
  const told = vi.spyOn(console, 'error').mockReturnValue();
  expect([translator.instant('common.lost'), translator.instant('lost.lost.close')]).toEqual(['', '']);
  expect(told).toHaveBeenCalledTimes(2);
});
