import assert from 'node:assert/strict';
import { test } from 'node:test';
import { World } from './world.ts';

for (const time of ['2027-01-31T23:30:00', '2027-03-01T00:00:20', '2028-02-29T12:00:00'])
  test(`the past lies behind a start at ${time}`, ({ mock }) => {
    const now = new Date(time);
    mock.timers.enable({ apis: ['Date'], now });
    const { campaigns } = new World();
    const times = campaigns
      .filter(({ status }) => status !== 'pending')
      .flatMap(({ published, fundings, comments }) => [published, ...[...fundings, ...comments].map(({ at }) => at)]);
    assert.deepEqual(
      times.filter((at) => at > now),
      [],
    );
  });
