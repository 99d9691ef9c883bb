/*
 * The props and component type shared by lucide icons and drawn pictures.
 */
import type { ComponentType, SVGProps } from 'react';

/**
 * `from` and `to` are left free for the texts of `Direction`.
 */
export type PictureProps = Omit<SVGProps<SVGSVGElement>, 'ref' | 'from' | 'to'>;
export type Picture = ComponentType<PictureProps>;
