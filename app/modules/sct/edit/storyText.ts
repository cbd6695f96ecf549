import { decodeEntities } from '@/core/utils';

/** A story is kept as paragraphs of HTML and written as plain lines. */
export const toLines = (html: string) =>
  decodeEntities(
    html.replace(/<br\s*\/?>|<\/(p|div|li|h\d)>/gi, '\n').replace(/<[^>]*>/g, ''),
  ).trim();

export const toParagraphs = (text: string) =>
  text
    .trim()
    .split('\n')
    .filter((line) => line.trim())
    .map((line) => line.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;'))
    .map((line) => `<p>${line}</p>`)
    .join('');
