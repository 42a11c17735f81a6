const codeOf = (page: Document) =>
  page.querySelector('script[type=module][src]')?.getAttribute('src');

/** Whether the server has another page by now: what this one asks for may be gone. */
export async function isOutdated(): Promise<boolean> {
  const answer = await fetch(location.href, { cache: 'no-store' });
  const code = codeOf(new DOMParser().parseFromString(await answer.text(), 'text/html'));
  if (!answer.ok || !code) throw new Error('the server has no page');
  return code !== codeOf(document);
}
