/*
 * Draws a block of tofu and the two hint sheets, one with the first message and one with all six.
 */
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { shape } from '../../../../art/pictures/things/shapes';
import { sheet } from '../sheet';
import { questions } from './questions';

/** No set of emoji has any. */
const tofu = drawing(
  128,
  128,
  shape('M14 92Q64 112 114 92L104 108Q64 124 24 108z', '#8fb3c9') +
    shape('M22 48L64 30L106 48L64 68z', '#ffffff #fffaf0') +
    shape('M22 48L64 68V108L22 88z', '#f6ecd6 #ead9b8') +
    shape('M106 48L64 68V108L106 88z', '#e9dabb #d9c49c') +
    shape('M52 44Q64 36 78 44Q66 54 52 44z', '#6fae4a') +
    shape('M40 50l8-3 4 4-8 3z', '#e2553f') +
    shape('M76 52l9-2 2 5-8 1z', '#e2553f'),
);

/**
 * The hints in the record name these sheets with '&' in place of the first '/'. Tofu is handed to
 * the full sheet, where the fifth answer needs it.
 */
export const drawings: Record<string, Drawing> = {
  tofu,
  'level173/image/sda': sheet(questions.slice(0, 1)),
  'level173/image/da': sheet(questions, { tofu }),
};
