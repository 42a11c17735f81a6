// After an update a page that was left open asks for files that are gone, and asking again is no help.

const codeOf = (page: Document) =>
  page.querySelector('script[type=module][src]')?.getAttribute('src');

/** Loads the page anew when the server has another one by now. What was won is stored. */
export async function renewIfOld(): Promise<void> {
  try {
    const answer = await fetch(location.href, { cache: 'no-store' });
    const fresh = new DOMParser().parseFromString(await answer.text(), 'text/html');
    const code = codeOf(fresh);
    if (code && code !== codeOf(document)) location.reload();
  } catch {
    // No line: the files may still be there.
  }
}
