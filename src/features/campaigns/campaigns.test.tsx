/*
 * Tests the campaigns from three sides: `readCampaigns` on a fixed date, the dashboard's row that
 * draws campaigns from the content, and the hook that keeps the server's own list. The reader's
 * tests mostly go through `read`, which turns one content item into its one campaign. The row runs
 * on built-in content and the hook on a test backend, so the choice of group and the handling of a
 * refusal are covered too.
 */
import { act, screen } from '@testing-library/react-native';

import { provideBuiltInContent } from '@/services/content/currentContent';
import { Endpoints } from '@/services/endpoints';
import { LoginType, setMemberType } from '@/store/authSection';
import { refused } from '@backend/envelope';
import { connectBackend } from '@test/connectBackend';
import { renderController, renderScreen } from '@test/renderScreen';

import { CampaignCardsSection } from './CampaignCardsSection/CampaignCardsSection';
import { readCampaigns } from './readCampaigns';
import { useCampaignList } from './useCampaignList';

/**
 * Half an hour before midnight, so that a campaign ending on 31 March is active only if its last
 * day counts in full.
 */
const TODAY = new Date(2026, 2, 31, 23, 30);
const read = (fields: { date?: string; link?: string }) =>
  readCampaigns([{ key: 'campaigns.1.a', ...fields }], TODAY)[0];

// Day 59 of February 2026 runs over into 31 March and is still active. A month in small letters, a
// doubled space or a fourth word makes the date unreadable, and such a campaign counts as one
// without an end.
it.each([
  ['31 Mart 2026', true, '31 Mart 2026'],
  ['30 March 2026', false, '30 March 2026'],
  ['59. Şubat 2026', true, '59. Şubat 2026'],
  ['1 mart 2020', true, '-'],
  ['1  Mart 2020', true, '-'],
  ['Mart 2020', true, '-'],
  ['1 Mart 2020 Pazar', true, '-'],
  [undefined, true, '-'],
])('reads the last day %p', (date, active, endDate) => expect(read({ date })).toMatchObject({ active, endDate }));

// In the third link the host is the first segment, so the `paket` behind it does not count.
it.each([
  ['/SOLO?x=1', 'Solo'],
  ['HTTPS://paket/klasik', 'Paket'],
  ['https://www.veltora.example/paket', 'Genel'],
  ['', 'Genel'],
])('tells the kind of a campaign from its link %p', (link, type) => expect(read({ link })?.type).toBe(type));

it('puts running campaigns first, each half by its last day', () => {
  const dates = {
    title: '',
    late: '1 Mayıs 2026',
    over: '1 Ocak 2026',
    soon: '1 Nisan 2026',
    open: '',
    old: '1 Ocak 2025',
  };
  // The title is dropped before the numbering, so `late` gets 0 although it is the second entry.
  const items = Object.entries(dates).map(([slug, date]) => ({ key: `campaigns.${slug}`, date }));
  const order = readCampaigns(items, TODAY).map(({ slug, index }) => `${slug}${index}`);
  expect(order).toEqual(['open3', 'soon2', 'late0', 'old4', 'over1']);
});

describe("the dashboard's row", () => {
  const group = (...years: number[]) => ({
    orderedItems: years.map(year => ({ [`campaigns.${year}`]: { tr: `Kampanya ${year}`, dateTr: `1 Ocak ${year}` } })),
  });

  it.each([
    ['nothing when all have ended', [2001], []],
    ['one without a link', [2001, 2999], ['Kampanyalar', 'Kampanya 2999']],
    ['several with their number', [2999, 2998], ['Kampanyalar', 'Tümünü Gör (2)', 'Kampanya 2998', 'Kampanya 2999']],
  ])("shows of a company's campaigns %s", (_, years, texts) => {
    // The campaign of 2500 is in the other group and would show up if the member's type were
    // ignored.
    provideBuiltInContent({ campaigns: group(2500), 'campaigns.corporate': group(...years) });
    renderScreen(<CampaignCardsSection />, { actions: [setMemberType(LoginType.Commercial)] });
    expect(screen.queryAllByText(/./).map(text => text.props.children)).toEqual(texts);
  });
});

it("keeps the server's list when a later request is refused", async () => {
  const backend = await connectBackend();
  const { result } = renderController(useCampaignList);
  await act(() => result.current.getCampaignList());
  // From here on the same request is refused, which sets the message and leaves the first list
  // alone.
  backend.answer(Endpoints.Metadata.GuestCampaigns, refused('E999', 'Liste alınamadı.'));
  await act(() => result.current.getCampaignList());

  expect(result.current.data).toHaveLength(3);
  expect(result.current.error).toBe('Liste alınamadı.');
});
