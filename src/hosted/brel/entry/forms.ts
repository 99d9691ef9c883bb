import { emphasised, type FormItem, joined, type Piece } from '@/hosted/dictionary';
import { bracketed, own } from './looks';

/** Texts such as "v_took": what stands before the line tells whether it is a form of the word. */
const element = (text: string): Piece[] => {
  const [kind, ...rest] = text.split('_');
  return [[rest.at(-1) ?? text, kind === 'v' ? own.vietnamese : own.plain]];
};

/** Irregular forms of a word, or other ways to write it. A list with anything else in it is not shown. */
export function drawForms(data: readonly FormItem[] | undefined): Piece[] {
  if (!Array.isArray(data)) return [];
  const forms = data.map((item): Piece[] | null => {
    if (typeof item === 'string') return item.includes('(') ? emphasised(item, own.plain) : bracketed(item);
    return Array.isArray(item?.Elements) ? joined(item.Elements.map(element)) : null;
  });
  return forms.includes(null) ? [] : joined(forms);
}
