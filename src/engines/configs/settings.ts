// What differs from one deployment to the next.
export const settings = {
  /** An https address that holds "/oss/kvlo/"; empty for the place the game itself comes from. */
  configurationHost: '',
  /** The game server, which no screen uses yet. */
  socketAddress: 'ws://127.0.0.1:8288',
  company: {
    name: 'Tessarin 工作室',
    /** The legal name under which vivo publishes the game, where it differs. */
    nameOnVivo: '',
    phone: '',
    email: '',
    address: '',
  },
};
