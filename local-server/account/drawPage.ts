/*
 * Builds the small HTML page shared by the account routes. Title and content are inserted as they
 * are, so callers must pass anything that came from a request or an account through `escapeHtml`
 * first.
 */
import type { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { Reply } from "../http/Reply";

/** A page about a learner's account, which opens outside the app. */
export const drawPage = (language: DisplayLanguage, title: string, content: string, status = 200): Reply =>
  Reply.html(
    `<!doctype html><html lang="${language}"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${title}</title>
<style>body { font: 1.1rem/1.5 system-ui; max-width: 30rem; margin: 4rem auto; padding: 0 1rem }
input { font: inherit; padding: .6rem; margin: 0 0 1rem; display: block; width: 100%; box-sizing: border-box }
button { font: inherit; padding: .7rem 1.2rem }</style>
<h1>${title}</h1>${content}</html>`,
    status,
  );

/**
 * Replaces each special character by its numeric reference, `"` by `&#34;` for instance, which
 * fits text and quoted attributes alike.
 */
export const escapeHtml = (text: string): string =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
