/*
 * Gives the dictionaries' screens their icons as components under fixed names. Most are lucide
 * icons passed on as they are; the others are drawn here or wrap an icon with a preset. These
 * spread the caller's props last, so a size, class or colour given from outside wins over the
 * preset. The flags keep colours of their own.
 */
import * as icons from 'lucide-react';
import type { Picture, PictureProps } from './picture';

/** Both languages in a box; the search goes from the first to the second. */
const Direction = ({ from, to, ...props }: PictureProps & Record<'from' | 'to', string>) => (
  <svg viewBox="0 0 76 28" aria-hidden="true" {...props}>
    <rect x="1" y="1" width="74" height="26" rx="13" fill="none" stroke="currentcolor" strokeWidth="2" />
    <g fill="currentcolor" fontSize="13" fontWeight="700" textAnchor="middle">
      <text x="20" y="18.5">
        {from}
      </text>
      <text x="56" y="18.5">
        {to}
      </text>
    </g>
    <path d="M33.5 14h8m-3-3 3 3-3 3" fill="none" stroke="currentcolor" strokeWidth="1.8" strokeLinecap="round" />
  </svg>
);

/**
 * The `points` of a five-pointed star around (x, y), whose tips lie `size` away from it.
 */
const star = (x: number, y: number, size: number): string => {
  const corner = (place: number) => {
    // Corners are 36° apart. The quarter turn taken off puts the first one at the top, as y grows
    // downwards: `star(24, 16.5, 10)` begins with "24.00,6.50".
    const angle = (place * Math.PI) / 5 - Math.PI / 2;
    // Even places are tips, odd ones the notches between them. At this ratio the edges on both
    // sides of a tip run on straight into those of other tips, as in a pentagram.
    const radius = place % 2 === 0 ? size : size * 0.382;
    return `${(x + radius * Math.cos(angle)).toFixed(2)},${(y + radius * Math.sin(angle)).toFixed(2)}`;
  };
  return Array.from({ length: 10 }, (_, place) => corner(place)).join(' ');
};

/**
 * The star's centre lies half a unit below the flag's middle, since a star with one tip up reaches
 * 10 upwards but only about 8.1 downwards.
 */
const FlagVietnam = (props: PictureProps) => (
  <svg viewBox="0 0 48 32" aria-hidden="true" {...props}>
    <rect width="48" height="32" rx="4" fill="#da251d" />
    <polygon points={star(24, 16.5, 10)} fill="#ff0" />
  </svg>
);

/**
 * What is drawn later covers what came before: white ground, seven red stripes, blue field, stars.
 * The ground showing through makes the six white stripes. Twelve stars, three rows of four, stand
 * for the full number at this small size.
 */
const FlagUs = (props: PictureProps) => (
  <svg viewBox="0 0 48 32" aria-hidden="true" {...props}>
    <rect width="48" height="32" rx="4" fill="#fff" />
    <path
      d="M4 0h40q3 0 3.8 2.500H.2Q1 0 4 0zM0 4.900h48v2.500H0zM0 9.800h48v2.500H0zM0 14.800h48v2.400H0zM0 19.700h48v2.500H0zM0 24.600h48v2.500H0zM.2 29.500h47.600Q47 32 44 32H4Q1 32 .2 29.500z"
      fill="#b22234"
    />
    <path d="M4 0h17v17.200H0V4q0-4 4-4z" fill="#3c3b6e" />
    {[3.4, 8.6, 13.8].flatMap((y) =>
      [3.5, 8.2, 12.9, 17.6].map((x) => <polygon key={`${x} ${y}`} points={star(x, y, 1.7)} fill="#fff" />),
    )}
  </svg>
);

/** Pictures of the dictionaries by name, in the colour of the text around them. */
export const ImageAssets = {
  ic_about: icons.Info,
  ic_arrow_down: icons.ChevronDown,
  ic_arrow_right: icons.ChevronRight,
  ic_audio_blue: icons.Volume2,
  ic_back: icons.ChevronLeft,
  ic_book_mark: icons.Bookmark,
  ic_clear: icons.X,
  ic_clear_border: icons.CircleX,
  ic_clock: icons.Clock,
  ic_collection: icons.Bookmark,
  ic_edit: icons.Pencil,
  // `PictureProps` has no `from` or `to`, so callers can't type their way to changing the
  // direction.
  ic_en_vi: (props) => <Direction from="EN" to="VI" {...props} />,
  // Thinner lines by default; a `strokeWidth` from the caller replaces them.
  ic_empty: (props) => <icons.PackageOpen strokeWidth={1.1} {...props} />,
  ic_extra: icons.LayoutGrid,
  ic_flag_us: FlagUs,
  ic_flag_vietnam: FlagVietnam,
  ic_folder: icons.Folder,
  ic_help: icons.CircleQuestionMark,
  ic_home_black: icons.House,
  ic_humberger: icons.Menu,
  ic_humberger_sort: icons.ListFilter,
  ic_language: icons.Globe,
  ic_letter_green: icons.FileText,
  ic_love: icons.Heart,
  // The outline of `ic_love`, filled with the colour of the text.
  ic_love_full: (props) => <icons.Heart fill="currentcolor" {...props} />,
  ic_mail_black: icons.Mail,
  ic_move: icons.FolderInput,
  ic_new_folder: icons.FolderPlus,
  ic_phone_black: icons.Phone,
  ic_printer_black: icons.Printer,
  ic_privacy: icons.ShieldCheck,
  ic_recent_bookmarked: (props) => <icons.Bookmark fill="currentcolor" {...props} />,
  ic_resize_text: icons.ALargeSmall,
  ic_save_list: icons.BookMarked,
  ic_search: icons.Search,
  ic_selected: icons.Check,
  ic_setting: icons.Settings,
  ic_share: icons.Share2,
  ic_sort_asc: icons.CalendarArrowUp,
  ic_sort_desc: icons.CalendarArrowDown,
  ic_sort_name_asc: icons.ArrowDownAZ,
  ic_sort_name_desc: icons.ArrowDownZA,
  ic_star_border_blue: icons.Star,
  ic_trash: icons.Trash2,
  ic_website_black: icons.Globe,
  // The arrow in `Direction` points right in both, so only the texts change places.
  ic_vi_en: (props) => <Direction from="VI" to="EN" {...props} />,
} satisfies Record<string, Picture>;
