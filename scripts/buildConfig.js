// Plain JavaScript, because Metro's and Expo's configuration files load it without a compiler.
const { existsSync, readFileSync } = require('node:fs');
const path = require('node:path');
const { parseEnv } = require('node:util');

const { version } = require('../package.json');

/** @typedef {import('../src/config').BuildConfig} BuildConfig */
/** @typedef {Record<string, string | undefined>} Environment */
/** @typedef {{ accepts: (value: string) => boolean, expected: string, optional?: boolean }} Rule */

/** @type {(pattern: RegExp, expected: string) => Rule} */
const matching = (pattern, expected) => ({ accepts: value => pattern.test(value), expected });
/** @type {(rule: Rule) => Rule} */
const optional = rule => ({ ...rule, optional: true });

/** @type {Rule} */
const ADDRESS = {
  accepts: value => value === '' || (/^https?:\/\//.test(value) && URL.canParse(value)),
  expected: 'an http or https address, or empty',
};
const TEXT = matching(/\S/, 'a text that is not empty');
const HOST = matching(/^[a-z\d-]+(\.[a-z\d-]+)+$/i, 'a host name such as www.example.com');
const SECONDS = matching(/^\d*$/, 'a whole number of seconds');

/** @type {Record<Exclude<keyof BuildConfig, 'VERSION'>, Rule>} */
const RULES = {
  API_URL: ADDRESS,
  OBJECT_STORAGE_API_BASE_URL: ADDRESS,
  BANK_LOGO_URL_PREFIX: ADDRESS,
  PRIVACY_POLICY_URL: ADDRESS,
  WEB_BRANCH_URL: ADDRESS,
  MFA_URL: optional(ADDRESS),
  STORE_URL_IOS: ADDRESS,
  STORE_URL_ANDROID: ADDRESS,
  APP_NAME: TEXT,
  CALL_CENTER_NUMBER: matching(/^\d+$/, 'a telephone number in digits'),
  OPERATOR_SITE_HOST: HOST,
  PRODUCT_SITE_HOST: HOST,
  OPERATOR_COMPANY_TITLE: TEXT,
  OPERATOR_MANAGEMENT: TEXT,
  OPERATOR_TRADE_REGISTRY_NUMBER: TEXT,
  OPERATOR_ADDRESS: TEXT,
  OPERATOR_EMAIL: TEXT,
  OPERATOR_PHONE: TEXT,
  OPERATOR_REGULATORY_AUTHORITY: TEXT,
  OPERATOR_HOSTING_PROVIDER: TEXT,
  OPERATOR_MERSIS_NUMBER: TEXT,
  OPERATOR_TAX_OFFICE: TEXT,
  OPERATOR_TAX_NUMBER: TEXT,
  NO_ACTION_SECONDS: optional(SECONDS),
  BLACKOUT_SECONDS: optional(SECONDS),
  FIELD_ENCRYPTION_PASSPHRASE: matching(/^.{16}$/, '16 characters long'),
  MISSING_PIN_PLACEHOLDER: matching(/^\d{6}$/, 'six digits'),
  SECURITY_VALUE_IOS: TEXT,
  SECURITY_VALUE_ANDROID: TEXT,
  SECURITY_VALUE_HUAWEI: optional(matching(/^/, 'a text')),
  ANDROID_SIGNED_CONFIG: TEXT,
  IOS_SIGNED_CONFIG: TEXT,
};

/** A problem that the person at the terminal can mend: shown as its one sentence, without a stack. */
class SetupError extends Error {}

/** @type {(environment: Environment, target?: 'browser' | 'phone') => BuildConfig} */
function readBuildConfig(environment, target = 'browser') {
  /** @type {Environment} */
  const values = { VERSION: version };
  for (const [key, rule] of Object.entries(RULES)) {
    const value = environment[key];
    if (value === undefined) {
      if (rule.optional) continue;
      throw new SetupError(`The configuration key ${key} is missing: set it in the environment or in .env.`);
    }
    if (!rule.accepts(value)) throw new SetupError(`The configuration key ${key} must be ${rule.expected}.`);
    if (target === 'phone' && rule.accepts === ADDRESS.accepts && value === '') {
      throw new SetupError(`The configuration key ${key} needs an address when the build is for a phone.`);
    }
    values[key] = value;
  }
  return /** @type {BuildConfig} */ (/** @type {unknown} */ (values));
}

/** @type {(name: string) => Environment} */
function readEnvFile(name) {
  const file = path.join(__dirname, '..', name);
  return existsSync(file) ? /** @type {Environment} */ (parseEnv(readFileSync(file, 'utf8'))) : {};
}

/**
 * Gives every empty address the one of a back end, as a browser does by itself for the page it shows.
 * @type {(environment: Environment, address: string) => Environment}
 */
function withAddress(environment, address) {
  const empty = Object.entries(RULES)
    .filter(([key, rule]) => rule.accepts === ADDRESS.accepts && environment[key] === '')
    .map(([key]) => [key, /_BASE_URL$|_PREFIX$/.test(key) ? `${address}/` : address]);
  return { ...environment, ...Object.fromEntries(empty) };
}

module.exports = { SetupError, readBuildConfig, readEnvFile, withAddress };
