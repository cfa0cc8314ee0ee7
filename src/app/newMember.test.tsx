/*
 * Takes an applicant with no data to seven pages by direct navigation. After each move the store
 * settles before the screen is read, so that pages are judged on their loaded state.
 */
import { screen } from '@testing-library/react-native';

import { navigateTo } from '@/navigation/navigationService';
import type { Destination } from '@/navigation/routeParams';
import { anApplicant } from '@backend/world/applicants';
import { connectBackend } from '@test/connectBackend';
import { brokenWordsIn } from '@test/everyPath';
import { move, openRoutes, renderNavigator } from '@test/renderNavigator';
import { settle } from '@test/settled';

/**
 * A text's children may be an array of pieces, so they are flattened before being joined into one
 * string for the word search.
 */
const shownTexts = () =>
  screen
    .queryAllByText(/./)
    .flatMap(({ props }) => props.children)
    .join('\n');

// The journeys open the pages that have a link.
it('tells somebody who has nothing of no failure on the pages without a link', async () => {
  const backend = await connectBackend({ members: [anApplicant()] });
  const { store } = await renderNavigator({ loggedIn: { backend }, link: 'profile' });
  const pages: Destination[] = [
    { name: 'MyPackages' },
    { name: 'PastReports' },
    { name: 'AlertService' },
    { name: 'ActiveDeviceInfo' },
    { name: 'AgreementList', params: { documentTitle: 'Satış Sözleşmeleri', kind: 'Satış Sözleşmeleri' } },
    { name: 'InvoicePreferences' },
    { name: 'CheckReportPurchase' },
  ];
  for (const page of pages) {
    await move(() => navigateTo(page));
    await settle(store);
    // One comparison checks two things: the top route must be the page asked for, and a broken
    // word would lengthen the array and so show up in the failure output.
    expect([openRoutes()?.at(-1), ...brokenWordsIn(shownTexts())]).toEqual([page.name]);
  }
});
