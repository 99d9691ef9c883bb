import DOMPurify from 'dompurify';
import { type MouseEvent, useMemo } from 'react';
import { openOutside } from '@/platform';

const textTags = [
  'b',
  'blockquote',
  'br',
  'div',
  'em',
  'h1',
  'h2',
  'h3',
  'h4',
  'i',
  'li',
  'ol',
  'p',
  'span',
  'strong',
  'u',
  'ul',
];

const pageTags = ['a', 'caption', 'col', 'colgroup', 'font', 'hr', 'img', 'table', 'tbody', 'td', 'tfoot', 'th', 'thead', 'tr'];

/** Of a page's styles only colours and type: the rest could lay it over the app. */
const allowedStyle = /^(color|background-color|font-|text-align|text-decoration)/;

// An instance of its own, since a hook holds for every text that an instance cleans.
const pageCleaner = DOMPurify();
if (pageCleaner.isSupported) {
  pageCleaner.addHook('afterSanitizeAttributes', (element) => {
    if (!(element instanceof HTMLElement)) return;
    for (const name of [...element.style]) if (!allowedStyle.test(name)) element.style.removeProperty(name);
    if (element instanceof HTMLImageElement) element.loading = 'lazy';
  });
}

const cleanText = (html: string) => DOMPurify.sanitize(html, { ALLOWED_TAGS: textTags, ALLOWED_ATTR: [] });
const cleanPage = (html: string) =>
  pageCleaner.sanitize(html, {
    ALLOWED_TAGS: [...textTags, ...pageTags],
    ALLOWED_ATTR: ['href', 'src', 'alt', 'width', 'height', 'colspan', 'rowspan', 'color', 'style'],
    ALLOWED_URI_REGEXP: /^(https?|mailto|tel):/i,
  });

interface Props {
  html: string;
  /** Links, pictures, tables and colours are let through as well. */
  isPage?: boolean;
  className?: string;
}

/** Links of a page leave the app. */
function followOutside(event: MouseEvent): void {
  const link = event.target instanceof Element && event.target.closest('a');
  if (!link) return;
  event.preventDefault();
  if (link.href) openOutside(link.href);
}

/** A server's text in HTML: its words, paragraphs and lists, and nothing that could act. */
export function CleanText({ html, isPage, className }: Props) {
  const clean = useMemo(() => (isPage ? cleanPage : cleanText)(html), [html, isPage]);
  // biome-ignore lint/security/noDangerouslySetInnerHtml: cleaned above
  return <div className={className} onClickCapture={followOutside} dangerouslySetInnerHTML={{ __html: clean }} />;
}
