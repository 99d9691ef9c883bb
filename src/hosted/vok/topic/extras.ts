import type { ExtraDataItem } from '../records';
import { vok } from '../vok';

type ExtraData = ExtraDataItem[][] | undefined;

const extraGrammar = (extraData: ExtraData) => extraData?.[0]?.find(({ type }) => type === 3)?.content?.data ?? [];

/** The list of extra topics that the server keeps for this purpose. */
const wordTopics = 2;

export const openExtraVocabulary = (extraData: ExtraData): void =>
  vok.OrvoRootNavigation.push('VocabularyExtension', { topicIds: extraData, id: wordTopics });

export const openExtraGrammar = (extraData: ExtraData): void =>
  vok.OrvoRootNavigation.push('GrammarExtension', { list: extraGrammar(extraData) });
