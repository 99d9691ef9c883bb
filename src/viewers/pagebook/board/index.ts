/** The chapters and slides over the pages of template books. */
export { BoardTab } from './BoardTab';
