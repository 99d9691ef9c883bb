/*
 * Plays the stretch of film that belongs to a question and reports fullscreen and speed requests
 * to its parent through the setters it is given. It keeps no state itself; QuestionView holds both
 * flags and hides its control bar while either is set. In a review autoplay is off and inert keeps
 * focus and taps out.
 */
import { KeyboardHelper } from '@/hosted/kit';
import { filmSize, VideoCustom } from '../video';
import styles from './Clip.module.css';
import type { LessonQuestionProps } from './contract';
import { clipOf } from './judge';

/** The part of a film that a question is about. In a review it lies still, below a cover. */
export function Clip({
  data,
  isResultAnswerView,
  videoForwardRef,
  setIsFullScreen,
  setIsSpeedPopupShow,
}: Omit<LessonQuestionProps, 'answer' | 'setAnswer'>) {
  // A record without a clip gives 0 and -1, and so does a single time left undefined.
  const { startTime = 0, endTime = -1 } = clipOf(data) ?? {};
  return (
    <div className={styles.clip} style={{ height: filmSize.height }} inert={isResultAnswerView}>
      <VideoCustom
        ref={videoForwardRef}
        source={{ uri: data.videoInstruction ?? '' }}
        initStyle={{ ...filmSize, background: '#3a3a3a' }}
        autoPlay={!isResultAnswerView}
        timeLimit={{ start: startTime, end: endTime }}
        onEnterFullscreen={() => {
          KeyboardHelper.dismiss();
          setIsFullScreen(true);
        }}
        onExitFullscreen={() => setIsFullScreen(false)}
        onSpeedPressed={() => setIsSpeedPopupShow(true)}
      />
      {isResultAnswerView && <div className={styles.cover} />}
    </div>
  );
}
