import { useRoute } from '@react-navigation/core';
import { type CSSProperties, useEffect, useEffectEvent, useState } from 'react';
import { stage, WebView } from '@/platform';
import { BackArrow } from '@/widgets';
import { useAudio } from '../AudioProvider';
import { pageFunctions, readWord } from '../bridge';
import { constant } from '../constant';
import { baseQuery } from '../data/baseQuery';
import { glimra } from '../glimra';
import { sendScore } from '../scores';
import { useCatalogue } from '../useCatalogue';
import { Loading } from '../widgets/Loading';
import { Title } from '../widgets/Title';
import styles from './LoadGameScreen.module.css';

interface PageParams {
  id: number;
  table: 'Game' | 'Dictionary';
  name: string;
}

/** A page that is drawn for one width gets it, and is shown as large as the screen. */
function fitTo(width: number): CSSProperties | undefined {
  if (!(width >= 100 && width <= 5000)) return undefined;
  const scale = stage.long / width;
  return { width, height: stage.short / scale, transform: `scale(${scale})` };
}

const screens = { BackToHome: 'HomeScreen', BackToGame: 'GamesScreen', BackToDictionary: 'DictionaryScreen' } as const;

/** A book or a game of the content server. Opened again from a list above it, it shows what was chosen there. */
export function LoadGameScreen() {
  const { id, table, name } = useRoute().params as PageParams;
  const key = `${table} ${id}`;
  const { found: path, isAwaited } = useCatalogue(() => baseQuery.getUrl(table, id), key);
  const [loaded, setLoaded] = useState('');
  const [width, setWidth] = useState(0);
  const [hasFailed, setFailed] = useState(false);

  const music = useAudio();
  const silence = useEffectEvent(() => {
    const { playing, play, stop } = music;
    stop();
    return () => {
      if (playing) play();
    };
  });
  useEffect(() => silence(), []);

  const listen = (text: string) => {
    const word = readWord(text);
    if (word?.action === 'SendScore') void sendScore(id, word.idlevel, word.score);
    else if (word?.action === 'width') setWidth(word.width);
    else if (word) glimra.OrvoRootNavigation.navigate(screens[word.action]);
  };
  const show = () => setLoaded(key);

  return (
    <div className={styles.screen}>
      <Title>{name}</Title>
      {path && (
        <WebView
          key={key}
          title={name}
          // The server takes the doubled slash.
          source={{ uri: `${constant.URL_Glimra}/${path}` }}
          injectedScript={pageFunctions}
          className={styles.page}
          style={fitTo(width)}
          waiting={<span />}
          onMessage={listen}
          onLoadStart={() => setFailed(false)}
          onLoadEnd={show}
          onError={() => {
            show();
            setFailed(true);
          }}
        />
      )}
      {/* The way back is a button of the page itself. */}
      {hasFailed && <BackArrow />}
      {(isAwaited || (path && loaded !== key)) && <Loading />}
    </div>
  );
}
