/*
 * Renders the package sections against a fake backend and checks what a member, a company or a
 * guest sees, what a press leaves in the store and where it leads. A test sets up the backend with
 * its members and failures first, then renders, waits for the section to appear and presses. The
 * failure tests make one endpoint fail, look at the screen, restore the endpoint and, where a
 * retry is offered, press it.
 */
import type { Action } from '@reduxjs/toolkit';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { navigate } from '@/navigation/navigationService';
import { Endpoints } from '@/services/endpoints';
import { setMemberType } from '@/store/authSection';
import type { AppStore } from '@/store/store';
import { aCompanyMember, aMember, type Member } from '@backend/world/members';
import { anOwnedPackage, companyPackages } from '@backend/world/packages';
import { connectBackend } from '@test/connectBackend';
import { renderScreen } from '@test/renderScreen';

import { DashboardPackages } from './DashboardPackages/DashboardPackages';
import { NonLoginDashboardPackages } from './NonLoginDashboardPackages/NonLoginDashboardPackages';
import { setMyPackages } from './ownedPackagesSection';
import { Packages } from './Packages/Packages';
import { ReportPackages } from './ReportPackages/ReportPackages';

// Only `navigate` is replaced, so that a press can be checked without a real change of page; the
// rest of the module stays as it is.
jest.mock('@/navigation/navigationService', () => ({
  ...jest.requireActual('@/navigation/navigationService'),
  navigate: jest.fn(),
}));

const { MyPackages } = Endpoints.Payment;
const { GetPackageInfo, SaleablePackages } = Endpoints.Packages;

/**
 * Waits until no query in the API cache is pending, so that no reply lands after the test has
 * ended. Failed queries count as settled too, and mutations are not looked at.
 */
const settled = (store: AppStore) =>
  waitFor(() =>
    expect(Object.values(store.getState().apiService.queries).map(query => query?.status)).not.toContain('pending'),
  );

/**
 * The member is the only one given to the backend and is logged in before the section renders.
 * Just the store is returned, since the tests query through the global `screen`.
 */
async function showTo(member: Member, section: ReactElement, actions: Action[] = []) {
  const backend = await connectBackend({ members: [member] });
  return renderScreen(section, { route: 'Dashboard', loggedIn: { backend }, actions }).store;
}

describe('the packages section', () => {
  it('shows the three packages bought last, and leads to all', async () => {
    // RISK_RAPOR_10 was bought last but is commercial, so an individual member does not see it. Of
    // the other four, those bought 10, 50 and 70 days ago fill the three cards, and MINI with its
    // 90 days falls off. The link still counts all four.
    const bought = { MINI: 90, KLASIK: 10, PREMIUM: 50, DUZENLI_RISK_4: 70, RISK_RAPOR_10: 1 };
    const packages = Object.entries(bought).map(([code, boughtDaysAgo]) => anOwnedPackage(code, { boughtDaysAgo }));
    const store = await showTo(aMember({ packages }), <Packages />);

    fireEvent.press(await screen.findByText('Tümünü Gör (4)'));
    await settled(store);

    expect(navigate).toHaveBeenLastCalledWith('MyPackages', { tabIndex: 0 });
    const cards = screen.getAllByTestId(/^operations_card_packagesIndividualExistCard_/);
    expect(cards).toHaveLength(3);
    [/^Klasik/, /^Premium/, /^3 Ayda Bir/].forEach((title, place) => expect(cards[place]).toHaveTextContent(title));
  });

  it('offers a company without packages the six dearest', async () => {
    const store = await showTo(aCompanyMember(), <Packages />);

    const offers = await screen.findAllByTestId(/packagesIndividualExistCard_/);
    await settled(store);
    fireEvent.press(offers[0]!);

    expect(offers).toHaveLength(6);
    // The first card is the dearest, so pressing it must select the largest risk report package.
    expect(store.getState().packages.selectedPackage?.paketKodu).toBe('RISK_RAPOR_250');
    expect(navigate).toHaveBeenLastCalledWith('IndividualPackageDetail');
  });

  it('says that the load failed, offers nothing meanwhile, and can try again', async () => {
    const backend = await connectBackend();
    backend.fail(MyPackages, 500);
    const { store } = renderScreen(<Packages />, { loggedIn: { backend } });

    expect(await screen.findByTestId('alert-message')).toHaveTextContent(/Paketler alınırken bir hata oluştu./);
    expect(screen.queryByTestId('packages-exist-footer')).toBeNull();
    // Checked before the retry: a failed load is not repeated by itself.
    expect(backend.requests(MyPackages)).toHaveLength(1);

    // The endpoint has to work again before the press, or the second request would fail like the
    // first.
    backend.restore(MyPackages);
    fireEvent.press(screen.getByText('Tekrar Dene'));
    expect(await screen.findByTestId('packages-exist-footer')).toBeOnTheScreen();
    await settled(store);
  });

  it('hides itself without a word from a member who may not see packages', async () => {
    const backend = await connectBackend();
    // Same endpoint as in the test above, but the status 420 hides the section where 500 brings a
    // message and a retry.
    backend.fail(MyPackages, 420);
    const { store } = renderScreen(<Packages />, { loggedIn: { backend } });

    await settled(store);

    // The pattern matches text of at least one character, so a leftover title would be found as
    // well.
    await waitFor(() => expect(screen.queryByText(/./)).not.toBeOnTheScreen());
  });
});

