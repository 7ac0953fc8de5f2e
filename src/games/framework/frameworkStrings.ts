import { defineStrings } from "@/core/strings/defineStrings";

/** What all games say alike. */
export const frameworkStrings = defineStrings({
  en: {
    allReviewed: "All caught up!",
    allReviewedDesc: "Nothing here needs this kind of practice right now. What would you like to do next?",
    playAnotherGame: "Play another game",
    playWithoutPoints: "Keep playing for fun",
    and: " and ",
    left: " left",
  },
  vi: {
    allReviewed: "Bạn đã ôn xong!",
    allReviewedDesc: "Hiện không còn từ nào cần luyện theo cách này. Bạn muốn tiếp tục thế nào?",
    playAnotherGame: "Chơi trò khác",
    playWithoutPoints: "Chơi tiếp cho vui",
    and: " và ",
    left: " còn lại",
  },
  zh: {
    allReviewed: "都复习完了！",
    allReviewedDesc: "这里暂时没有需要这样练习的单词。接下来想怎么玩？",
    playAnotherGame: "换个游戏",
    playWithoutPoints: "继续玩，不计分",
    and: "、",
    left: "，等你来练",
  },
});
