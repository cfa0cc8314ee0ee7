export * from './amounts';
export * from './dates';
export * from './digits';
export * from './getChannelLabel';
export * from './numbers';
export * from './phoneNumbers';
export * from './slugify';
export * from './typedText';
