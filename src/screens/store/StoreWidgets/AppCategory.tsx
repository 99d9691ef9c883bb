import { memo, useMemo } from 'react';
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

/** The categories of the store, a row of tiles each. */
export const AppCategory = memo(function AppCategory({ categories, onClickApp, onShowCategory }: Props) {
  const rows = useMemo(
    () => categories.map((category, index) => ({ category, index, apps: category.Themes.filter(isListed) })),
    [categories],
  );
  return rows
    .filter(({ apps }) => apps.length > 0)
    .map(({ category, index, apps }) => (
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
