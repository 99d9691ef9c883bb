export * from '@/core/UIStrings';
export { ApiService } from './ApiService';
export { checkTable, DatabaseService } from './DatabaseService';
export { helper } from './helper';
export { LogScreen, LogUserActivity } from './LogUserActivity';
export { isOnline, NetworkStatus } from './NetworkStatus';
export type { Row, TableName } from './schema';
