// A tiny app around what fingers do with widgets, driven by widgets.spec.ts.
import { useEffect, useRef, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { Popup, Stage, showAlert } from '@/platform';
import { useDrag, ZoomPicture } from '@/widgets';
import { pressBack } from '../../src/platform/backButton';
import { StackScreens } from '../../src/widgets/StackScreens';
import '@/app/theme.css';

/**
 * Shared by the page and the sheet, so the alert can be tried over either. Being cancelable, it
 * can be closed with Back as well as with OK.
 */
const tell = () => showAlert('Saved', '', [{ text: 'OK' }], { cancelable: true });

/** A note that is written in a sheet, over a page that counts its presses. */
function Notes() {
  const [isOpen, setOpen] = useState(false);
  // The count is part of the button's name, so a test can read from "Pressed 0" that no stray tap
  // came through.
  const [presses, setPresses] = useState(0);
  return (
    <>
      <button
        type="button"
        style={{ position: 'absolute', top: 450, width: '100%', height: 300 }}
        onClick={() => setPresses(presses + 1)}
      >
        Pressed {presses}
      </button>
      <div style={{ position: 'absolute', bottom: 0 }}>
        <button type="button" onClick={() => setOpen(true)}>
          Write
        </button>
        <button type="button" onClick={tell}>
          Tell
        </button>
      </div>
      <Popup kind="sheet" isShown={isOpen} aria-label="Note" onClose={() => setOpen(false)}>
        <div style={{ height: 300, background: 'white' }}>
          <button type="button" onClick={tell}>
            Save
          </button>
          <textarea autoFocus aria-label="Text" style={{ position: 'absolute', bottom: 0 }} />
        </div>
      </Popup>
    </>
  );
}

function Piece({ name }: { name: string }) {
  const piece = useRef<HTMLLIElement>(null);
  // Writes straight to the element, so a move of the finger needs no render. Once the row is gone
  // the ref is empty and nothing happens.
  const move = (transform: string) => {
    if (piece.current) piece.current.style.transform = transform;
  };
  useDrag(piece, {
    hold: 200,
    // Looked up when asked for, as the list isn't in the document yet while its rows render for
    // the first time.
    bounds: () => document.getElementById('list'),
    onMove: ({ way }) => move(`translate(${way.x}px, ${way.y}px)`),
  });
  return (
    <li ref={piece} style={{ height: 100 }}>
      {name}
    </li>
  );
}

/** Tells in the page's title when it has been left. */
function Page({ name, onPress }: { name: string; onPress(): void }) {
  // The effect itself does nothing; its cleanup runs when the page is unmounted, which is the
  // moment the test wants to see.
  useEffect(
    () => () => {
      document.title += `${name} left `;
    },
    [name],
  );
  return (
    <button type="button" style={{ width: '100%', height: '100%' }} onClick={onPress}>
      {name}
    </button>
  );
}

function Pages() {
  const [isOpen, setOpen] = useState(false);
  const first = { key: 'first', content: <Page name="First" onPress={() => setOpen(true)} /> };
  const second = { key: 'second', content: <Page name="Second" onPress={() => setOpen(false)} /> };
  // Closing merely takes the second page out of this list, lowest first. The first one keeps its
  // key and so its state, and how the other slides away is left to StackScreens.
  return <StackScreens transition="slide" open={isOpen ? [first, second] : [first]} />;
}

/**
 * Tests tap at fixed heights: the list's 250 and the picture's 200 add up to 450, where the
 * counting button begins. Six rows of 100 in 250 leave 350 to scroll.
 */
const Widgets = () => (
  <>
    <ul id="list" style={{ height: 250, margin: 0, overflow: 'auto' }}>
      {['one', 'two', 'three', 'four', 'five', 'six'].map((name) => (
        <Piece key={name} name={name} />
      ))}
    </ul>
    <ZoomPicture className="picture">
      <div role="img" aria-label="Picture" style={{ height: 200, background: 'linear-gradient(45deg, gold, teal)' }} />
    </ZoomPicture>
    <Notes />
  </>
);

/**
 * The hash is read during rendering and not watched, so a change needs a reload.
 */
const App = () => <Stage>{location.hash === '#pages' ? <Pages /> : <Widgets />}</Stage>;

// What a module imports can't be reached from page.evaluate, but what hangs on window can.
Object.assign(window, { pressBack });
createRoot(document.getElementById('root') as HTMLElement).render(<App />);
