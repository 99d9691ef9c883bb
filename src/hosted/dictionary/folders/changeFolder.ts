import type { Dictionary } from '../makeDictionary';
import type { FavoriteTopic } from '../records';

/** The text that says why a folder was not stored. */
export type Refusal = 'add_topic_popup_message_error' | 'common_error';

/** Told what was stored, or why nothing was. */
type Receive<Stored> = (stored: Stored | null, refusal?: Refusal) => void;

interface Named {
  name: string;
  /** The folder around it; 0 at the top. */
  topicId: number;
}

/** Makes a folder, unless another one beside it has the name. */
export function createFolder(
  { actions: { favorite } }: Pick<Dictionary, 'actions'>,
  folder: Named,
  receive: Receive<FavoriteTopic>,
) {
  favorite.validNameFavoriteTopic(
    folder,
    (isFree) => {
      if (!isFree) return receive(null, 'add_topic_popup_message_error');
      favorite.addFavoriteTopic(folder, (topic) => (topic ? receive(topic) : receive(null, 'common_error')));
    },
    'new folder',
  );
}

export function renameFolder(
  { actions: { favorite } }: Pick<Dictionary, 'actions'>,
  topic: FavoriteTopic,
  name: string,
  receive: Receive<FavoriteTopic>,
) {
  favorite.validNameFavoriteTopic(
    { name, topicId: topic.parent_id },
    (isFree) => {
      if (!isFree) return receive(null, 'add_topic_popup_message_error');
      const renamed = { ...topic, name };
      favorite.updateTopicName(renamed, (isDone) => (isDone ? receive(renamed) : receive(null, 'common_error')));
    },
    'renamed folder',
  );
}
