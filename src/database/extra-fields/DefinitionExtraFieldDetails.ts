/*
 * Declares which bracketed fields a definition's text may hold and puts them into a map for the
 * parser. The parser looks up the word before the colon among the keys, and tries a bracket
 * without a known name as a bare field, here the word class. Names and descriptions are mostly
 * functions, so they are read anew at each use.
 */
import { strings } from "@/core/strings/strings";
import { text } from "@/core/validator/rules";
import {
  createDefinitionField as createDefinition,
  createEndTime,
  createHiddenField,
  createStartTime,
} from "./createExtraFieldDetail";
import { ExtraFieldDetail } from "./ExtraFieldDetail";
import { extraFieldTexts } from "./extraFieldTexts";

/**
 * The keys are part of the stored format: under another key, a bracket already written would no
 * longer be found by its name. Among the shortcodes of the word class, "[]" puts the caret at 1,
 * between the brackets, and "[adj]" at 5, behind them.
 */
const details = {
  wordClass: new ExtraFieldDetail(
    undefined,
    {
      // Being read from the left, a word class counts only in front: "[n] a dog" gives "n" and "a
      // dog", while in "a dog [n]" the bracket stays in the plain text.
      name: () => strings.Word_Class,
      description: () => strings.Word_Class_desc,
      kind: "definition",
      parseDirection: "left",
      keyName: "Word_Class",
      params: [{ description: "word class", rule: text, isSpeakable: false }],
    },
    [
      { value: "[]", cursor: 1 },
      ...["[n]", "[v]", "[adj]", "[adv]"].map((value) => ({ value, cursor: value.length })),
    ],
  ),
  image: createDefinition("image", {
    name: () => strings.Image,
    description: () => strings.Image_definition_desc,
    keyName: "Image",
    value: "url",
  }),
  synonym: createDefinition("synonym", {
    name: () => strings.Synonym,
    description: () => strings.Synonym_desc,
    keyName: "Synonym",
    value: "term",
  }),
  antonym: createDefinition("antonym", {
    name: () => strings.Antonym,
    description: () => strings.Antonym_desc,
    keyName: "Antonym",
    value: "term",
    isSpeakable: true,
  }),
  example: createDefinition("example", {
    // DefinitionExtraFieldParser reads this field and the context by key; square brackets within
    // either make the definition a phrase, and the context is looked at first.
    name: () => extraFieldTexts.example,
    description: () => strings.Example_desc,
    keyName: "Example",
  }),
  note: createDefinition("note", {
    name: () => strings.Note,
    description: () => strings.Note_definition_desc,
    keyName: "Note",
  }),
  sourceUrl: createDefinition("sourceUrl", {
    name: () => extraFieldTexts.sourceUrl,
    description: () => extraFieldTexts.sourceUrlDesc,
    hideEdit: true,
    keyName: "sourceUrl",
  }),
  startTime: createStartTime(),
  endTime: createEndTime(),
  context: createDefinition("context", {
    name: () => strings.Context,
    description: () => extraFieldTexts.contextDesc,
    keyName: "Context",
  }),
  setId: createHiddenField("setId"),
  platForm: createDefinition("platForm", {
    name: "Plat form extra field detail",
    description: "Plat form extra field detail",
    hide: true,
    hideEdit: true,
    keyName: "PlatForm",
  }),
  pos: createDefinition("pos", {
    name: "Pos extra field detail",
    description: "Pos extra field detail",
    hide: true,
    hideEdit: true,
    keyName: "Pos",
  }),
};

export type DefinitionExtraFieldKey = keyof typeof details;

/** The fields that the text of a definition may hold, in the order in which they are written. */
export const DefinitionExtraFieldDetails: ReadonlyMap<DefinitionExtraFieldKey, ExtraFieldDetail> = new Map(
  Object.entries(details) as [DefinitionExtraFieldKey, ExtraFieldDetail][],
);
