import { memo, useDeferredValue, useMemo } from 'react';
import type { StoreApp, StoreCategory } from '@/core';
import { isListed } from '../catalogue';
import { sizes } from '../sizes';
import { AppsOfCategory } from './AppsOfCategory';
import { CategoryRow } from './CategoryRow';

interface Props {
  categories: readonly StoreCategory[];
  onClickApp(app: StoreApp): void;
  onShowCategory(index: number): void;
}

/** The categories of the store, a row of tiles each. The first one comes a frame before the rest, which mostly lies out of sight. */
export const AppCategory = memo(function AppCategory({ categories, onClickApp, onShowCategory }: Props) {
  const rows = useMemo(
    () =>
      categories
        .map((category, index) => ({ category, index, apps: category.Themes.filter(isListed) }))
        .filter(({ apps }) => apps.length > 0),
    [categories],
  );
  return useDeferredValue(rows, rows.slice(0, 1)).map(({ category, index, apps }) => (
    <CategoryRow
      key={category.Id}
      name={category.Name}
      items={apps}
      keyOf={({ Id }) => Id}
      tile={sizes.storeTile}
      onMore={() => onShowCategory(index)}
      render={(app) => <AppsOfCategory item={app} onPress={onClickApp} />}
    />
  ));
});
