/*
 * The vocabulary course: units of words, each with four reviews. A review is one game, played question by question.
 *
 * A game has its number in `GAME_LIST` (`server/records.ts`), its component and its row in `games/table.ts`, and in
 * `review/answers.tsx` how its answers are listed afterwards. A screen's parameters stand in `navigation.ts`.
 */
import '@fontsource/krub/400.css';
import '@fontsource/krub/400-italic.css';
import '@fontsource/krub/500.css';
import '@fontsource/krub/600.css';
import '@fontsource/krub/700.css';
import { type ComponentType, type CSSProperties, useEffect, useState } from 'react';
import type { ScreenProps } from '@/core';
import { HostedApp } from '@/hosted/kit';
import { logger } from '@/platform';
import { showRating } from '@/viewers/scores';
import { CommingSoon } from '@/widgets';
import styles from './FarvanesScreen.module.css';
import { farvanes, I18n, readSettings, storedLanguage } from './farvanes';
import { Home } from './home/Home';
import type { CourseRoutes } from './navigation';
import { OfflineScreen } from './offline/OfflineScreen';
import { OfflineContext, useOffline } from './offline/useOffline';
import { GameResult } from './review/GameResult';
import { GameResultDetail } from './review/GameResultDetail';
import { ReviewGame } from './review/ReviewGame';
import { getDataTranfer } from './server/user';
import { About } from './settings/About';
import { Profile } from './settings/Profile';
import { SettingsScreen } from './settings/SettingsScreen';
import { isTablet, normalize } from './sizes';
import { UnitDetail } from './unit/UnitDetail';
import { UnitMenu } from './unit/UnitMenu';
import { WordListScreen } from './words/WordListScreen';

const routes = {
  Home,
  Settings: SettingsScreen,
  Profile,
  'Word List': WordListScreen,
  'Unit Detail': UnitDetail,
  'Unit Menu': UnitMenu,
  'Review Game': ReviewGame,
  'Game Result': GameResult,
  'Game Result Detail': GameResultDetail,
  About,
} satisfies Record<keyof CourseRoutes, ComponentType>;

/** The vocabulary course. An installation that names no server for it doesn't have it. */
export function FarvanesScreen({ route }: ScreenProps<'FarvanesScreen'>) {
  const { API_URL, USER_ID, TOKEN } = readSettings();
  return API_URL && USER_ID && TOKEN ? <Course dataApp={route.params.dataApp} /> : <CommingSoon />;
}

function Course({ dataApp }: Pick<ScreenProps<'FarvanesScreen'>['route']['params'], 'dataApp'>) {
  useState(() => I18n.changeLanguage(storedLanguage()));
  const { isOffline, retry } = useOffline();
  useEffect(() => {
    const count = async () => {
      const appId = getDataTranfer()?.AppId;
      const isAtStart = () => farvanes.OrvoRootNavigation.getStackLength() <= 1;
      if (appId) await showRating(appId, dataApp, { refreshesAfter: true, isAtStart });
    };
    count().catch((error) => logger.error('The use of the vocabulary course could not be counted:', error));
  }, [dataApp]);

  return (
    <div
      className={styles.course}
      style={{ '--unit': `${normalize(1000) / 1000}px` } as CSSProperties}
      data-tablet={isTablet() || undefined}
    >
      <OfflineContext value={isOffline}>
        <HostedApp app={farvanes} routes={routes} />
      </OfflineContext>
      <OfflineScreen isShown={isOffline} onRetry={retry} />
    </div>
  );
}
