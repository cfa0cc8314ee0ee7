/** Android's channel for the transactions that wait for the member. */
export const TRANSACTION_CHANNEL = {
  id: 'general',
  name: 'Bildirimler',
  description: 'Seal bildirimleri bu kategori ile iletilecektir',
};
