/** What the tool bar of a book opens: its contents and its pages. */
export { ContentMenu } from './ContentMenu';
export { ThumbnailContentComponent } from './ThumbnailContentComponent';
