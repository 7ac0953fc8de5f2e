/*
 * Holds the texts of the game and its tutorial in English, Vietnamese and Chinese, under the same
 * keys in each language. A {0} marks the place of a value: the word in outOfMoves, the number of
 * moves in moveLeft and movesLeft.
 */
import { defineStrings } from "@/core/strings/defineStrings";

/**
 * The two texts for moves left differ in English alone, which needs a singular. The tapping
 * described in tutorialMove has to match pickParticle, where the letter taken first goes behind
 * the one touched second.
 */
export const atomStrings = defineStrings({
  en: {
    outOfMoves: "No moves left. The word was “{0}”.",
    moveLeft: "{0} move left",
    movesLeft: "{0} moves left",
    gotIt: "Got it",
    tutorialMove:
      "Letters fly around the core. Drag a letter to another place or to the other circle. Or tap it, then tap the letter it should follow.",
    tutorialBuild:
      "Now build ATOM: put the letters side by side on one circle, clockwise. You won't need one of the letters.",
    tutorialMoves:
      "Well done! The core shows how many moves you have left. Every finished word brings new ones.",
  },
  vi: {
    outOfMoves: "Hết lượt rồi. Từ đó là “{0}”.",
    moveLeft: "Còn {0} lượt",
    movesLeft: "Còn {0} lượt",
    gotIt: "Đã hiểu",
    tutorialMove:
      "Các chữ cái bay quanh hạt nhân. Kéo một chữ sang chỗ khác hoặc sang vòng kia. Hoặc chạm vào nó, rồi chạm vào chữ đứng trước nó.",
    tutorialBuild:
      "Giờ hãy ghép ATOM: xếp các chữ cạnh nhau trên một vòng, theo chiều kim đồng hồ. Có một chữ bị thừa.",
    tutorialMoves: "Giỏi lắm! Hạt nhân cho biết bạn còn bao nhiêu lượt. Mỗi từ ghép xong sẽ thêm lượt mới.",
  },
  zh: {
    outOfMoves: "步数用完了。这个单词是“{0}”。",
    moveLeft: "还剩 {0} 步",
    movesLeft: "还剩 {0} 步",
    gotIt: "明白了",
    tutorialMove:
      "字母绕着原子核转。把字母拖到别的位置，或拖到另一个圈上。也可以先点它，再点它前面的那个字母。",
    tutorialBuild: "现在拼出 ATOM：把字母顺时针并排放在同一个圈上。有一个字母是多余的。",
    tutorialMoves: "真棒！原子核上显示剩余步数，每拼好一个单词都会增加步数。",
  },
});
