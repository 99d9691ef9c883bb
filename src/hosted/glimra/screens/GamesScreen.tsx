/*
 * Shows the games of the local catalogue as tiles with picture and name, and opens the chosen one
 * in LoadGameScreen. It shares that screen with the books; the table 'Game' in the route tells
 * which list the id belongs to, since ids are unique only within one table.
 */
import type { CSSProperties } from 'react';
import { LoadingImage, sizeStyle } from '@/hosted/kit';
import { baseQuery } from '../data/baseQuery';
import { glimra, t } from '../glimra';
import { images } from '../images';
import { scale } from '../sizes';
import { useCatalogue } from '../useCatalogue';
import { Background } from '../widgets/Background';
import { Corner } from '../widgets/Corner';
import { HomeButton } from '../widgets/HomeButton';
import { Loading } from '../widgets/Loading';
import { Title } from '../widgets/Title';
import styles from './GamesScreen.module.css';

/**
 * Measures on the design's canvas; sizeStyle runs each through scale before the stylesheet gets
 * it, next to the frame's picture.
 */
const sizes = {
  width: 1015.74,
  height: 682.26,
  top: 180.57,
  left: 116,
  right: 108.4,
  bottom: 40.3,
  gap: 20,
  tile: 150,
  text: 30,
};

export function GamesScreen() {
  // No rows yet and no games at all both give an empty list; only isAwaited tells them apart.
  const { found: games = [], isAwaited } = useCatalogue(baseQuery.getAllGame);
  return (
    <>
      <Background />
      <Title>{t('game')}</Title>
      <div
        className={styles.frame}
        style={{ '--picture': `url("${images.img_bg_game_2}")`, ...sizeStyle(scale, sizes) } as CSSProperties}
      >
        <ul className={styles.list}>
          {games.map(({ Id, Name, UrlImage }) => (
            <li key={Id}>
              <button
                type="button"
                className={styles.game}
                onClick={() => glimra.OrvoRootNavigation.navigate('LoadGameScreen', { id: Id, table: 'Game', name: Name })}
              >
                <LoadingImage address={UrlImage} resizeMode="contain" color="#004278" className={styles.tile} />
                {Name}
              </button>
            </li>
          ))}
        </ul>
      </div>
      <Corner>
        <HomeButton />
      </Corner>
      {isAwaited && <Loading />}
    </>
  );
}
