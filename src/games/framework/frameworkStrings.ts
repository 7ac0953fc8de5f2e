import { defineStrings } from "@/core/strings/defineStrings";

/** What all games say alike. */
export const frameworkStrings = defineStrings({
  en: {
    allReviewed: "All caught up!",
    allReviewedDesc:
      "Nothing here needs this kind of practice right now. You can play on: it counts for your day.",
    noneFits: "No words for this game",
    tooLongOrShort:
      "The words to practise here are too long or too short for it. What would you like to do next?",
    tooFew: "The words to practise here are too few or too short for it. What would you like to do next?",
    noMeaning: "The words to practise here have no meaning to ask for yet. What would you like to do next?",
    noneLearned:
      "Your settings allow only learned words, and none of them needs practice here. What would you like to do next?",
    tooLongOrNoMeaning:
      "The words to practise here are too long for it, or have no meaning yet. What would you like to do next?",
    addMeanings: "Some words here have no meaning yet. Add it, and you can play with them.",
    playAnotherGame: "Play another game",
    playOn: "Keep playing",
    and: " and ",
    left: " left",
  },
  vi: {
    allReviewed: "Bạn đã ôn xong!",
    allReviewedDesc:
      "Hiện không còn từ nào cần luyện theo cách này. Bạn cứ chơi tiếp, vẫn được tính cho hôm nay.",
    noneFits: "Chưa có từ hợp với trò này",
    tooLongOrShort: "Các từ cần luyện ở đây quá dài hoặc quá ngắn với trò này. Bạn muốn tiếp tục thế nào?",
    tooFew: "Các từ cần luyện ở đây quá ít hoặc quá ngắn với trò này. Bạn muốn tiếp tục thế nào?",
    noMeaning: "Các từ cần luyện ở đây chưa có nghĩa để hỏi. Bạn muốn tiếp tục thế nào?",
    noneLearned:
      "Bạn đã chọn chỉ luyện từ đã học, và ở đây chưa có từ nào như vậy cần luyện. Bạn muốn tiếp tục thế nào?",
    tooLongOrNoMeaning:
      "Các từ cần luyện ở đây quá dài với trò này, hoặc chưa có nghĩa. Bạn muốn tiếp tục thế nào?",
    addMeanings: "Một số từ ở đây chưa có nghĩa. Hãy thêm nghĩa để chơi với các từ đó.",
    playAnotherGame: "Chơi trò khác",
    playOn: "Chơi tiếp",
    and: " và ",
    left: " còn lại",
  },
  zh: {
    allReviewed: "都复习完了！",
    allReviewedDesc: "这里暂时没有需要这样练习的单词。你可以继续玩，照样算进今天的成绩。",
    noneFits: "没有适合这个游戏的单词",
    tooLongOrShort: "这里要练的单词太长或太短，这个游戏玩不了。接下来想怎么玩？",
    tooFew: "这里要练的单词太少或太短，这个游戏玩不了。接下来想怎么玩？",
    noMeaning: "这里要练的单词还没有释义，没法出题。接下来想怎么玩？",
    noneLearned: "你在设置里选择了只练学过的单词，这里暂时没有要练的。接下来想怎么玩？",
    tooLongOrNoMeaning: "这里要练的单词不是太长，就是还没有释义。接下来想怎么玩？",
    addMeanings: "这里有些单词还没有释义，加上释义就能玩了。",
    playAnotherGame: "换个游戏",
    playOn: "继续玩",
    and: "、",
    left: "，等你来练",
  },
});
