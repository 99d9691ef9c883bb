/*
 * Collects small controls and placeholders of the kit on one page, so that each can be pressed or
 * looked at. The presses that report something write a word into the same output. Two buttons play
 * sounds without a callback, and one opens a web page from a string of HTML.
 */
import { useState } from 'react';
import {
  AppText,
  CurvedTabBar,
  EmptyImage,
  HitSlopPressable,
  LoadingIndicator,
  PlaceholderImage,
  PopupGradientButton,
  SearchButton,
  SkeletonList,
  SoundManager,
  TouchableScale,
} from '@/hosted/kit';
import type { GalleryApp } from '../apps';

export const title = 'Widgets';

const { correct, inCorrect } = SoundManager.SoundTypes.eLearning;
/**
 * Has a header and a body text, so that one can see what showOnlyBody leaves of it.
 */
const page = '<header>Header of the page</header><p>We <b>were watching</b> the birds.</p>';

/**
 * Keeps the note in its own state, so the text survives a change of tabs only while the tab bar
 * keeps this component mounted.
 */
function Words() {
  const [note, write] = useState('');
  return (
    <input
      aria-label="Note"
      placeholder="Stays while you look at the other tab"
      value={note}
      onChange={({ target }) => write(target.value)}
    />
  );
}

export function Part({ app: { OrvoRootNavigation } }: { app: GalleryApp }) {
  // The children of HitSlopPressable get a pressed of their own, which is a boolean and hides this
  // string inside that function.
  const [pressed, press] = useState('nothing');
  // The first two controls stand 12 pixels apart, the left one without a margin for presses and
  // the right one with its default. A press in the gap therefore shows whose margin it falls into.
  // The tabs take their container in both forms, as a component for Words and as a finished
  // element for Grammar.
  return (
    <>
      <button
        type="button"
        onClick={() => OrvoRootNavigation.push('WebView', { content: page, title: 'Past continuous', showOnlyBody: true })}
      >
        Web page
      </button>
      <button type="button" onClick={() => SoundManager.play(null, correct)}>
        Right answer
      </button>
      <button type="button" onClick={() => SoundManager.play(null, inCorrect)}>
        Wrong answer
      </button>
      <section style={{ display: 'flex', gap: 12, alignItems: 'center' }}>
        <TouchableScale hitSlop={0} onPress={() => press('neighbour')}>
          Neighbour
        </TouchableScale>
        <TouchableScale onPress={() => press('wide')}>Wide margin</TouchableScale>
        <HitSlopPressable hitSlop={10} onPress={() => press('slop')}>
          {({ pressed }) => (pressed ? 'Held' : 'Hold me')}
        </HitSlopPressable>
        <SearchButton />
      </section>
      <output>Pressed: {pressed}</output>
      <PopupGradientButton title="Claim" onTapped={() => press('claim')} />
      <PopupGradientButton title="Not yet" disabled />
      <AppText style={[{ fontWeight: 'bold' }, { color: '#0e58ff' }]}>A bold text</AppText>
      <section style={{ display: 'flex', height: 130 }}>
        <CurvedTabBar
          tabs={[
            { title: 'Words', container: Words },
            { title: 'Grammar', container: <p>Past continuous</p> },
          ]}
        />
      </section>
      <section style={{ display: 'flex', justifyContent: 'space-around', alignItems: 'center' }}>
        <PlaceholderImage />
        <LoadingIndicator />
      </section>
      <section>
        <SkeletonList />
      </section>
      <section>
        <EmptyImage />
      </section>
    </>
  );
}
