/**
 * Asked for as soon as the page's first script runs. Servers that say nothing about it would let a browser keep the file for
 * days, and a changed address would not count.
 */
export const settingsAnswer = fetch('/settings.json', { cache: 'no-cache' });
// Whoever reads it says what went wrong.
settingsAnswer.catch(() => {});
