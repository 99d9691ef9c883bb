/*
 * Draws twelve topic maps one below the other, each with its islands and the line that joins them.
 * The line and the islands read their positions from the same style function, so they stay
 * together when a layout changes. The number of the map also picks the locked islands, the medals
 * and the landmarks, which gives a spread of states without any player data.
 */
import { Island, TopicUtils } from '@/hosted/kit';
import { stage } from '@/platform';
import styles from './maps.module.css';

export const title = 'Topic maps';
export const only = 'Game';

const { Skills, getContainerIslandStyle, getIconLesson, getIconMedal, getTypeSkill, isLockedIsland, measureMap } = TopicUtils;
/**
 * Measured once when the module loads, so the maps keep this size for as long as the page lives.
 */
const map = measureMap(stage.short);
const skills = Object.values(Skills);

/** The way from island to island. */
function drawWay(kind: number): string {
  const middles = skills.map((_, index) => {
    // A style may place an island from the right or the bottom, but a path needs coordinates from
    // the left and the top. On a map 300 wide, an island of 80 with right 20 starts at 300 - 20 -
    // 80 = 200.
    const { top, bottom = 0, left, right = 0 } = getContainerIslandStyle(kind, index) ?? {};
    const x = left ?? map.width - right - map.island;
    const y = top ?? map.height - bottom - map.island;
    // The line meets an island at its middle across and at 65% of its size down: left 200, top 100
    // and size 80 give the point 240 152.
    return `${x + map.island / 2} ${y + map.island * 0.65}`;
  });
  // One move and then straight lines, such as M240 152L60 300, in the order of the skills.
  return `M${middles.join('L')}`;
}

/** Each map has some islands locked, and other medals. */
const TopicMap = ({ kind }: { kind: number }) => (
  <section className={styles.map} style={{ width: map.width, height: map.height }} aria-label={`Map ${kind}`}>
    <svg viewBox={`0 0 ${map.width} ${map.height}`} aria-hidden="true">
      <path d={drawWay(kind)} />
    </svg>
    {skills.map((skill, index) => {
      // The remainder runs from 0 to 4, so maps 5 and 10 are asked with 0.
      const isLocked = isLockedIsland(index, kind % 5);
      const Medal = getIconMedal((kind + index) % 4, !isLocked, kind % 2 === 0);
      const Skill = getIconLesson(skill, !isLocked, true);
      return (
        <div key={skill} className={styles.island} style={{ width: map.island, ...getContainerIslandStyle(kind, index) }}>
          <Island landmark={kind + index} />
          {Medal && <Medal className={styles.medal} />}
          {Skill && <Skill className={styles.skill} aria-hidden={false} role="img" aria-label={getTypeSkill(skill).skillType} />}
        </div>
      );
    })}
  </section>
);

/**
 * Counts from 1 to 12, not from 0.
 */
const kinds = Array.from({ length: 12 }, (_, index) => index + 1);

export const Part = () => kinds.map((kind) => <TopicMap key={kind} kind={kind} />);
