export { type WebPage, WebViewScreen } from './WebViewScreen';
