/*
 * Opens a level, waits until the host's first request has been spoken to its end, then taps the
 * host and expects the same text again; without the silence between, the old request could pass
 * for the repeated one.
 */
import { expect, test } from 'vitest';
import { openForTest } from '../../play/open-for-test';
import { Player } from '../../play/player';
import { tap } from '../../play/script';
import { audio } from '../../stage/audio';

// A quiz, something to type, and words to put in their places.
test.each(['level112', 'levelInputReply', 'level26'])(
  '%s: who asks says it again when asked',
  async (level) => {
    await openForTest(level);
    const player = new Player();
    const said = () => audio.speaking.map(({ text }) => text);
    await player.pass(1.7);
    const first = said();
    expect(first).toHaveLength(1);
    await player.until(
      () => said().length === 0,
      () => 'somebody still speaks',
    );
    await tap('host').run(player);
    expect(said()).toEqual(first);
  },
);
