/*
 * Collects pieces of text in the order they are appended and turns them into one React element,
 * with a child element for each piece. A builder comes from one of the two static methods, the
 * append methods chain on it, and `build` reads what has gathered.
 */
import { type ComponentType, type CSSProperties, createElement, type ReactElement, type ReactNode } from 'react';

interface TextProps {
  style?: CSSProperties;
  children?: ReactNode;
}

type TextElement = 'span' | ComponentType<TextProps>;

interface Options {
  /** Holds for the whole text and for every run. */
  additionalStyle?: CSSProperties;
  /** Holds for the text around the runs only. */
  outerTextStyle?: CSSProperties;
}

/** One text made of runs, each with a style of its own if it needs one. */
export class StyledTextBuilder {
  private runs: { content: ReactNode; style?: CSSProperties }[] = [];

  private constructor(
    private Text: TextElement,
    private options: Options,
  ) {}

  static getInstance(additionalStyle?: CSSProperties, outerTextStyle?: CSSProperties): StyledTextBuilder {
    return new StyledTextBuilder('span', { additionalStyle, outerTextStyle });
  }

  static getInstanceWithComponent(component?: TextElement, options: Options = {}): StyledTextBuilder {
    return new StyledTextBuilder(component ?? 'span', options);
  }

  /**
   * An arrow field, as are those below, so it keeps its builder even when it is passed on alone.
   */
  append = (content: ReactNode): this => this.add({ content });
  appendCustom = (content: ReactNode, style: CSSProperties): this => this.add({ content, style });
  appendBold = (content: ReactNode): this => this.appendCustom(content, { fontWeight: 'bold' });
  appendItalic = (content: ReactNode): this => this.appendCustom(content, { fontStyle: 'italic' });
  appendColored = (content: ReactNode, color: string): this => this.appendCustom(content, { color });

  build(): ReactElement {
    const { Text } = this;
    const { additionalStyle, outerTextStyle } = this.options;
    // A run's own style is spread last and wins over `additionalStyle`. The key joins kind and
    // place: a plain run followed by a bold one gives T0 and S1.
    const runs = this.runs.map(({ content, style }, index) =>
      createElement(Text, { key: (style ? 'S' : 'T') + index, style: { ...additionalStyle, ...style } }, content),
    );
    // Building doesn't empty `runs`, so a later call repeats them along with whatever was appended
    // since.
    return createElement(Text, { style: { ...additionalStyle, ...outerTextStyle } }, runs);
  }

  private add(run: { content: ReactNode; style?: CSSProperties }): this {
    this.runs.push(run);
    return this;
  }
}
