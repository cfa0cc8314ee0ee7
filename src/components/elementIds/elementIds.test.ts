/*
 * Pins the form of the identifiers by which automated tests find elements: the screen in snake
 * case, a short tag for the kind, and the name unchanged.
 */
import { ElementIDs, generateElementID } from './elementIds';
import { normalizeScreen } from './normalizeScreen';

// Each capital gets an underscore of its own, and one leading underscore is dropped: "LOGIN"
// becomes "l_o_g_i_n", while "_Profile" keeps one of its two.
it.each([
  ['button', 'RiskReportTutorial', 'createNewReport', 'risk_report_tutorial_btn_createNewReport'],
  ['card', 'Profile', 'personal-info', 'profile_card_personal-info'],
  ['dropdown', 'CreditCard3DSecure', 'bank', 'credit_card3_d_secure_select_bank'],
  ['radioButton', 'LOGIN', 'kind', 'l_o_g_i_n_radio_kind'],
  ['text', '_Profile', 'title', '_profile_text_title'],
  ['icon', normalizeScreen('QRCode'), 'info', 'q_r_code_icon_info'],
] as const)('names a %s of %s', (kind, screen, name, id) => {
  expect(ElementIDs[kind](screen, name)).toMatchObject({ testID: id, accessibilityLabel: id });
});

it.each([undefined, null, ''])('calls the screen %p "global" before the navigator is ready', screen => {
  expect(normalizeScreen(screen)).toBe('global');
});

// The label is not enumerable: reading it by name works, but a spread leaves it out.
it('brings no label along to what is drawn', () => {
  expect({ ...ElementIDs.button('Login', 'go') }).toEqual({ testID: 'login_btn_go' });
});

it('takes a screen part that is in snake case already', () => {
  expect(generateElementID(normalizeScreen(), 'btn', 'allowButton').testID).toBe('global_btn_allowButton');
});
