import { Keyboard } from "react-native";
import { WordClass } from "@/core/enums/WordClass";
import { DefinitionBuilder } from "@/database/builders/DefinitionBuilder";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { ENGLISH } from "@/database/testing/createLearner";
import { getShownDefinitions, toDefinitionOrder } from "@/state/terms/definitionOrder";
import { ObservableDefinition } from "@/state/terms/ObservableDefinition";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { VocabularySaga } from "@/wordbook/sagas/VocabularySaga";
import { signInLearner } from "@/wordbook/testing/signInLearner";
import { AddVocabularyDelegate } from "./AddVocabularyDelegate";
import { DefinitionDelegate } from "./DefinitionDelegate";
import { EditVocabularyDelegate } from "./EditVocabularyDelegate";
import { ExtraFieldDelegate } from "./ExtraFieldDelegate";
import { insertExtraField } from "./insertExtraField";
import { ObservableVocabularyFormState } from "./ObservableVocabularyFormState";
import { setTermImage } from "./setTermImage";
import { VocabularyFormDelegate } from "./VocabularyFormDelegate";

const build = (vocabularyText: string, ...meanings: string[]) =>
  new VocabularyBuilder().build({ vocabularyText, definitions: meanings.map((meaning) => ({ meaning })) });
const getMeanings = ({ definitions }: { definitions: readonly { meaning: string }[] }) =>
  definitions.map(({ meaning }) => meaning);

function openForm(vocabulary?: SavedTerm) {
  const form = new ObservableVocabularyFormState(vocabulary);
  const dialogs = createFakeDialogs();
  const navigator = createFakeNavigator();
  const delegate = new VocabularyFormDelegate(form, new DefinitionDelegate(), dialogs, navigator);
  return { form, delegate, dialogs, navigator, fields: new ExtraFieldDelegate(form) };
}

beforeEach(() => void jest.spyOn(Keyboard, "dismiss").mockImplementation());

test("picked definitions fill the empty slot, then follow it, with their word classes in front", () => {
  const { form, delegate } = openForm();
  const slot = form.definitions[0]?.definitionId;
  delegate.addDefinition({ meaning: "a dog", wordClasses: [WordClass.NOUN], source: "wiktionary" });
  delegate.addDefinition({ meaning: "[v] to follow", wordClasses: [WordClass.VERB], source: "" });
  delegate.addDefinition({ meaning: "con chó", wordClasses: [], source: "google" });
  expect(getMeanings(form)).toEqual(["[n] a dog", "[v] to follow", "con chó"]);
  expect(form.definitions[0]).toMatchObject({ definitionId: slot, wordClasses: [WordClass.NOUN] });
  for (const index of [2, 1, 0]) delegate.deleteDefinition(index);
  expect(getMeanings(form)).toEqual([""]);
});

test.each([
  ["dog", "right", "[ipa: ]", 6, "dog\n[ipa: ]", 10],
  ["dog\n", "right", "[feminine]", undefined, "dog\n[feminine]", undefined],
  ["a dog", "left", "[n]", 3, "[n] a dog", 3],
  [" a dog", "left", "[n]", 3, "[n] a dog", 3],
] as const)(
  "in %j a field from the %s finds its place, and so does the caret",
  (text, side, field, cursor, ...expected) => {
    const [written, caret] = expected;
    expect(insertExtraField(text, side, field, cursor)).toEqual({ text: written, cursor: caret });
  },
);

test("a field that stands after the term waits for the term", () => {
  jest.useFakeTimers();
  const { form, delegate, dialogs, navigator } = openForm();
  delegate.addExtraFieldForTerm("right", "[ipa: ]", 6);
  delegate.addExtraFieldForDefinition(0, "right", "[note: ]", 7);
  delegate.lookUp();
  jest.runAllTimers();
  expect([form.vocabularyText, ...getMeanings(form)]).toEqual(["", ""]);
  expect(dialogs.show).toHaveBeenCalledTimes(3);
  expect(navigator.showLightBox).not.toHaveBeenCalled();
  jest.useRealTimers();
});

