/** What a page of the content server says to the app. */
export type PageWord =
  | { action: 'BackToHome' | 'BackToGame' | 'BackToDictionary' }
  | { action: 'SendScore'; idlevel: unknown; score: unknown }
  /** The width that the page is drawn for, 0 where it fits itself to any. */
  | { action: 'width'; width: number };

const actions: readonly PageWord['action'][] = ['BackToHome', 'BackToGame', 'BackToDictionary', 'SendScore', 'width'];

/**
 * The functions that books and games call, there before their own scripts. Browsers ignore the viewport of a page in a frame,
 * so the app is told when it names a fixed width.
 */
export const pageFunctions = `(() => {
  const tell = (word) => postToApp(JSON.stringify(word));
  for (const action of ['BackToHome', 'BackToGame', 'BackToDictionary']) window[action] = () => tell({ action });
  window.SendScore = (idlevel, score) => tell({ action: 'SendScore', idlevel, score });
  const isWhole = parent === top;
  if (isWhole) addEventListener('DOMContentLoaded', () => {
    const { content = '' } = document.querySelector('meta[name=viewport]') || {};
    tell({ action: 'width', width: Number((/\\bwidth\\s*=\\s*(\\d+)/.exec(content) || [])[1] || 0) });
  });
})()`;

/** Null for what is no word of the bridge: a page posts what it likes. */
export function readWord(text: string): PageWord | null {
  try {
    const word = JSON.parse(text);
    return actions.includes(word?.action) ? word : null;
  } catch {
    return null;
  }
}
