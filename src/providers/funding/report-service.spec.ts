import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { refusal, serve } from '../../testing/network';
import { ReportService } from './report-service';

it('reads the report and tells while it loads', async () => {
  const answers = [{ tkb90: '99.5%' }, refusal('Sedang sibuk')];
  await serve({ 'GET /reports/tkb': () => answers.shift() });
  const reportService = TestBed.runInInjectionContext(() => new ReportService());
  const loading: boolean[] = [];
  reportService.tkbLoading$.subscribe((value) => loading.push(value));
  await expect(firstValueFrom(reportService.tkbReport())).resolves.toEqual({ tkb90: 99.5, npl90: 0 });
  await expect(firstValueFrom(reportService.tkbReport())).rejects.toMatchObject({ code: 422 });
  expect(loading).toEqual([false, true, false, true, false]);
});
