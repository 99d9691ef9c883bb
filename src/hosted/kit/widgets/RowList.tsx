import { type RowListProps, RowList as Rows } from '@/widgets';
import { ListFooter } from './ListFooter';

/** A list of any length, which shows while more is on its way. */
export const RowList = <Item,>(props: RowListProps<Item>) => <Rows footer={<ListFooter />} {...props} />;
