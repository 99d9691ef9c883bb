/*
 * Composes the picture of an activity from layers in a 100 by 100 square: a coloured ground with a
 * white pattern, the main drawing, and a small badge in the corner. The file name of the activity
 * is only a key into a table of drawings; no image of that name is loaded. Several names can share
 * one drawing.
 */
import type { ReactNode } from 'react';
import { ColorIcon, type ColorIconName, Mascot, type MascotPose } from '@/img';

type Ground = 'plain' | 'dots' | 'stars' | 'rays';

interface Drawing {
  /** A thing, or Pelo at it. */
  main: ColorIconName | { pose: MascotPose };
  /** A smaller thing beside it. */
  badge?: ColorIconName;
  /**
   * Counts as 'plain' if left out, and shows only together with a colour.
   */
  ground?: Ground;
  /**
   * Without it there is no ground and no rounded corner, and a main icon is drawn larger.
   */
  color?: string;
}

const sky = '#8ADEFF';
const sun = '#FFD575';

/**
 * These drawings are shared by several names in the table, so a change here shows in all of them.
 */
const puzzle: Drawing = { main: 'puzzle', badge: 'trophy', ground: 'rays', color: sky };
const blocks: Drawing = { main: 'alphabet', badge: 'pencil', ground: 'rays', color: sky };
const play: Drawing = { main: 'game', badge: 'rating', ground: 'rays', color: sky };
const song: Drawing = { main: 'microphone', badge: 'audio', color: sky };
const grammar: Drawing = { main: 'homework', ground: 'rays', color: sky };

/**
 * Makes one table entry per colour: "blue red" with 'Activity1-*-orange.png' gives
 * Activity1-blue-orange.png and Activity1-red-orange.png. Only the first star is replaced, and the
 * lookup minds upper and lower case.
 */
const inColors = (colors: string, ending: string, drawing: Drawing) =>
  Object.fromEntries(colors.split(' ').map((color) => [ending.replace('*', color), drawing]));

/** The picture of an activity by its `ImageName`. */
const ActivityImgUrl: Record<string, Drawing> = {
  'listenandspell.png': { main: 'alphabet', badge: 'audio', color: sky },
  'listenandfind.png': { main: 'audio', badge: 'rating', ground: 'dots', color: sky },
  'lookandfind.png': { main: { pose: 'search' }, ground: 'stars', color: sky },
  'tag.png': song,
  'song.png': song,
  'grammar.png': grammar,
  'review.png': grammar,
  'activity1.png': puzzle,
  ...inColors('blue red purple green orange', 'Activity1-*-orange.png', puzzle),
  'activity2.png': blocks,
  ...inColors('blue red purple green orange', 'Activity2-*-green.png', blocks),
  'activity3.png': play,
  ...inColors('blue red purple green orange', 'Activity3-*-blue.png', play),
  ...inColors('blue green purple orange', 'Activity-game-*.png', play),
  'practice.png': { main: 'pencil', color: sun },
  'routinesongs.png': { main: 'clock', badge: 'microphone', color: sun },
  'unitsong.png': { main: 'cd', badge: 'microphone', color: sun },
  'traditionalsongs.png': { main: { pose: 'cheer' }, badge: 'microphone', color: sun },
  'animatedstory.png': { main: { pose: 'read' }, color: sun },
  'phonic.png': { main: 'alphabet' },
  'video.png': { main: 'video' },
  'game.png': { main: 'game' },
};

/**
 * The shapes take their white fill from the group around them, and their opacity lets the ground
 * colour through. Each dot is a stroke 0.1 long whose round caps make it a circle 9 wide. The rays
 * reach past the square so that their outer ends stay out of sight.
 */
const grounds: Record<Ground, ReactNode> = {
  plain: <path d="M0 78q30-16 58-6t42-8v36H0z" opacity=".35" />,
  dots: (
    <path
      d="M14 16h.1M84 12h.1M90 52h.1M10 60h.1M50 8h.1M26 90h.1M78 90h.1"
      stroke="#fff"
      strokeWidth="9"
      strokeLinecap="round"
      opacity=".55"
    />
  ),
  stars: (
    <path
      d="M16 10l3 6 6 1-4.500 4.500 1 6.500-5.500-3-5.500 3 1-6.500L7 17l6-1zM86 66l3 6 6 1-4.500 4.500 1 6.500-5.500-3-5.500 3 1-6.500L77 73l6-1zM84 10l2 4 4 .700-3 3 .700 4.300-3.700-2-3.700 2 .700-4.300-3-3 4-.700z"
      opacity=".7"
    />
  ),
  rays: (
    <path
      d="M50 50L-10 20V-10H10zM50 50L40-10h30zM50 50l60-40v34zM50 50l60 24v36H90zM50 50l8 60H26zM50 50l-60 40V56z"
      opacity=".28"
    />
  ),
};

/** Square; draws nothing for a name that it doesn't know. */
export function ActivityPicture({ name }: { name: string | null }) {
  // A null name finds no entry and ends like an unknown one, in an empty square that still keeps
  // its place.
  const drawing = ActivityImgUrl[name ?? ''];
  if (!drawing) return <svg viewBox="0 0 100 100" aria-hidden="true" />;
  const { main, badge, ground = 'plain', color } = drawing;
  // Both boxes are centred: 19 + 62 + 19 and 6 + 88 + 6 make 100. The smaller one leaves a rim of
  // the ground visible. A mascot doesn't use them and has a fixed size.
  const box = color ? { x: 19, y: 19, width: 62, height: 62 } : { x: 6, y: 6, width: 88, height: 88 };
  // The badge's icon spans 66 to 90, so its middle is at 78, the centre of the white circle behind
  // it.
  return (
    <svg viewBox="0 0 100 100" aria-hidden="true" style={{ borderRadius: color && '22%' }}>
      {color && <path d="M0 0h100v100H0z" fill={color} />}
      {color && <g fill="#fff">{grounds[ground]}</g>}
      {typeof main === 'string' ? (
        <ColorIcon name={main} {...box} />
      ) : (
        <Mascot pose={main.pose} x="9" y="8" width="84" height="84" />
      )}
      {badge && (
        <>
          <circle cx="78" cy="78" r="18" fill="#fff" />
          <ColorIcon name={badge} x="66" y="66" width="24" height="24" />
        </>
      )}
    </svg>
  );
}
