import {
  type CSSProperties,
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { frameAddress, parseAddress } from '../../content/addresses';
import type { FrameName, PageCommand, PageMessage } from '../../content/messages';
import { pressBack } from './backButton';
import { callContent, getContentOrigin, isContentHeldUp, openContent } from './contentBridge';
import { textScale } from './device';
import { say } from './language';
import { logger } from './logger';
import { restartApp } from './start';
import css from './WebView.module.css';

export interface WebViewRef {
  reload(): void;
  /** Runs a script in the page that is shown now. */
  inject(script: string): void;
}

export interface WebViewProps {
  /** A page of the local server or of any other one, or the text of a page. */
  source: { uri: string } | { html: string };
  /**
   * Runs in every page before the page's own scripts. What it declares are functions of the page; `postToApp(text)`
   * reaches `onMessage`. Every page has `sendScore(text)` already, which does the same.
   */
  injectedScript?: string;
  onMessage?(text: string): void;
  /** The real address of the page, at its start and with every change. */
  onAddress?(address: string): void;
  onLoadStart?(): void;
  onLoadEnd?(): void;
  onError?(): void;
  /** Shown until the page is there, in place of a plain wheel. Touches go through it. */
  waiting?: ReactNode;
  /** For those who listen. */
  title?: string;
  className?: string;
  style?: CSSProperties;
  ref?: Ref<WebViewRef>;
}

interface Shown {
  key: number;
  address: string;
  hasStarted: boolean;
}

/** So long a server may be silent until somebody is told. */
const patience = 30_000;

/** The text of a page has letters for a phone. On a tablet it is drawn as on a smaller screen, and larger. */
const enlarged: CSSProperties | undefined =
  textScale === 1
    ? undefined
    : { width: `${100 / textScale}%`, height: `${100 / textScale}%`, transform: `scale(${textScale})`, transformOrigin: '0 0' };

const normal = (address: string) => parseAddress(address)?.href ?? address;

/** Shows pages that the app does not trust: on the content origin, away from the app's storage. */
export function WebView(props: WebViewProps) {
  const { source, injectedScript = '', waiting, title = 'page', className, style, ref } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const handlers = useRef(props);
  handlers.current = props;
  /** Real address of the page that is shown. */
  const current = useRef('');
  const [shown, setShown] = useState<Shown | null>(null);
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  /** Opens the source once more, after the content origin could not be reached. */
  const openAgain = useRef(() => {});
  /** Counts the pages, so that a late word about one does not end the wait for the next. */
  const load = useRef({ page: 0, isOver: true });

  const begin = useCallback(() => {
    load.current = { page: load.current.page + 1, isOver: false };
    setLoading(true);
    setFailed(false);
    handlers.current.onLoadStart?.();
  }, []);

  const end = useCallback((page = load.current.page) => {
    if (load.current.isOver || page !== load.current.page) return;
    load.current.isOver = true;
    setLoading(false);
    handlers.current.onLoadEnd?.();
  }, []);

  /** Every page that the app opens gets a frame of its own: the old one falls silent, and the history stays clean. */
  const show = useCallback(
    (address: string) => {
      begin();
      setShown({ key: load.current.page, address, hasStarted: false });
    },
    [begin],
  );

  const fail = useCallback((error: unknown) => {
    logger.error('A page can not be shown:', error);
    setLoading(false);
    setFailed(true);
    handlers.current.onError?.();
  }, []);

  useEffect(
    () => () => {
      // Nothing that was asked for is shown any more.
      load.current = { page: 0, isOver: true };
    },
    [],
  );

  const key = shown?.key;
  useEffect(() => {
    if (key === undefined) return;
    const timer = setTimeout(() => {
      // Until something of the page has come, the frame holds an empty one that the app may look into.
      if (frame.current?.contentDocument) fail(new Error('Its server does not answer.'));
    }, patience);
    return () => clearTimeout(timer);
  }, [key, fail]);

  const html = 'html' in source ? source.html : null;
  const uri = 'uri' in source ? source.uri : null;

  useEffect(() => {
    if (html === null) return;
    let isWanted = true;
    const id = crypto.randomUUID();
    let kept = Promise.resolve();
    const open = () => {
      kept = callContent('keepPage', [id, html]);
      kept.then(
        () => isWanted && show(`${getContentOrigin()}/page/${id}`),
        (error) => isWanted && fail(error),
      );
    };
    openAgain.current = open;
    open();
    return () => {
      isWanted = false;
      current.current = '';
      kept.then(() => callContent('dropPage', [id])).catch(() => {});
    };
  }, [html, show, fail]);

  useEffect(() => {
    // An app that follows the page hands its address back: that is no wish to load it again.
    if (uri === null || normal(uri) === current.current) return;
    const address = frameAddress(uri, getContentOrigin());
    let isWanted = true;
    current.current = normal(uri);
    const open = () => {
      if (!address) return fail(new Error(`${uri} is no web address.`));
      openContent().then(
        () => isWanted && show(address),
        (error) => isWanted && fail(error),
      );
    };
    openAgain.current = open;
    open();
    return () => {
      isWanted = false;
    };
  }, [uri, show, fail]);

  useEffect(() => {
    const listen = (event: MessageEvent<PageMessage>) => {
      if (event.source !== frame.current?.contentWindow || event.origin !== getContentOrigin()) return;
      // Pages from outside post what they like, also nothing.
      if (!event.data) return;
      const { onMessage, onAddress, onError } = handlers.current;
      const message = event.data;
      if (message.kind === 'message') onMessage?.(message.text);
      else if (message.kind === 'back') pressBack();
      else if (message.kind === 'failed') onError?.();
      else if (message.kind === 'leaving') begin();
      else if (message.kind === 'loaded') end();
      else if (message.kind === 'address' && typeof message.address === 'string') {
        current.current = message.address;
        // A slow page may have been given up before.
        setFailed(false);
        setShown((before) => (before && !before.hasStarted ? { ...before, hasStarted: true } : before));
        onAddress?.(message.address);
      }
    };
    addEventListener('message', listen);
    return () => removeEventListener('message', listen);
  }, [begin, end]);

  const reload = () => {
    if (hasFailed) {
      setFailed(false);
      setLoading(true);
      openAgain.current();
    } else if (shown) {
      const address = (html === null && frameAddress(current.current, getContentOrigin())) || shown.address;
      // One in an endless loop has to be gone before another can begin.
      setShown(null);
      setLoading(true);
      const asked = load.current;
      openContent().then(() => load.current === asked && show(address), fail);
    }
  };
  useImperativeHandle(ref, () => ({
    reload,
    inject: (script) => {
      const command: PageCommand = { run: script };
      frame.current?.contentWindow?.postMessage(command, getContentOrigin());
    },
  }));

  const trouble = isContentHeldUp()
    ? {
        text: say(
          'Another page doesn’t stop, so this one can’t begin. Please start Pelorin again!',
          'Một trang khác chạy mãi không dừng nên trang này không mở được. Vui lòng khởi động lại Pelorin!',
        ),
        button: say('Start again', 'Khởi động lại'),
        onPress: restartApp,
      }
    : {
        text: say('This page could not be loaded. Please try again!', 'Không tải được trang này. Vui lòng thử lại!'),
        button: say('Try again', 'Thử lại'),
        onPress: reload,
      };
  const name: FrameName = { webView: true, script: injectedScript };
  return (
    <div className={`${css.view} ${className ?? ''}`} style={style}>
      {shown && (
        <iframe
          key={shown.key}
          ref={frame}
          className={`${css.frame} ${shown.hasStarted ? css.started : ''}`}
          style={'html' in source ? enlarged : undefined}
          title={title}
          name={JSON.stringify(name)}
          src={shown.address}
          allow="autoplay; fullscreen; encrypted-media"
          sandbox="allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-pointer-lock"
          // The page itself tells when it is loaded, after its other messages. This is for pages that can't tell.
          onLoad={() => setTimeout(end, 500, load.current.page)}
        />
      )}
      {isLoading && <div className={css.waiting}>{waiting ?? <div className={css.loading} />}</div>}
      {hasFailed && (
        <div className={css.failed} lang={document.documentElement.lang}>
          <p>{trouble.text}</p>
          <button type="button" onClick={trouble.onPress}>
            {trouble.button}
          </button>
        </div>
      )}
    </div>
  );
}
