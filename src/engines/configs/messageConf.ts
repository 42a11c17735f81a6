/** The form of the game server's messages: a head, ":" and a body. */
export const messageConf = {
  unPackageMessage(message: string): { head: string; body: string } {
    const end = message.indexOf(':');
    return end < 0
      ? { head: message, body: '' }
      : { head: message.slice(0, end), body: message.slice(end + 1) };
  },
};
