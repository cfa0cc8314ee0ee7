import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

import { apiService } from './apiService';

const SOURCES = path.resolve(__dirname, '../..');

// Features are loaded when they are first opened, so at run time whichever came first would silently serve both.
it('uses no name for two operations', () => {
  const inject = apiService.injectEndpoints;
  const injections = jest
    .spyOn(apiService, 'injectEndpoints')
    .mockImplementation(group => inject({ ...group, overrideExisting: 'throw' }));
  const groupFiles = readdirSync(SOURCES, { recursive: true, encoding: 'utf8' })
    .filter(file => /(?<!\.test)\.tsx?$/.test(file))
    .map(file => path.join(SOURCES, file))
    .filter(file => /^[^*\n]*\.injectEndpoints\(/m.test(readFileSync(file, 'utf8')));

  for (const file of groupFiles) jest.requireActual(file);

  expect(injections.mock.calls.length).toBeGreaterThanOrEqual(Math.max(groupFiles.length, 1));
});
