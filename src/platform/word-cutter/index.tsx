import { createAtom } from "mobx";
import { type ComponentRef, lazy, Suspense, useRef, useState, useSyncExternalStore } from "react";
import { createMessageInject } from "../web-view/createMessageInject";
import type { WordCutter } from "./types";

interface Question {
  id: number;
  runs: readonly string[];
}

/** Null when the page knows no words either. */
type Answer = { id: number; words: string[][] } | null;

/** How long a text waits for its words, in milliseconds. Those of a whole book take a second or two. */
const PATIENCE = 5000;

/** The phones' own engine has no `Intl.Segmenter`, but their web views do. */
const SCRIPT = `(function () {
  var segmenter = Intl.Segmenter && new Intl.Segmenter(undefined, { granularity: "word" });
  var cut = (run) => Array.from(segmenter.segment(run), (part) => part.segment);
  window.addEventListener("message", ({ data }) => {
    var answer = segmenter ? { id: data.id, words: data.runs.map(cut) } : null;
    window.ReactNativeWebView.postMessage(JSON.stringify(answer));
  });
})(); true;`;

/** Every start loads this file, and few of them need the view. */
const WebView = lazy(async () => ({ default: (await import("react-native-webview")).WebView }));

const known = new Map<string, readonly string[]>();
/** Views that were drawn with a guess are drawn anew once the words are known. */
const knowledge = createAtom("words");
/** What the page has yet to answer, and who waits for it. */
const questions = new Map<Question, () => void>();
/** What `cut` didn't know. It is asked for in one go. */
const missing = new Set<string>();
let lastId = 0;
/** No text waits for a page that has not answered the one before. */
let isAnswering = true;
/** False when this phone's web views lack the segmenter too. */
let canAnswer = true;

/** There is a page only for those who read such a text. */
let isNeeded = false;
let send: ((question: Question) => void) | undefined;
const listeners = new Set<() => void>();

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function ask(runs: readonly string[]): Promise<void> {
  isNeeded = true;
  for (const listener of listeners) listener();
  return new Promise((resolve) => {
    const question = { id: ++lastId, runs };
    const timer = setTimeout(() => {
      isAnswering = false;
      resolve();
    }, PATIENCE);
    questions.set(question, () => {
      clearTimeout(timer);
      resolve();
    });
    send?.(question);
  });
}

function endQuestions(isEnded: (question: Question) => boolean): void {
  for (const [question, onEnd] of questions) {
    if (!isEnded(question)) continue;
    questions.delete(question);
    onEnd();
  }
}

function take(answer: Answer): void {
  canAnswer = answer !== null;
  isAnswering = true;
  for (const { id, runs } of questions.keys())
    if (id === answer?.id) for (const [index, run] of runs.entries()) known.set(run, answer.words[index]!);
  endQuestions(({ id }) => !answer || id === answer.id);
  knowledge.reportChanged();
}

export const wordCutter: WordCutter = {
  cut(run) {
    const words = known.get(run);
    if (words || !canAnswer) return words;
    knowledge.reportObserved();
    if (missing.size === 0)
      setTimeout(() => {
        void this.learn?.(missing);
        missing.clear();
      }, 0);
    missing.add(run);
    return undefined;
  },
  learn(runs) {
    const unknown = canAnswer ? [...new Set(runs)].filter((run) => !known.has(run)) : [];
    if (unknown.length === 0) return undefined;
    const learning = ask(unknown);
    return isAnswering ? learning : undefined;
  },
};

/** The page that is asked. Nobody sees it. */
export function WordCutterPage() {
  const isShown = useSyncExternalStore(subscribe, () => isNeeded);
  const view = useRef<ComponentRef<typeof WebView>>(null);
  const [restarts, setRestarts] = useState(0);
  if (!isShown) return null;
  // The system ends pages when it needs their memory. What was asked then is not asked again: it may have been the reason.
  const restart = () => {
    send = undefined;
    endQuestions(() => true);
    setRestarts((count) => count + 1);
  };
  return (
    <Suspense fallback={null}>
      <WebView
        key={restarts}
        ref={view}
        source={{ html: "<!doctype html>" }}
        injectedJavaScript={SCRIPT}
        onLoad={() => {
          send = (question) => view.current?.injectJavaScript(`${createMessageInject(question)} true;`);
          for (const question of questions.keys()) send(question);
        }}
        onMessage={({ nativeEvent }) => take(JSON.parse(nativeEvent.data) as Answer)}
        onRenderProcessGone={restart}
        onContentProcessDidTerminate={restart}
      />
    </Suspense>
  );
}
