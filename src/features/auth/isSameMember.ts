interface Identity {
  tckn?: string | null;
  vkn?: string | null;
}

/** A person may also be the member of a company, and then logs in as somebody else. */
export const isSameMember = (one: Identity, other: Identity) =>
  one.tckn === other.tckn && (one.vkn || '') === (other.vkn || '');
