import { Component, createRef } from 'react';
import { StrokeSurface } from './StrokeSurface';
import type { PenStroke } from './types';

interface StrokesProps {
  strokes: readonly PenStroke[];
  width: number;
  height: number;
}

/** The canvases that the strokes are painted on, and the surface through which new ones are drawn. */
export class Strokes extends Component<StrokesProps> {
  surface: StrokeSurface | null = null;
  private readonly finished = createRef<HTMLCanvasElement>();
  private readonly current = createRef<HTMLCanvasElement>();

  componentDidMount(): void {
    if (this.finished.current && this.current.current) {
      this.surface = new StrokeSurface(this.finished.current, this.current.current);
    }
    this.componentDidUpdate();
  }

  componentDidUpdate(): void {
    this.surface?.resize(this.props.width, this.props.height);
    this.surface?.show(this.props.strokes);
  }

  render() {
    return (
      <>
        <canvas ref={this.finished} />
        <canvas ref={this.current} />
      </>
    );
  }
}
