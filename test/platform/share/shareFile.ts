export const sharePdf = jest.fn(async () => {});
export const shareLink = jest.fn(async () => {});
export const deleteSharedFiles = jest.fn();
export const shareText = jest.fn(async (_text: { title: string; message: string }) => 'sheet');
