/** A calm page with one sentence and at most one button, for when the app itself can't be drawn. Answers what takes it away. */
export function showPlainPage(title: string, text: string, button?: { text: string; onPress(): void }): () => void {
  const page = document.createElement('main');
  page.setAttribute('role', 'status');
  page.style.cssText =
    'position:fixed;inset:0;z-index:1;display:flex;flex-direction:column;align-items:center;justify-content:center;gap:14px;padding:28px;' +
    'background:#d5f2fa;color:#055381;font-family:var(--font,sans-serif);text-align:center';
  const picture = document.createElement('img');
  picture.src = '/icon.svg';
  picture.alt = '';
  picture.width = 88;
  const heading = document.createElement('h1');
  heading.textContent = title;
  heading.style.cssText = 'margin:0;font:700 26px var(--font-title,sans-serif)';
  const sentence = document.createElement('p');
  sentence.textContent = text;
  sentence.style.cssText = 'margin:0;max-width:30em';
  page.append(picture, heading, sentence);
  if (button) {
    const element = document.createElement('button');
    element.type = 'button';
    element.textContent = button.text;
    element.style.cssText =
      'margin-top:10px;padding:13px 30px;border:0;border-radius:30px;background:#055381;color:#fff;font:inherit;font-weight:800;cursor:pointer';
    element.addEventListener('click', button.onPress);
    page.append(element);
  }
  document.body.append(page);
  // What the page covers can't be reached by keyboard or read aloud.
  const covered = document.getElementById('root');
  covered?.toggleAttribute('inert', true);
  return () => {
    page.remove();
    covered?.toggleAttribute('inert', false);
  };
}
