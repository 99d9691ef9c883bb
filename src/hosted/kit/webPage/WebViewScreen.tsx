/*
 * Shows one page, taken from the route's parameters, under a header and a progress bar. The start
 * of a load sets the bar to 0 and lets `creep` move it until the load ends; the first end, good or
 * bad, hides the bar. A failure puts a message in place of the web view, and Retry mounts a new
 * one, which loads the same source again.
 */
import { useEffect, useState } from 'react';
import { WebView } from '@/platform';
import { ScaleButton } from '@/widgets';
import { appStrings } from '../appStrings';
import type { Navigation } from '../navigation';
import { GradientHeader, SafeBottomView } from '../widgets';
import { creep } from './creep';
import { LoadProgressBar } from './LoadProgressBar';
import styles from './WebViewScreen.module.css';

export interface WebPage {
  /** Counts before `content`. */
  url?: string;
  /** A page as HTML. */
  content?: string;
  title?: string;
  subTitle?: string;
  /** Without the page's own header. */
  showOnlyBody?: boolean;
}

const hideHeader = `addEventListener('load', () => {
  const header = document.querySelector('header');
  if (header) header.style.display = 'none';
});`;

/**
 * An empty address counts as none. With neither address nor HTML the result is null, and no web
 * view is drawn.
 */
function sourceOf({ url, content }: WebPage) {
  if (url) return { uri: url };
  return content ? { html: content } : null;
}

/** One web page under a header, as the route "WebView" of an app. */
export function WebViewScreen({ navigation }: { navigation: Pick<Navigation, 'getParams' | 'pop'> }) {
  // Read once, at the first draw: the page stays the same however the parameters change later.
  const [page] = useState(() => navigation.getParams<WebPage>('WebView') ?? {});
  // Kept in state so that the web view gets the same object at each redraw, of which the moving
  // bar causes many.
  const [source] = useState(() => sourceOf(page));
  const [hasFailed, setFailed] = useState(false);
  const [progress, setProgress] = useState(0);
  const [isLoading, setLoading] = useState(false);
  const [hasLoaded, setLoaded] = useState(false);

  useEffect(() => {
    if (!isLoading) return;
    // Nine ticks, 4.5 seconds, bring the bar from 0 to 0.9, where `creep` holds it until `end`
    // sets 1.
    const timer = setInterval(() => setProgress(creep), 500);
    return () => clearInterval(timer);
  }, [isLoading]);

  const start = () => {
    setProgress(0);
    setLoading(true);
  };
  const end = () => {
    setProgress(1);
    setLoading(false);
    setLoaded(true);
  };

  return (
    <SafeBottomView className={styles.screen}>
      <GradientHeader title={page.title || 'Information'} subTitle={page.subTitle} onBack={() => navigation.pop()} />
      <LoadProgressBar progress={progress} isHidden={hasLoaded} />
      {hasFailed ? (
        <div className={styles.error}>
          <p>{appStrings.common_message_error_not_know}</p>
          <ScaleButton onPress={() => setFailed(false)}>Retry</ScaleButton>
        </div>
      ) : (
        source && (
          <WebView
            source={source}
            className={styles.page}
            injectedScript={page.showOnlyBody ? hideHeader : undefined}
            onLoadStart={start}
            onLoadEnd={end}
            onError={() => {
              // The failure takes the web view off the screen, so the load is ended here;
              // otherwise the timer would run on.
              end();
              setFailed(true);
            }}
          />
        )
      )}
    </SafeBottomView>
  );
}
