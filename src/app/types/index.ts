export * from './books';
export * from './catalogue';
export * from './launch';
export * from './lessons';
export * from './notifications';
