/** What frames the lines that tell of the start. */
export const logConfig = {
  LINE_SPLIT_START_LEFT: '┌── ',
  LINE_SPLIT_START_RIGHT: ' …',
  LINE_SPLIT_END_LEFT: '└── ',
  LINE_SPLIT_END_RIGHT: ' ',
};
