/*
 * Runs `TranslateGlobalDelegate` against a real cache store and a fake translator, to show what is
 * sent, what is kept and what is dropped. Texts travel in one request, parted by `##`, and the
 * answer is cut at the same marks, so several cases damage the marks or the names that stand for
 * protected parts.
 */
import { ObservableNetworkStore } from "@/core/store/ObservableNetworkStore";
import { createTestCore } from "@/core/testing/createTestCore";
import { TranslateFullDelegate } from "@/dictionary/translation/TranslateFullDelegate";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { ObservableTranslateCacheStore } from "@/state/translate-cache/ObservableTranslateCacheStore";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { getKeyTrans, TranslateGlobalDelegate } from "./TranslateGlobalDelegate";

/**
 * `translate` plays the translator and gets the whole packed request, not single texts. `asked`
 * collects these requests, and `cache` is the map that the delegate writes to.
 */
function openTranslator(translate: (text: string) => string) {
  const translateCacheStore = new ObservableTranslateCacheStore();
  const userStore = { settings: { nativeLanguage: "vi" } } as unknown as ObservableUserStore;
  const setStore = {} as ObservableSetStore;
  const asked: string[] = [];
  // Set on the prototype because the delegate creates a new `TranslateFullDelegate` for each
  // request.
  jest.spyOn(TranslateFullDelegate.prototype, "translateWithLocales").mockImplementation(async (text) => {
    asked.push(text);
    return translate(text);
  });
  const rootStore = { translateCacheStore, userStore, networkStore: new ObservableNetworkStore(), setStore };
  const delegate = new TranslateGlobalDelegate(
    createFakeScreen({ eventBus: createTestCore({}).bus, rootStore }),
  );
  return { delegate, asked, cache: translateCacheStore.transCache };
}

test("new texts are translated with one request, and never again", async () => {
  // Some translators answer with full-width marks and a space. "ONE\n＃＃ IT'S TWO" is still cut
  // into two pieces, and trimming takes off the line break and the space.
  const { delegate, asked } = openTranslator((text) => text.toUpperCase().replaceAll("##", "＃＃ "));
  await delegate.translateDef(["one", "it’s two", "one", ""]);
  // The repeated "one" and the empty text are left out, and the curly apostrophe has become a
  // straight one. The lookup below finds the curly form through its second try.
  expect(asked).toEqual(["one\n##it's two"]);
  expect(["one", "it’s two", "three"].map(delegate.getTransTextCache)).toEqual(["ONE", "IT'S TWO", ""]);
  await delegate.translateDef(["it’s two", "one"]);
  expect(asked).toHaveLength(1);
});

test("quoted and underlined parts come back as they were, each in its place", async () => {
  // Holds a quoted part within an underlined one, which must be put back after it, and `$&`, which
  // a plain replacement string would expand.
  const text = 'Say "hello" or <u>a "good" day</u>, not "$& bye".';
  const { delegate, asked } = openTranslator((source) => source.replace("Say", "Nói"));
  await delegate.translateDef([text]);
  expect(asked).toEqual(["Say LONDON or MANCHESTER, not LONDON."]);
  expect(delegate.getTransTextCache(text)).toBe(text.replace("Say", "Nói"));
});

test("a translation that can't be told apart is dropped", async () => {
  const { delegate, cache } = openTranslator((text) => text);
  // The text brings a mark of its own: three pieces for two texts, so "three" is lost as well.
  await delegate.translateDef(["one ## two", "three"]);
  expect(cache.size).toBe(0);
});

test.each([
  ["drops", ""],
  ["repeats", "LONDON LONDON"],
])(
  "a text is dropped when the translator %s the word that stands for its quoted part",
  async (_, instead) => {
    // `replace` changes the first LONDON only, so the second text comes back whole and is kept.
    // Here the number of pieces is right, and one bad piece does not cost its neighbour.
    const { delegate, cache } = openTranslator((text) => text.replace("LONDON", instead));
    await delegate.translateDef(['Say "hello".', 'Say "bye".']);
    expect([...cache.values()]).toEqual(['Say "bye".']);
  },
);

test("what the course translates itself is kept, and does not replace what is known", async () => {
  const { delegate, cache } = openTranslator((text) => text);
  cache.set(getKeyTrans("tea", "vi"), "trà");
  // "chè" gives way to the "trà" already known. The Chinese entry is kept though the learner's
  // language is "vi", and the null entry is passed over.
  const trans = [{ lang: { value: "vi" }, def: "chè" }, { lang: { value: "zh" }, def: "茶" }, null];
  const contexts = [{ id: 1, wordP: "tea", trans: trans as never }];
  expect(delegate.tranFromContext(contexts)).toEqual(["tea"]);
  expect(Object.fromEntries(cache)).toEqual({ "vi tea": "trà", "zh tea": "茶" });
});
