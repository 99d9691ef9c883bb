import { Title } from './Title';

interface Props {
  source: string;
  /** The title that it shows. None for what only decorates. */
  text?: string;
  className?: string;
}

export const Picture = ({ source, text, className }: Props) => (
  <>
    {text && <Title>{text}</Title>}
    <img src={source} alt="" className={className} draggable={false} />
  </>
);
