import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const helpContactUsFollowUs: BuiltInItem[] = [
  ['helpcontactus.followus.icon.2', 'Facebook', 'Facebook', { imageTr: 'storage/social/facebook.svg', imageEng: 'storage/social/facebook.svg', linkTr: 'https://facebook.example/veltora', linkEng: 'https://facebook.example/veltora' }],
  ['helpcontactus.followus.icon.1', 'Instagram', 'Instagram', { imageTr: 'storage/social/instagram.svg', imageEng: 'storage/social/instagram.svg', linkTr: 'https://instagram.example/veltora', linkEng: 'https://instagram.example/veltora' }],
  ['helpcontactus.followus.icon.3', 'Twitter', 'Twitter', { imageTr: 'storage/social/twitter.svg', imageEng: 'storage/social/twitter.svg', linkTr: 'https://twitter.example/veltora', linkEng: 'https://twitter.example/veltora' }],
  ['helpcontactus.followus.icon.4', 'TikTok', 'TikTok', { imageTr: 'storage/social/tiktok.svg', imageEng: 'storage/social/tiktok.svg', linkTr: 'https://tiktok.example/veltora', linkEng: 'https://tiktok.example/veltora' }],
  ['helpcontactus.followus.icon.5', 'YouTube', 'YouTube', { imageTr: 'storage/social/youtube.svg', imageEng: 'storage/social/youtube.svg', linkTr: 'https://youtube.example/veltora', linkEng: 'https://youtube.example/veltora' }],
];
