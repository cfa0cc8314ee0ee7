import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const register: BuiltInItem[] = [
  ['register.consent', 'Tarafıma ticari elektronik ileti gönderilmesine izin veriyorum.', 'I agree to receive commercial electronic messages.'],
  ['register.membership', "Üyelik Sözleşmesi'ni okudum, onaylıyorum.", 'I have read and accept the Membership Agreement.'],
  ['register.title', 'Üye Ol', 'Sign Up'],
  ['register.membership.title', 'Üyelik Sözleşmesi', 'Membership Agreement'],
];
