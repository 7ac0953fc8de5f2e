import type { PageCommand } from "../bridge/PageCommand";
import { articleSecret } from "./articleSecret";
import { colorMarks } from "./marks";
import { getReadableRoot, PageReading } from "./PageReading";
import { PageText } from "./PageText";
import { postToApp } from "./postToApp";
import { setVisibleHeight } from "./showRange";
import { WordLookup } from "./WordLookup";

const withoutPlace = (address: string) => address.replace(/#.*/s, "");

function decode(name: string): string {
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

/** Scrolls to the place in this article that a link names. False for a link to another page. */
function showPlace({ href, hash }: HTMLAnchorElement): boolean {
  if (!href.includes("#") || withoutPlace(href) !== withoutPlace(document.baseURI)) return false;
  const names = [hash.slice(1), decode(hash.slice(1))];
  const place = names
    .map((name) => document.getElementById(name) ?? document.getElementsByName(name)[0])
    .find(Boolean);
  // A place that was cut away with the rest of the page leads nowhere.
  if (place) scrollBy({ top: place.getBoundingClientRect().top });
  else if (/^(#top)?$/i.test(hash)) scrollTo({ top: 0 });
  return true;
}

const CONTROLS = "button, input, select, textarea, label, summary, video, audio, [role=button]";
const SELECTION_PAUSE = 500;
const SCROLLING_PAUSE = 300;

declare global {
  interface Window {
    toviReader?: boolean;
  }
}

/** Runs in the pages that the reader shows: words are looked up, moved on and read aloud from here. */
function start(): void {
  const words = new WordLookup();
  const reading = new PageReading();
  let isOff = false;
  let looksUpLinks = false;

  document.addEventListener(
    "click",
    (event) => {
      const target = event.target instanceof Element ? event.target : null;
      const link = target?.closest<HTMLAnchorElement>("a[href]");
      const keepsSelection = !getSelection()?.isCollapsed;
      // An article is no page of its own site: the app opens what it leads to.
      if (link && articleSecret) event.preventDefault();
      if (link && (isOff || !looksUpLinks)) {
        if (articleSecret && !showPlace(link)) postToApp("GET_RESOURCES", { url: link.href });
        return;
      }
      if (isOff || keepsSelection || (!link && target?.closest(CONTROLS))) return;
      if (link) {
        event.preventDefault();
        event.stopPropagation();
      }
      words.tap(event.clientX, event.clientY);
    },
    true,
  );

  let pause: ReturnType<typeof setTimeout> | undefined;
  document.addEventListener("selectionchange", () => {
    clearTimeout(pause);
    pause = setTimeout(() => {
      const selection = getSelection();
      if (!isOff && selection && !selection.isCollapsed) words.select(selection.getRangeAt(0));
    }, SELECTION_PAUSE);
  });

  let rest: ReturnType<typeof setTimeout> | undefined;
  // Whoever opens the article again goes on from here.
  const tellPlace = () => postToApp("SHOW_PLACE", { place: new PageText(getReadableRoot()).findVisible() });
  if (articleSecret)
    addEventListener("scroll", () => {
      clearTimeout(rest);
      rest = setTimeout(tellPlace, SCROLLING_PAUSE);
    });

  const obey = (command: PageCommand) => {
    if (command.SET_NORMAL_THEME) colorMarks(false);
    if (command.SET_DARK_THEME) colorMarks(true);
    if (command.LOOK_UP_LINK) looksUpLinks = true;
    if (command.DONT_LOOK_UP_LINK) looksUpLinks = false;
    if (command.active) isOff = false;
    if (command.deActive) isOff = true;
    if (command.clearHighLight || command.deActive) {
      words.clear();
      reading.clear();
    }
    if (command.height) setVisibleHeight(command.height);
    if (command.prev || command.next) words.step(Boolean(command.next));
    if (command.selectPrev || command.selectNext) words.resize(Boolean(command.selectNext));
    if (command.playAudio) reading.start(words.range);
    if (command.PlAY_NEXT_SENCTENCE) reading.next();
    if (command.GET_WORD) reading.markWord(command.start ?? 0, command.end ?? 0);
    if (command.place) {
      const range = new PageText(getReadableRoot()).toRange({ start: command.place, end: command.place + 1 });
      scrollBy({ top: range.getBoundingClientRect().top });
    }
    if (command.getTextHTML) {
      const page = new PageText(getReadableRoot());
      postToApp("GET_TEXT_HTML", {
        documentText: page.text,
        place: page.findVisible(),
        title: document.title,
        imgSrc: document.querySelector<HTMLMetaElement>('meta[property="og:image"]')?.content ?? "",
      });
    }
  };
  addEventListener("message", ({ source, data }: MessageEvent<unknown>) => {
    // Frames inside the page have nothing to say here.
    if ((!source || source === parent) && typeof data === "object" && data) obey(data);
  });
  colorMarks(false);
}

// A page can be given the script more than once. An element with this id would be found here too.
if (window.toviReader !== true) {
  window.toviReader = true;
  start();
}