describe("a company's packages on the dashboard", () => {
  it('shows what it owns, the one that ends first in front', async () => {
    const packages = companyPackages();
    // Loading the list with the commercial kind also sorts it by end date in the reducer, which
    // puts the package that ends first at place 0.
    const store = await showTo(aCompanyMember({ packages }), <DashboardPackages hasCommercialPackageEmpty={false} />, [
      setMyPackages({ packages, loginType: 'commercial' }),
    ]);
    await settled(store);

    expect(screen.getByTestId('operations_card_packagesNotExistCard_0')).toHaveTextContent(/Karekodlu.*sonra bitiyor/);
    fireEvent.press(screen.getByTestId('dashboard_text_packagesdButtonTitle'));
    // Tab 1 holds the commercial packages; the individual member above was led to tab 0.
    expect(navigate).toHaveBeenLastCalledWith('MyPackages', { tabIndex: 1 });
  });

  it('offers the groups at their starting prices when it owns none', async () => {
    const store = await showTo(aCompanyMember(), <DashboardPackages hasCommercialPackageEmpty />);

    fireEvent.press(await screen.findByText('1.250 TL'));
    await settled(store);

    // Pressing a starting price selects a whole group and not a single package, so it is the
    // group's key that is checked.
    expect(store.getState().packages.selectedCommercialPackageGroup?.groupKey).toBe('RISK_RAPOR');
    expect(navigate).toHaveBeenLastCalledWith('CommercialPackageDetail');
  });

  it('tells of a catalogue that has failed, in place of groups that lead nowhere', async () => {
    const backend = await connectBackend({ members: [aCompanyMember()] });
    backend.fail(GetPackageInfo);
    renderScreen(<DashboardPackages hasCommercialPackageEmpty />, { loggedIn: { backend } });
    const retry = await screen.findByText('Tekrar Dene');
    // Looked for only once the retry is on screen; during the load the groups could be missing for
    // another reason.
    expect(screen.queryByText('Başlangıç Fiyatı')).toBeNull();

    backend.restore(GetPackageInfo);
    fireEvent.press(retry);
    expect(await screen.findByText('1.250 TL')).toBeOnTheScreen();
  });

  // The member type is set without a login, so the section knows the kind of member but has nobody
  // whose packages it could show.
  it('shows the title alone before the login', async () => {
    await connectBackend();
    const { store } = renderScreen(<DashboardPackages hasCommercialPackageEmpty={false} />, {
      actions: [setMemberType('commercial')],
    });
    await settled(store);

    // `getByText` throws when several elements match, so this also proves that no other text is
    // shown.
    expect(screen.getByText(/./)).toHaveTextContent('Paketler');
  });
});

it('offers no packages under a report to a member whose own could not be read', async () => {
  const backend = await connectBackend();
  backend.fail(MyPackages);
  renderScreen(<ReportPackages title="Paketler" productIds={[3]} kind="individual" />, { loggedIn: { backend } });
  const retry = await screen.findByText('Tekrar Dene');
  // The retry has appeared by now, so the missing offer is the result of the failed load and not
  // of one still running.
  expect(screen.queryByText('Klasik Paket')).toBeNull();

  backend.restore(MyPackages);
  fireEvent.press(retry);
  expect(await screen.findByText('1 Adet')).toBeOnTheScreen();
});

describe("the guests' strip", () => {
  it('asks for the priority packages, and opens the one pressed', async () => {
    const backend = await connectBackend();
    const { store } = renderScreen(<NonLoginDashboardPackages />);

    expect(await screen.findByTestId('nonLoginPackagePrice_2')).toHaveTextContent('1.390 TL');
    fireEvent.press(screen.getByTestId('nonLoginPackageCard_2'));

    // Matching a list also compares its length, so exactly one request was sent. The flag in the
    // body tells it from the full catalogue, which is asked of the same endpoint.
    expect(backend.requests(SaleablePackages)).toMatchObject([{ body: { oncelikliPaketleriGetir: true } }]);
    expect(store.getState().packages.selectedPackage?.paketKodu).toBe('PREMIUM');
  });

  it('shows not even its title after a failure', async () => {
    (await connectBackend()).fail(SaleablePackages, 500);
    await settled(renderScreen(<NonLoginDashboardPackages />).store);

    expect(screen.queryByText(/./)).toBeNull();
  });
});
