import type { CSSProperties } from 'react';
import { useLanguage } from '@/core';
import { ScaleButton, TintedPicture } from '@/widgets';
import { ToolBtnImages } from './images';
import styles from './PenToolControl.module.css';
import { PenToolButtons, type SubTool, supportedColor, type ToolButton } from './tools';

/** The active button and its chosen sub-tool, 0 for none. `turnOffButton`: the contents menu holds the bar. */
export interface ActiveButton {
  activeId: number;
  subactiveId: number;
  turnOffButton: boolean;
}

/** Whether a list has room for an open group's four tools in a row, beside its other buttons. */
export const fitsUnfolded = (buttons: number, size: number, room: number): boolean =>
  (buttons + 3) * size + (buttons - 1) * 4 + size / 2 + 6 <= room;

interface ToolButtonsProps {
  buttons: readonly ToolButton[];
  isLeft: boolean;
  isPortrait: boolean;
  /** On a small phone the tools of an open group stand two by two, so that the last button is in sight. */
  isFolded: boolean;
  active: ActiveButton;
  /** Of the pen: the chosen sub-tool wears it. */
  color: string;
  opacityNext?: number;
  opacityPrev?: number;
  onPress(button: number, subTool: number): void;
  onPressSubTool(group: number, subTool: number): void;
}

/** The button that has opened a group is gone: its chosen tool has the focus then. */
const focusChosen = (group: HTMLElement | null): void =>
  group?.querySelector<HTMLElement>('[aria-pressed="true"]')?.focus({ preventScroll: true });

/** One of the bar's two lists. An open group shows its sub-tools in its place. */
export function ToolButtons(props: ToolButtonsProps) {
  const { active, isLeft } = props;
  const buttons = props.buttons.filter(({ isOff }) => !isOff);
  const openTools = buttons.find(({ id }) => id === active.activeId)?.childfuncs?.length;
  const places = openTools ? openTools / (props.isFolded ? 2 : 1) : 1;
  return (
    <div
      className={isLeft ? styles.left : styles.right}
      style={{ '--count': buttons.length - 1 + places, '--spaces': Math.max(1, buttons.length - 1) } as CSSProperties}
    >
      {buttons.map((button) => {
        if (!button.childfuncs || button.id !== active.activeId) return <MainButton key={button.id} button={button} {...props} />;
        return (
          <div key={button.id} ref={focusChosen} className={styles.group}>
            {button.childfuncs.map((tool) => (
              <SubToolButton key={tool.id} group={button.id} tool={tool} {...props} />
            ))}
          </div>
        );
      })}
    </div>
  );
}

function MainButton({
  button,
  isLeft,
  isPortrait,
  active,
  opacityNext,
  opacityPrev,
  onPress,
}: ToolButtonsProps & { button: ToolButton }) {
  const language = useLanguage();
  const { id, isRotate, childfuncs } = button;
  const label = (isPortrait && button.label1) || button.label;
  const picture = (isPortrait && button.imgSrc1) || button.imgSrc;
  const opacity = { [PenToolButtons.idNext]: opacityNext, [PenToolButtons.idPrev]: opacityPrev }[id];
  return (
    <ScaleButton
      aria-label={label[language]}
      className={`${styles.button} ${(id === active.activeId) === isLeft ? styles.plain : styles.strong}`}
      style={{ opacity }}
      onPress={() => {
        if (isLeft || !active.turnOffButton) onPress(id, childfuncs?.[0]?.id ?? 1);
      }}
    >
      <TintedPicture
        src={ToolBtnImages[picture].src}
        color={active.activeId === 0 ? '#fff' : '#b3b3b3'}
        className={isRotate ? styles.turned : undefined}
      />
    </ScaleButton>
  );
}

function SubToolButton({ group, tool, active, color, onPressSubTool }: ToolButtonsProps & { group: number; tool: SubTool }) {
  const language = useLanguage();
  const { id, label, imgSrc, imageRate } = tool;
  const isActive = id === active.subactiveId;
  const chosenColor = id === PenToolButtons.idClear ? '#000' : color;
  return (
    <ScaleButton
      aria-label={label[language]}
      aria-pressed={isActive}
      className={styles.subTool}
      style={{ '--picture': imageRate } as CSSProperties}
      onPress={() => onPressSubTool(group, id)}
    >
      <TintedPicture src={ToolBtnImages[imgSrc].src} color={isActive ? chosenColor : '#fff'} />
    </ScaleButton>
  );
}

interface ColorStripProps {
  colorId: number;
  onChoose(colorId: number, colorCode: string): void;
}

export function ColorStrip({ colorId, onChoose }: ColorStripProps) {
  return (
    <div className={styles.colors}>
      {supportedColor.map(({ id, color }) => (
        <button
          key={id}
          type="button"
          aria-label={color}
          aria-pressed={id === colorId}
          className={styles.swatch}
          style={{ backgroundColor: color }}
          onClick={() => onChoose(id, color)}
        >
          {id === colorId && <TintedPicture src={ToolBtnImages.tick.src} color={color === '#FFFFFF' ? '#000' : '#fff'} />}
        </button>
      ))}
    </div>
  );
}
