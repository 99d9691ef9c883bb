import type { CSSProperties } from 'react';
import { ScaleButton } from '@/widgets';
import { ToolBtnImages } from './images';
import { labelOf } from './labels';
import styles from './PenToolControl.module.css';
import { TintedPicture } from './TintedPicture';
import { PenToolButtons, type SubTool, supportedColor, type ToolButton } from './tools';

/** The active button and its chosen sub-tool, 0 for none. `turnOffButton`: the contents menu holds the bar. */
export interface ActiveButton {
  activeId: number;
  subactiveId: number;
  turnOffButton: boolean;
}

interface ToolButtonsProps {
  buttons: readonly ToolButton[];
  isLeft: boolean;
  isPortrait: boolean;
  active: ActiveButton;
  /** Of the pen: the chosen sub-tool wears it. */
  color: string;
  opacityNext?: number;
  opacityPrev?: number;
  onPress(button: number, subTool: number): void;
  onPressSubTool(group: number, subTool: number): void;
}

/** One of the bar's two lists. An open group shows its sub-tools in its place. */
export function ToolButtons(props: ToolButtonsProps) {
  const { active, isLeft } = props;
  const buttons = props.buttons.filter(({ isOff }) => !isOff);
  const openTools = buttons.find(({ id }) => id === active.activeId)?.childfuncs?.length ?? 1;
  return (
    <div
      className={isLeft ? styles.left : styles.right}
      style={{ '--count': buttons.length - 1 + openTools, '--spaces': Math.max(1, buttons.length - 1) } as CSSProperties}
    >
      {buttons.map((button) => {
        if (!button.childfuncs || button.id !== active.activeId) return <MainButton key={button.id} button={button} {...props} />;
        return (
          <div key={button.id} className={styles.group}>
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
  const { id, imgSrc, imgSrc1, isRotate, childfuncs } = button;
  const picture = isPortrait && imgSrc1 ? imgSrc1 : imgSrc;
  const isNext = id === PenToolButtons.idNext;
  return (
    <ScaleButton
      aria-label={labelOf(isNext ? 'nextslide' : picture)}
      className={`${styles.button} ${(id === active.activeId) === isLeft ? styles.plain : styles.strong}`}
      style={{ opacity: isNext ? opacityNext : id === PenToolButtons.idPrev ? opacityPrev : undefined }}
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
  const { id, imgSrc, imageRate } = tool;
  const isActive = id === active.subactiveId;
  const chosenColor = id === PenToolButtons.idClear ? '#000' : color;
  return (
    <ScaleButton
      aria-label={labelOf(imgSrc)}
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
