import { useEffect, useState } from 'react';
import { LmsImages } from '@/img';
import { logger } from '@/platform';
import { helper, send } from '@/services';

const patience = 10_000;

/** The icon that a site names for itself; null without one that can be shown. Nothing of its page runs. */
async function findIcon(page: string): Promise<string | null> {
  try {
    const { text } = await send({ address: page, patience });
    const links = new DOMParser()
      .parseFromString(text, 'text/html')
      .querySelectorAll('link[rel="icon"], link[rel="shortcut icon"]');
    const named = [...links].at(-1)?.getAttribute('href');
    if (!named) return null;
    const icon = new URL(named, helper.getDomain(page)).href;
    return (await helper.getImageDimension(icon)).height ? icon : null;
  } catch (error) {
    logger.info('A site without an icon for us:', error);
    return null;
  }
}

/** The icon of a linked site, or the picture of a link. */
export function LinkFavicon({ source = '', className }: { source?: string; className?: string }) {
  const [icon, setIcon] = useState<string | null>(null);
  useEffect(() => {
    let isOld = false;
    if (/^https?:\/\//.test(source)) void findIcon(source).then((found) => isOld || setIcon(found));
    return () => {
      isOld = true;
    };
  }, [source]);
  return <img className={className} src={icon ?? LmsImages.link.src} alt="" />;
}
