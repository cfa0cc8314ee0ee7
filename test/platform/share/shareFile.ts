export const sharePdf = jest.fn(async () => {});
export const shareLink = jest.fn(async () => {});
export const deleteSharedFiles = jest.fn();
