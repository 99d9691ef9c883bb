import type { ReactNode } from 'react';
import { Stage } from '@/platform';
import { EmptyHome } from '@/screens/home';
import { DownloadLoadingOverlay, LoadingOverlay } from '@/widgets';

/** The stage with its busy cards. While the screens are on their way, it shows the tab bar that they begin with. */
export function App({ children = <EmptyHome /> }: { children?: ReactNode }) {
  return (
    <Stage>
      {children}
      <LoadingOverlay />
      <DownloadLoadingOverlay />
    </Stage>
  );
}
