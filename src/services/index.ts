/** Data and the network: the database, the web services, the log queue. */
export { ApiService } from './ApiService';
export type { NotificationRouting } from './api/notifications';
export { type Answer, request } from './api/request';
export { connect } from './connection';
export { checkTable, DatabaseService } from './DatabaseService';
export { groupBy } from './groupBy';
export { helper } from './helper';
export { inTurn } from './inTurn';
export { LogScreen, LogUserActivity } from './LogUserActivity';
export { percentOf, starsOf } from './marks';
export { isOnline, isUsable, NetworkStatus } from './NetworkStatus';
export { type Owner, ownerKey, rowOwner, storedOwner } from './owner';
export { Runs } from './Runs';
export { requireNetwork } from './requireNetwork';
export { insertRows } from './rows';
export type { Row, TableName } from './schema';
export { send, type WebAnswer, type WebRequest } from './send';
export { loadFacts, loadFactsOfApp, type SeriesFacts } from './seriesFacts';
