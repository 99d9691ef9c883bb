import DOMPurify from 'dompurify';
import { useMemo } from 'react';

const ALLOWED_TAGS = [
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

/** A server's text in HTML: its words, paragraphs and lists, and nothing that could act or load anything. */
export function RichText({ html, className }: { html: string; className?: string }) {
  const clean = useMemo(() => DOMPurify.sanitize(html, { ALLOWED_TAGS, ALLOWED_ATTR: [] }), [html]);
  // biome-ignore lint/security/noDangerouslySetInnerHtml: cleaned above
  return <div className={className} dangerouslySetInnerHTML={{ __html: clean }} />;
}
