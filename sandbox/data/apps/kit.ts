import type { Scene } from '../../media/scenes.ts';
import type { Position } from '../../state/library.ts';

export interface CatalogueApp {
  id: number;
  name: string;
  nameVi: string;
  type: number;
  template: number | null;
  position: Position;
  category: number;
  labels: number[];
  /** Who it is for; nobody named means everybody. */
  support: string[];
  memory: string;
  sold: number;
  version: number;
  versionName: string;
  versionNotes: string;
  /** Plain English and, for the detail page, Vietnamese as HTML. */
  description: string;
  descriptionVi: string;
  /** Votes of one to five stars before anybody of this sandbox voted, and the average as it was kept. */
  votes: [number, number, number, number, number];
  average: number;
  previews: { Type: number; path: string }[];
  cover: Scene;
}

const sunnyRoad: Position = { IdGrade: 3, IdSubject: 1, IdSeries: 31, IdSupplement: 0 };
/** Rows of the store. */
export const playAndLearn = 2;
export const books = 3;

type Details = Partial<CatalogueApp> & Pick<CatalogueApp, 'description' | 'descriptionVi' | 'cover'>;

export function app(id: number, name: string, nameVi: string, type: number, category: number, details: Details): CatalogueApp {
  // Fixed, but different for each app.
  const votes: CatalogueApp['votes'] = [0, id % 2, 1 + (id % 3), 4 + (id % 7), 9 + (id % 11)];
  const count = votes.reduce((sum, each) => sum + each, 0);
  const stars = votes.reduce((sum, each, index) => sum + each * (index + 1), 0);
  return {
    id,
    name,
    nameVi,
    type,
    template: null,
    position: sunnyRoad,
    category,
    labels: [],
    support: ['Students'],
    memory: `${20 + (id % 60)}MB`,
    sold: 40 + ((id * 37) % 900),
    version: 1,
    versionName: '1.0',
    versionNotes: '',
    votes,
    average: Math.round((stars / count) * 100) / 100,
    previews: [],
    ...details,
  };
}
