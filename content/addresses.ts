/**
 * Pages of other servers are shown by the content origin below /remote/<scheme>/<host>/, so that the added script
 * can run in them. These functions translate between that address and the real one.
 */

/** Null for what is no whole address. Phones that get no newer browser lack `URL.canParse`. */
export function parseAddress(address: string): URL | null {
  try {
    return new URL(address);
  } catch {
    return null;
  }
}

const remote = /^\/remote\/(https?)\/([^/]+)(.*)$/;

/** The real address of what the content origin shows at `href`. */
export function realAddress(href: string, contentOrigin: string): string {
  const url = new URL(href);
  if (url.origin !== contentOrigin) return href;
  const [, scheme, host, path] = remote.exec(url.pathname) ?? [];
  if (scheme) return `${scheme}://${host}${path || '/'}${url.search}${url.hash}`;
  return url.pathname.startsWith('/page/') ? `about:blank${url.hash}` : href;
}

/** Where the content origin shows a real address; null for what is no web address, such as a script. */
export function frameAddress(address: string, contentOrigin: string): string | null {
  const url = parseAddress(address);
  if (url?.protocol !== 'http:' && url?.protocol !== 'https:') return null;
  if (url.origin === contentOrigin) return url.href;
  return `${contentOrigin}/remote/${url.protocol.slice(0, -1)}/${url.host}${url.pathname}${url.search}${url.hash}`;
}

/**
 * The address that a page means by `href`. A page of another server that asks for "/x" gets the content origin's "/x"
 * from the browser, and means its own server's.
 */
export function meantAddress(href: string, page: string, contentOrigin: string): string {
  const url = new URL(href);
  if (url.origin !== contentOrigin) return href;
  if (remote.test(url.pathname)) return realAddress(href, contentOrigin);
  const asker = new URL(page);
  if (asker.origin !== contentOrigin || !remote.test(asker.pathname)) return href;
  return new URL(realAddress(page, contentOrigin)).origin + url.pathname + url.search + url.hash;
}
