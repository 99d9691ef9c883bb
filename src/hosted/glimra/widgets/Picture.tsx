interface Props {
  source: string;
  /** What it says. None for what only decorates. */
  text?: string;
  className?: string;
}

export const Picture = ({ source, text = '', className }: Props) => (
  <img src={source} alt={text} className={className} draggable={false} />
);
