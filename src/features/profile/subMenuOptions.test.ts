/*
 * Checks the menus against the real content: each row needs a translated title and an icon whose
 * picture exists on disk. A second test covers the row that depends on a switch.
 */
import { existsSync } from 'node:fs';

import { getFlatMap, lookUpEntry } from '@/services/content/flatMap';

import { getProfileOptions } from './getProfileOptions';
import {
  getAboutAppOptions,
  getCommercialInfoOptions,
  getDocumentsAndContractsOptions,
  getHelpContactUsOptions,
  getInvoiceSettingsOptions,
  getPersonalInfoOptions,
  getSecurityOptions,
  getSettingsOptions,
} from './subMenuOptions';

const c = (key: string) => lookUpEntry(getFlatMap(), 'tr', key);

it('has a text and an icon for every row of every menu', () => {
  // Hidden rows are in the list as well, so one call of `getProfileOptions` covers guests and both
  // kinds of member.
  const rows = [
    getProfileOptions(true, false),
    getPersonalInfoOptions(),
    getCommercialInfoOptions(),
    getSecurityOptions(true),
    getSettingsOptions(),
    getInvoiceSettingsOptions(),
    getDocumentsAndContractsOptions(),
    getHelpContactUsOptions(c),
    getAboutAppOptions(),
  ].flat();
  // The path is relative, so the tests have to run from the folder that contains `backend`.
  const hasIcon = (key = '') => existsSync(`backend/${c(key).image}`);

  // A title of only small letters and dots, such as `profile.settings.tab`, is taken for a key
  // that found no text.
  expect(rows.filter(({ title }) => /^[a-z.]+$/.test(title))).toEqual([]);
  expect(rows.filter(({ iconName, remoteSvgName }) => !iconName && !hasIcon(remoteSvgName))).toEqual([]);
});

it('offers the bound devices only while devices are bound', () => {
  const offersDevices = (isOn: boolean) => getSecurityOptions(isOn).some(row => row.action === 'ActiveDeviceInfo');
  expect([offersDevices(false), offersDevices(true)]).toEqual([false, true]);
});
