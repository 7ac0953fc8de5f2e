/*
 * Words the message shown when a learner adds a term that was there already. The flags of the
 * result decide which sentences follow the first, and their order is fixed. The parser strips the
 * extra fields, so that only the bare term is quoted.
 */
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import type { ActionType } from "@/core/actions/ActionType";
import { defineStrings } from "@/core/strings/defineStrings";
import { formatString } from "@/core/strings/formatString";
import { joinSentences } from "@/core/strings/joinSentences";
import { nameWordBook } from "@/core/strings/nameWordBook";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";

/**
 * The {0} stands for the term in known and for the word book in moved.
 */
const texts = defineStrings({
  en: {
    known: "You already had “{0}”.",
    extended: "What's new was added to it.",
    back: "You're learning it again.",
    moved: "It's now in “{0}”.",
  },
  vi: {
    known: "Bạn đã có từ “{0}”.",
    extended: "Phần mới đã được thêm vào từ đó.",
    back: "Bạn lại đang học từ này.",
    moved: "Từ này giờ nằm trong sổ “{0}”.",
  },
  zh: {
    known: "你已经有“{0}”这个词了。",
    extended: "新内容已加进去。",
    back: "它又回到你正在学的单词里了。",
    moved: "它现在在单词本“{0}”里。",
  },
});

const parser = new VocabularyExtraFieldParser();

/** What became of a term that was there already; nothing for a new one. */
export function describeKnownTerm(
  added: PayloadOf<ActionType.VOCABULARY__ADD_SUCCEEDED>,
): string | undefined {
  if (added.isNew) return undefined;
  const { vocabularyText, category } = added.vocabulary;
  // A term that was extended and moved, but not back, gives three sentences: known, extended,
  // moved. With no flag set, known stands alone.
  return joinSentences(
    formatString(texts.known, parser.parse(vocabularyText).vocabularyTerm),
    ...(added.isExtended ? [texts.extended] : []),
    ...(added.isBack ? [texts.back] : []),
    ...(added.isMoved ? [formatString(texts.moved, nameWordBook(category?.categoryName ?? ""))] : []),
  );
}
