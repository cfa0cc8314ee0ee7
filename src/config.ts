/*
 * Combines the values fixed at build time with fallbacks to the origin of the page that runs the
 * code, and exports them as one read-only typed object. The origin is read once, when the module
 * loads, and is an empty string where no `location` exists.
 */
import values from 'build-config';

/** The keys of `.env.example`, checked by `scripts/buildConfig.js` before anything is bundled. */
export interface BuildConfig {
  /** The one that stands in `package.json`. */
  VERSION: string;
  API_URL: string;
  OBJECT_STORAGE_API_BASE_URL: string;
  BANK_LOGO_URL_PREFIX: string;
  PRIVACY_POLICY_URL: string;
  WEB_BRANCH_URL: string;
  MFA_URL?: string;
  STORE_URL_IOS: string;
  STORE_URL_ANDROID: string;
  APP_NAME: string;
  CALL_CENTER_NUMBER: string;
  OPERATOR_SITE_HOST: string;
  PRODUCT_SITE_HOST: string;
  OPERATOR_COMPANY_TITLE: string;
  OPERATOR_MANAGEMENT: string;
  OPERATOR_TRADE_REGISTRY_NUMBER: string;
  OPERATOR_ADDRESS: string;
  OPERATOR_EMAIL: string;
  OPERATOR_PHONE: string;
  OPERATOR_REGULATORY_AUTHORITY: string;
  OPERATOR_HOSTING_PROVIDER: string;
  OPERATOR_MERSIS_NUMBER: string;
  OPERATOR_TAX_OFFICE: string;
  OPERATOR_TAX_NUMBER: string;
  NO_ACTION_SECONDS?: string;
  BLACKOUT_SECONDS?: string;
  FIELD_ENCRYPTION_PASSPHRASE: string;
  MISSING_PIN_PLACEHOLDER: string;
  SECURITY_VALUE_IOS: string;
  SECURITY_VALUE_ANDROID: string;
  SECURITY_VALUE_HUAWEI?: string;
  ANDROID_SIGNED_CONFIG: string;
  IOS_SIGNED_CONFIG: string;
}

// A phone has no page; its builds are refused when an address is empty.
const ownAddress = typeof location === 'undefined' ? '' : location.origin;

/**
 * The spread must come first, since the keys after it override the raw values. `||` replaces an
 * empty address with the page's origin. WEB_BRANCH_URL also loses its trailing slashes, so a value
 * ending in "//" ends in none. MFA_URL falls back only when it is an empty string: an absent one
 * stays undefined.
 */
export const config: Readonly<BuildConfig> = {
  ...values,
  API_URL: values.API_URL || ownAddress,
  OBJECT_STORAGE_API_BASE_URL: values.OBJECT_STORAGE_API_BASE_URL || `${ownAddress}/`,
  BANK_LOGO_URL_PREFIX: values.BANK_LOGO_URL_PREFIX || `${ownAddress}/`,
  PRIVACY_POLICY_URL: values.PRIVACY_POLICY_URL || ownAddress,
  WEB_BRANCH_URL: (values.WEB_BRANCH_URL || ownAddress).replace(/\/+$/, ''),
  MFA_URL: values.MFA_URL === '' ? ownAddress : values.MFA_URL,
  STORE_URL_IOS: values.STORE_URL_IOS || ownAddress,
  STORE_URL_ANDROID: values.STORE_URL_ANDROID || ownAddress,
};
