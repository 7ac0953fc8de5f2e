interface Colors {
  background: string;
  text: string;
  link: string;
}

/** What the authors of courses write brings no look of its own. */
export const dressHtml = (html: string, { background, text, link }: Colors): string => `<!doctype html>
<meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body { margin: 0; padding: 8px; background: ${background}; color: ${text}; font: 18px/1.6 system-ui, sans-serif }
  img, video, table { max-width: 100%; height: auto; border-radius: 12px }
  a { color: ${link} }
</style>
${html}`;
