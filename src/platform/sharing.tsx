import { useState } from 'react';
import { parseAddress } from '../../content/addresses';
import styles from './alert.module.css';
import { say } from './language';
import { logger } from './logger';
import { showOverlay } from './overlay';
import { Popup } from './Popup';

interface Shared {
  title?: string;
  text?: string;
  url?: string;
}

/** Answers whether something was handed on. Where the browser can't share, a sheet offers the link to copy. */
export async function share(content: Shared): Promise<boolean> {
  if (typeof navigator.share === 'function') {
    try {
      await navigator.share(content);
      return true;
    } catch (error) {
      if ((error as Error).name === 'AbortError') return false;
      logger.warn('Sharing:', error);
    }
  }
  return new Promise((resolve) => {
    showOverlay((close) => (
      <ShareSheet
        {...content}
        close={(copied) => {
          close();
          resolve(copied);
        }}
      />
    ));
  });
}

function ShareSheet({ title, text, url, close }: Shared & { close(copied: boolean): void }) {
  const [isCopied, setCopied] = useState(false);
  const leave = () => close(isCopied);
  const link = url ?? text ?? '';

  return (
    <Popup
      level="alert"
      closable="beside"
      onClose={leave}
      ground={styles.ground}
      className={styles.box}
      aria-label={say('Share', 'Chia sẻ')}
    >
      <h2>{title || say('Share', 'Chia sẻ')}</h2>
      {url && text && <p>{text}</p>}
      <input
        className={styles.link}
        readOnly
        value={link}
        aria-label={say('Link', 'Liên kết')}
        onFocus={(e) => e.target.select()}
      />
      <div className={styles.buttons}>
        <button type="button" data-style="cancel" onClick={leave}>
          {say('Close', 'Đóng')}
        </button>
        <button type="button" autoFocus onClick={async () => setCopied(await copyText(link))}>
          {isCopied ? say('Copied', 'Đã sao chép') : say('Copy link', 'Sao chép liên kết')}
        </button>
      </div>
    </Popup>
  );
}

export async function copyText(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return copyBySelection(text);
  }
}

/** For browsers that don't let a page write the clipboard directly. */
function copyBySelection(text: string): boolean {
  const field = document.createElement('textarea');
  field.value = text;
  field.style.position = 'fixed';
  field.style.opacity = '0';
  document.body.append(field);
  field.select();
  const isCopied = document.execCommand('copy');
  field.remove();
  return isCopied;
}

/** Addresses of other programs are welcome, those that would run a script here are not. */
const runsHere = /^(javascript|data|vbscript|blob|file):$/;

/** False for what is no address that can be opened. */
export function openOutside(url: string): boolean {
  if (!url) return false;
  try {
    if (runsHere.test(parseAddress(url)?.protocol ?? '')) throw new Error(`It would run here: ${url.slice(0, 40)}`);
    window.open(url, '_blank', 'noopener');
    return true;
  } catch (error) {
    logger.warn('Not opened:', error);
    return false;
  }
}

/** Hands a file to the device, which opens it in a program of the user's. It never opens here: it may hold scripts. */
export function openFile(file: Blob, name: string): void {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}
