export const tracking = {
  needsPermission: true as boolean,
  requestPermission: async () => false,
};
