import { defineSlice, setData } from '../defineSlice';

export const suggestions = defineSlice({ Suggestions: null as unknown }, (on) => ({
  updateSuggestionAppstore: on('UPDATE_SUGGESTION_APPSTORE', (data: unknown) => ({ data }), setData('Suggestions')),
}));