test("each detail is changed in its place, and no other value of the text is lost", () => {
  const { form, fields } = openForm(
    build(
      "dog\n[ipa: dɔg]\n[ipa: dɒg]\n[note: ]",
      "[n] [v] a dog\n[example: Good dog!]\n[example: My dog]\n[startTime: 3]",
    ),
  );
  fields.updateExtraFieldTerm("term", "dogs");
  fields.updateExtraFieldDefinition("note", "formal", 0);
  expect(form.vocabularyText).toBe("dogs\n[ipa: dɔg]\n[note: ]\n[ipa: dɒg]");
  expect(form.definitions[0]?.meaning).toBe(
    "[n] [v] a dog\n[example: Good dog!]\n[note: formal]\n[startTime: 3]\n[example: My dog]",
  );
  fields.deleteExtraFieldDefinition("example", 0);
  fields.deleteExtraFieldDefinition("wordClass", 0, 1);
  fields.deleteExtraFieldTerm("note");
  fields.updateExtraFieldTerm("ipa", "dɑg", 1);
  expect(getMeanings(form)).toEqual(["[n] a dog\n[example: My dog]\n[note: formal]"]);
  expect(form.vocabularyText).toBe("dogs\n[ipa: dɔg]\n[ipa: dɑg]");
  expect(setTermImage("dog\n[image: old.png]\n[ipa: dɔg]", "new.png")).toBe(
    "dog\n[ipa: dɔg]\n[image: new.png]",
  );
});

test("an input keeps a bracket that waits for its partner, and an empty word class; the text has neither", () => {
  const { form, fields } = openForm(build("two", "hai"));
  const definition = form.definitions[0]!;
  fields.openExtraFieldDefinition("wordClass", 0);
  fields.updateExtraFieldDefinition("example", "He said [sic", 0);
  expect(fields.getDefinition(definition).values).toMatchObject({
    wordClass: [""],
    example: ["He said [sic"],
  });
  expect(definition.meaning).toBe("hai\n[example: He said sic]");
  fields.updateExtraFieldDefinition("example", "He said [sic] yes", 0);
  expect(definition.extraFields.example).toEqual([["He said [sic] yes"]]);
});

test("a suggestion with a line break or a lone bracket does not break the term", () => {
  const form = new ObservableVocabularyFormState(build("dog", "chó"));
  const navigator = createFakeNavigator({
    showLightBox: (_name: string, { onSelect }: { onSelect(name: string, value: string): string }) =>
      void onSelect("ipa", "dɔg]\ndɒg"),
  });
  new VocabularyFormDelegate(
    form,
    new DefinitionDelegate(),
    createFakeDialogs(),
    navigator,
  ).showSuggestions();
  expect(form).toMatchObject({ vocabularyTerm: "dog", extraFieldVocabulary: { ipa: [["dɔg dɒg"]] } });
});

test("meanings keep the order that the learner gave them", () => {
  const { form, fields } = openForm(build("bank", "bờ sông", "ngân hàng"));
  fields.updateExtraFieldTerm("orderDefinition", toDefinitionOrder([...form.definitions].reverse()));
  const { vocabularyText } = form;
  const late = new DefinitionBuilder().build({ meaning: "dãy" });
  const definitions = [late, ...form.definitions.map((definition) => definition.toRaw())];
  expect(getMeanings({ definitions: getShownDefinitions({ vocabularyText, definitions }) })).toEqual([
    "ngân hàng",
    "bờ sông",
    "dãy",
  ]);
});

test("a form is saved as a new term, then over it, and what was taken out is gone", async () => {
  const { bus, getTerm } = await signInLearner((services) => new VocabularySaga(services));
  const save = (start: (callbacks: Parameters<AddVocabularyDelegate["saveAdd"]>[1]) => void) =>
    new Promise<SavedTerm | string | undefined>((resolve) =>
      start({
        onSaving: () => {},
        onSaveSucceeded: resolve,
        onSaveFailed: ({ errorCode }) => resolve(errorCode),
      }),
    );

  const added = new ObservableVocabularyFormState();
  const adding = new AddVocabularyDelegate(bus, { currentSetId: ENGLISH }, added);
  added.vocabularyText = "fig\n[ipa: fɪg]";
  expect(await save((callbacks) => adding.saveAdd(true, callbacks))).toBe("VOCABULARY__NO_DEFINITIONS");
  added.setDefinitions(
    build("", "quả sung", "", "hình vẽ").definitions.map((each) => new ObservableDefinition(each)),
  );
  const original = (await save((callbacks) => adding.saveAdd(true, callbacks))) as SavedTerm;
  expect(getMeanings(original)).toEqual(["quả sung", "hình vẽ"]);

  const form = new ObservableVocabularyFormState(original);
  const editing = new EditVocabularyDelegate(bus, original, form);
  form.definitions[0]!.meaning = "trái sung";
  form.setDefinitions(form.definitions.slice(0, 1));
  await save((callbacks) => editing.saveEdit(callbacks));
  const stored = await getTerm(original.vocabularyId);
  expect(getMeanings(new ObservableVocabulary(stored!))).toEqual(["trái sung"]);
  form.definitions[0]!.meaning = " ";
  expect(await save((callbacks) => editing.saveEdit(callbacks))).toBe("VOCABULARY__NO_DEFINITIONS");
});
