export * from './formateAddonData';
export * from './Moment';
export * from './notices';
export * from './people';
export * from './square';
export * from './subjects';
export * from './tables';
