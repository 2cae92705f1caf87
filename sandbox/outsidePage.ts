import { Reply } from './frame/Reply';

type Choice = {
  label: string;
  /** Called before the page goes on. */
  post?: string;
  leadsTo: string;
};

/**
 * A page of a third party with one button for each outcome. Inside a frame it also tells the page around
 * it where it goes, `{ navigatesTo }`: the browser lets nobody else see that.
 */
export const outsidePage = (title: string, choices: Choice[]): Reply =>
  Reply.html(`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${escape(title)}</title>
<style>
  body { font: 18px system-ui; margin: 40px auto; max-width: 340px; padding: 0 20px }
  button { display: block; width: 100%; min-height: 48px; margin: 12px 0; font: inherit }
</style>
<script>
  // Listens before the first button stands, so that no press is lost.
  document.addEventListener('click', async ({ target }) => {
    const { post, leadsTo } = target.dataset;
    if (!leadsTo) return;
    if (post) await fetch(post, { method: 'POST' });
    const navigatesTo = new URL(leadsTo, location.href).href;
    if (parent !== window) parent.postMessage({ navigatesTo }, '*');
    location.assign(navigatesTo);
  });
</script>
<h1>${escape(title)}</h1>
${choices
  .map(
    ({ label, post = '', leadsTo }) =>
      `<button data-post="${escape(post)}" data-leads-to="${escape(leadsTo)}">${escape(label)}</button>`,
  )
  .join('\n')}
</html>`);

const escape = (text: string) =>
  text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);
