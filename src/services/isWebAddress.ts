/** For an address from the content. Any other scheme could run a script, or start another application. */
export const isWebAddress = (address: string) => /^https?:\/\/\S/i.test(address);
