/*
 * Starts from the values in .env.example and checks which changes make `readBuildConfig` stop, and
 * which keys reach its result.
 */
import { readBuildConfig, readEnvFile } from './buildConfig';

const example = readEnvFile('.env.example');

it.each([
  ['API_URL', undefined],
  ['API_URL', 'api.example.com'],
  ['WEB_BRANCH_URL', 'ftp://branch.example.com'],
  ['SECURITY_VALUE_IOS', ''],
  ['FIELD_ENCRYPTION_PASSPHRASE', 'too short'],
  ['NO_ACTION_SECONDS', 'five'],
])('stops the build and names %s when it is %p', (key, value) => {
  // An undefined value overrides the example's own, so the key counts as missing. The expected
  // text is the key, which the message must contain.
  expect(() => readBuildConfig({ ...example, [key]: value })).toThrow(key);
});

it('keeps an absent optional key apart from an empty one', () => {
  const config = readBuildConfig({ ...example, MFA_URL: undefined, NO_ACTION_SECONDS: '' });
  expect(config).not.toHaveProperty('MFA_URL');
  expect(config.NO_ACTION_SECONDS).toBe('');
});

it('lets nothing else of the environment into the bundle', () => {
  expect(readBuildConfig({ ...example, DEPLOY_TOKEN: 'secret' })).not.toHaveProperty('DEPLOY_TOKEN');
});

it('refuses an empty address for a phone, which has no page to take one from', () => {
  // Relies on API_URL being empty in the example: it stands first in `RULES`, so the loop stops
  // there.
  expect(() => readBuildConfig(example, 'phone')).toThrow('API_URL');
});
