/*
 * Holds a few quotes in three languages and picks one with its author. The keys come in pairs,
 * such as `needle` and `needleAuthor`, and the function joins each pair by hand, so a new quote
 * needs both keys in all three languages and an entry in the list.
 */
import { defineStrings } from "@/core/strings/defineStrings";
import { shuffle } from "@/core/utils/shuffle";

const texts = defineStrings({
  en: {
    standUp: "Fall seven times, stand up eight.",
    standUpAuthor: "Japanese proverb",
    firstStep: "A journey of a thousand miles begins with a single step.",
    firstStepAuthor: "Laozi",
    practice: "To learn something and practise it in due time: is that not a joy?",
    practiceAuthor: "Confucius",
    needle: "Grind iron long enough, and it becomes a needle.",
    needleAuthor: "Vietnamese proverb",
  },
  vi: {
    standUp: "Bảy lần ngã, tám lần đứng dậy.",
    standUpAuthor: "Tục ngữ Nhật Bản",
    firstStep: "Hành trình ngàn dặm bắt đầu từ một bước chân.",
    firstStepAuthor: "Lão Tử",
    practice: "Học mà thường xuyên luyện tập, chẳng phải vui lắm sao?",
    practiceAuthor: "Khổng Tử",
    needle: "Có công mài sắt, có ngày nên kim.",
    needleAuthor: "Tục ngữ Việt Nam",
  },
  zh: {
    standUp: "跌倒七次，爬起八次。",
    standUpAuthor: "日本谚语",
    firstStep: "千里之行，始于足下。",
    firstStepAuthor: "老子",
    practice: "学而时习之，不亦说乎？",
    practiceAuthor: "孔子",
    needle: "只要功夫深，铁杵磨成针。",
    needleAuthor: "中国谚语",
  },
});

/** Takes the sting out of a test that was not passed. */
export function getRandomQuote(): { quote: string; author: string } {
  const { standUp, standUpAuthor, firstStep, firstStepAuthor, practice, practiceAuthor } = texts;
  const fallback = { quote: standUp, author: standUpAuthor };
  const quotes = [
    fallback,
    { quote: firstStep, author: firstStepAuthor },
    { quote: practice, author: practiceAuthor },
    { quote: texts.needle, author: texts.needleAuthor },
  ];
  // The list is built anew on each call, so shuffling cannot disturb a later one. It is never
  // empty; the fallback gives the result a definite type where the index might yield undefined.
  return shuffle(quotes)[0] ?? fallback;
}
