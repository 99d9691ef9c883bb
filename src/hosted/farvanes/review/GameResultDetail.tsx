import { useState } from 'react';
import { ListEntry } from '@/widgets';
import { I18n } from '../farvanes';
import { useCourse, useParams } from '../navigation';
import { GAME_LIST } from '../server/records';
import { GradientButton } from '../widgets/GradientButton';
import { HeaderBar } from '../widgets/HeaderBar';
import { drawAnswer } from './answers';
import styles from './GameResultDetail.module.css';

const withBothViews: number[] = [GAME_LIST.LOOK_AND_MATCH, GAME_LIST.UNSCRAMBLE];

/** What was answered, question by question. Where it can differ, what would have been right can be seen too. */
export function GameResultDetail() {
  const { answers, answersText, gameId, gameData } = useParams('Game Result Detail');
  const { goBack } = useCourse();
  const t = I18n.useTexts();
  const [isCorrectShown, setCorrectShown] = useState(false);
  // One entry holds all words of this game.
  const results = gameId === GAME_LIST.LISTEN_AND_SAY ? (answers[0] as boolean[]) : answers;
  return (
    <div className={styles.screen}>
      <HeaderBar className={styles.header} hideRight title={t('Results')} onBack={goBack} />
      <div className={styles.body}>
        <ol className={styles.list} data-columns={gameId === GAME_LIST.LISTEN_AND_SAY ? 2 : 1}>
          {gameData.map(({ answers: asked = [] }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: questions have no other name, and stay in their order
            <li key={index}>
              <ListEntry
                item={asked}
                draw={() =>
                  drawAnswer(gameId, { index, asked, result: results[index], given: answersText?.[index], isCorrectShown })
                }
              />
            </li>
          ))}
        </ol>
        {withBothViews.includes(gameId) && (
          <GradientButton
            className={styles.toggle}
            colors={['#A5E4F2', '#4FBEDB']}
            onPress={() => setCorrectShown(!isCorrectShown)}
          >
            {t(isCorrectShown ? 'Your_Results' : 'Correct_Answers')}
          </GradientButton>
        )}
      </div>
    </div>
  );
}
