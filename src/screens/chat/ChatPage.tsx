/*
 * Embeds the support chat, a web page, and keeps it covered until the page has posted a message.
 * Each finished load starts a timer; when it runs out, the cover is marked ready if a message has
 * come, otherwise the page is loaded again, up to a fixed number of times. The message handler
 * only sets a flag, so the cover changes at the next check and not at once.
 */
import { ArrowLeft } from 'lucide-react';
import { type CSSProperties, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { config, UIStrings, useLanguage } from '@/core';
import { keyboard, upright, WebView, type WebViewRef } from '@/platform';
import { ScaleButton } from '@/widgets';
import styles from './ChatPage.module.css';

interface Props {
  width: number;
  height: number;
  paddingTop: number;
  paddingBottom: number;
  onBack?: () => void;
}

export const chatTitle = 'Hỗ trợ trực tuyến';

/**
 * Milliseconds from the end of a load to the check.
 */
const checkAfter = 1000;
const mostReloads = 15;

/** The page calls the function once it is ready. Its second button would close the window that it thinks it has. */
const bridge = `
  function tranferDataMobile(data) {
    postToApp(typeof data === 'string' ? data : JSON.stringify(data) || '');
  }
  addEventListener('load', function () {
    var button = document.getElementsByClassName('mde-btn-wrapper')[1];
    if (button) button.style.display = 'none';
  });`;

/** Shows the chat, and loads it again each second until it answers. */
export function ChatPage({ width, height, paddingTop, paddingBottom, onBack }: Props) {
  const language = useLanguage();
  const page = useRef<WebViewRef>(null);
  // Refs, since the timer may run a check made in an earlier render and must still see the latest
  // values.
  const hasAnswered = useRef(false);
  const reloads = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isReady, setReady] = useState(false);
  // A check still waiting when the chat goes away would otherwise run without its page.
  useEffect(() => () => clearTimeout(timer.current), []);

  const check = () => {
    if (hasAnswered.current) setReady(true);
    else if (reloads.current < mostReloads) {
      reloads.current += 1;
      page.current?.reload();
    }
  };
  const checkSoon = () => {
    // A load that ends during the wait starts it afresh, so one check at most is pending.
    clearTimeout(timer.current);
    timer.current = setTimeout(check, checkAfter);
  };

  // The keyboard's height less the space that the panel leaves free anyway. With an upright height
  // of 800, a panel of 740 and a keyboard of 300, 240 is covered and becomes the bottom padding;
  // with no keyboard the result is -60 and paddingBottom wins.
  const covered = useSyncExternalStore(keyboard.subscribe, keyboard.height) - (upright.height() - height);
  const sizes = { width, height, '--inset': `${paddingTop}px`, paddingBottom: Math.max(paddingBottom, covered) } as CSSProperties;
  return (
    <section className={styles.panel} style={sizes} data-with-back={onBack && true}>
      <WebView
        ref={page}
        title={chatTitle}
        className={styles.page}
        source={{ uri: `${config.BaseUrlPelorin}Content/Mobile/chat/index.html` }}
        injectedScript={bridge}
        onMessage={() => {
          hasAnswered.current = true;
        }}
        onLoadEnd={checkSoon}
      />
      <div className={styles.cover} data-ready={isReady || undefined} />
      <header className={styles.header}>
        {onBack && (
          <ScaleButton aria-label={UIStrings.Back[language]} onPress={onBack}>
            <ArrowLeft />
          </ScaleButton>
        )}
        <h1>{chatTitle}</h1>
      </header>
    </section>
  );
}
