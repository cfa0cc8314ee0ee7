/*
 * Drives the demographic form through the navigator against a simulated backend: a save without a
 * change, then a refused one, then an accepted one. The order matters, since each step goes on
 * with the form that the last one left.
 */
import { screen } from '@testing-library/react-native';

import { Endpoints } from '@/services/endpoints';
import { refused } from '@backend/envelope';
import { aMember } from '@backend/world/members';
import { connectBackend } from '@test/connectBackend';
import { press, pressText } from '@test/memberSteps';
import { renderNavigator } from '@test/renderNavigator';

jest.mock('@/features/dashboard/Dashboard/Dashboard', () => ({ Dashboard: () => null }));

const { SaveDemographicInfo } = Endpoints.Account;
const SAVE = 'demographic_info_btn_DemographicInfo';

it('saves only a change, each answer under its own name, and stays when that is refused', async () => {
  // The income 99 is on no list, so the form opens without it and the accepted save leaves
  // `aylikGelir` out of the record.
  const member = aMember({
    demographics: { egitimDurumu: '4', meslekDetay: '2', calismaSekli: '6', aylikGelir: '99' },
  });
  const backend = await connectBackend({ members: [member] });
  await renderNavigator({ link: 'demographic-info', loggedIn: { backend } });
  expect(await screen.findByTestId('demographic_info_select_workingStatus')).toHaveTextContent('Emekli');
  expect(screen.getByTestId('demographic_info_select_workDetail')).toHaveTextContent('Mühendis');

  await press(SAVE);
  await screen.findByText('Değişiklik Yapılmadı');
  await press('packages-button');
  // The message alone would not prove that nothing was sent.
  expect(backend.requests(SaveDemographicInfo)).toEqual([]);

  await press('demographic_info_select_education');
  await pressText('Belirtmek İstemiyorum');
  backend.answer(SaveDemographicInfo, refused('E100', 'Kaydedilemedi'));
  await press(SAVE);
  await screen.findByText('Kaydedilemedi');

  // Education is not chosen again: the refused save has to leave the choice in the form, and its
  // code 0 must arrive now.
  backend.restore(SaveDemographicInfo);
  await press(SAVE);
  await screen.findByText('Demografik Bilgileriniz Başarıyla Kaydedildi');
  expect(backend.world.members[0]?.demographics).toEqual({ egitimDurumu: '0', meslekDetay: '2', calismaSekli: '6' });
});
