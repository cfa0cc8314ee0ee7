import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { getCurrentScreen } from '@/navigation/navigationService';
import type { Backend } from '@backend/startBackend';
import type { Member } from '@backend/world/members';
import { lastOtp } from '@backend/world/otps';

export async function typeInto(label: string, text: string) {
  const field = await screen.findByLabelText(label);
  await act(async () => fireEvent.changeText(field, text));
}

/** Waits for the boxes of a one-time password, and types `code`, or the newest that this back end has sent. */
export async function typeCode(code: string | Backend) {
  const box = await screen.findByTestId(/otp_number_0$/);
  await act(async () => fireEvent.changeText(box, typeof code === 'string' ? code : lastOtp(code.world)));
}

/** Waits for the lock that an earlier press has left on the button. */
export async function press(testID: string) {
  await waitFor(() => expect(screen.getByTestId(testID)).toBeEnabled());
  await act(async () => fireEvent.press(screen.getByTestId(testID)));
}

/** Waits for a text, and presses it. */
export async function pressText(text: string | RegExp) {
  const label = await screen.findByText(text);
  await act(async () => fireEvent.press(label));
}

/** Presses the uppermost of the texts that read so, once it can be pressed. */
export async function pressLast(text: string) {
  const last = () => screen.getAllByText(text).at(-1)!;
  await waitFor(() => expect(last()).toBeEnabled());
  await act(async () => fireEvent.press(last()));
}

export async function typeIntoField(name: string, text: string) {
  const field = await screen.findByTestId(new RegExp(`_input_${name}$`));
  const [input = field] = field.findAll((node: { type: unknown }) => node.type === 'TextInput');
  await act(async () => fireEvent.changeText(input, text));
}

export async function typeCardDigits(lastFour = '4444', firstEight = '11112222') {
  await typeIntoField('firstEightDigits', firstEight);
  await typeIntoField('lastFourDigits', lastFour);
}

/** Waits for a legal text, presses its sheet's button, and waits until the sheet has gone. */
export async function approveText(button: string) {
  await screen.findByText(/<h\d/);
  await pressLast(button);
  await waitFor(() => expect(screen.queryByText(button)).not.toBeOnTheScreen());
}

export async function readClarification() {
  await pressLast('Aydınlatma Metni’ni okudum.');
  await approveText('Okudum');
}

export async function reach(route: string) {
  await waitFor(() => expect(getCurrentScreen()).toBe(route));
  await act(async () => {});
}

/** Fills the login form that is shown; the password's last digit submits it. */
export async function typeCredentials({ company, tckn, password }: Member) {
  if (company) {
    await press('login_btn_tab_tabButton_commercial');
    await typeInto('Vergi Kimlik Numarası', company.vkn);
  }
  await typeInto('T.C. Kimlik Numarası', tckn);
  await typeInto('Şifre', password);
}
