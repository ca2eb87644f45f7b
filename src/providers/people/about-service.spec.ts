import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { serve } from '../../testing/network';
import { AboutService } from './about-service';

const html = (text: string) => new Response(text, { headers: { 'Content-Type': 'text/html; charset=UTF-8' } });

it.each([
  ['its text', html('<p>Privasi</p>'), '<p>Privasi</p>'],
  ['a failure for an envelope without it', null, 'failed'],
  ['a failure for an empty page', html(' '), 'failed'],
])('a document is %s', async (_, answer, delivered) => {
  await serve({ 'GET /privacy-policies': answer });
  expect(await firstValueFrom(TestBed.inject(AboutService).getPrivacy()).catch(() => 'failed')).toBe(delivered);
});
