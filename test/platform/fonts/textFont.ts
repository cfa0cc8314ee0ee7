export const readTextFont = () => Promise.resolve('');
