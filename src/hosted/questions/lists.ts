/** As long as the count or the list says, each element being `fill`. */
export const initNullArray = <Fill = null>(countOrList?: number | readonly unknown[] | null, fill = null as Fill): Fill[] => {
  const length = typeof countOrList === 'number' ? countOrList : (countOrList?.length ?? 0);
  return Array.from({ length: Math.max(0, Math.ceil(length)) }, () => fill);
};
