import { Component, type CSSProperties, type ReactNode } from 'react';
import styles from './pictures.module.css';
import { TintedPicture } from './TintedPicture';
import type { SwapImageRef } from './types';

interface SwapImageProps {
  source?: string;
  tintColor?: string;
  width?: number;
  height?: number;
  opacity?: number;
  resizeMode?: 'contain' | 'cover' | 'fill';
  style?: CSSProperties;
  childRef?(image: SwapImageRef): void;
  children?: ReactNode;
}

/** The picture of a button that stays while its picture changes. One that can't be loaded gives way to the owner's. */
export class SwapImage
  extends Component<SwapImageProps, { source: string | undefined; isLoading: boolean }>
  implements SwapImageRef
{
  state = { source: this.props.source, isLoading: true };
  private timer?: ReturnType<typeof setTimeout>;

  componentDidMount(): void {
    this.props.childRef?.(this);
  }

  componentWillUnmount(): void {
    clearTimeout(this.timer);
  }

  async changeSource(source: string): Promise<void> {
    this.setState({ source });
  }

  private readonly onError = (): void => {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.setState({ source: this.props.source }), 500);
  };

  render() {
    const { tintColor, width, height, opacity, resizeMode = 'contain', style, children } = this.props;
    const { source, isLoading } = this.state;
    const size = { width, height, opacity };
    const tinted = { ...size, '--fit': resizeMode === 'fill' ? '100% 100%' : resizeMode };
    return (
      <span className={styles.swap} style={style}>
        {source && (
          <img
            src={source}
            alt=""
            className={tintColor && styles.hidden}
            style={{ ...size, objectFit: resizeMode }}
            onLoad={() => this.setState({ isLoading: false })}
            onError={this.onError}
          />
        )}
        {source && tintColor && !isLoading && <TintedPicture src={source} color={tintColor} style={tinted} />}
        {isLoading && <span className={styles.spinner} />}
        {children}
      </span>
    );
  }
}
