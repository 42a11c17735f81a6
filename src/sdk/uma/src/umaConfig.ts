/** The key under which the analytics service knows the game: 24 hexadecimal digits. */
export const UMA_SDK = { APP_KEY: '' };
