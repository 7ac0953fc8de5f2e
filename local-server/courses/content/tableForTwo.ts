import type { CourseContent } from "./CourseContent";

const atTheCafe = (startSec: number, stopSec: number) => ({
  videoId: "breakfast-at-the-cafe",
  startSec,
  stopSec,
});

export const tableForTwo: CourseContent = {
  id: 101,
  title: "A table for two",
  description: "Order, taste and pay: the words of cafés and markets.",
  scene: "cafe",
  level: "1",
  englishLevel: "A1",
  tags: ["Food", "Everyday life"],
  isFeatured: true,
  outcome: ["Order food and drinks politely", "Ask for the price and pay", "Say what you like"],
  outcomeVi: ["Gọi đồ ăn và đồ uống lịch sự", "Hỏi giá và trả tiền", "Nói món mình thích"],
  publishedAt: "2025-01-10T08:00:00.000Z",
  groups: [
    {
      title: "At the café",
      scene: "cafe",
      units: [
        {
          title: "Your first order",
          scene: "cafe",
          lessons: [
            {
              name: "Something to drink",
              videoId: "breakfast-at-the-cafe",
              words: `
                coffee | I would like a small coffee, please. | a hot, dark drink made from roasted beans | cà phê | 咖啡 | hot beverage | Cho tôi một cà phê nhỏ nhé. | 请给我一小杯咖啡。
                milk | Do you take milk in your tea? | a white drink that comes from cows | sữa | 牛奶 | glass of milk | Bạn có cho sữa vào trà không? | 你喝茶加牛奶吗？
                thirsty | I was so thirsty that I drank two glasses of water. | needing something to drink | khát nước | 口渴的 | | Tôi khát đến mức uống liền hai cốc nước. | 我渴得一口气喝了两杯水。
                cup | She holds the warm cup in both hands. | a small round thing that you drink tea or coffee from | cốc, tách | 杯子 | teacup without handle | Cô ấy ôm chiếc cốc ấm bằng cả hai tay. | 她双手捧着温暖的杯子。
              `,
              quiz: {
                question: "The waiter asks: “For here or to go?” You want to sit down. What do you say?",
                answers: [
                  { text: "For here, please.", isCorrect: true, explain: "“For here” means that you stay." },
                  {
                    text: "To go, please.",
                    isCorrect: false,
                    explain: "“To go” means that you take it away.",
                  },
                  {
                    text: "Go away, please.",
                    isCorrect: false,
                    explain: "That is rude: it tells him to leave.",
                  },
                ],
              },
            },
            {
              name: "Something sweet",
              shown: [
                {
                  questionType: "video",
                  word: "cake",
                  question: "What does he ask about?",
                  video: atTheCafe(4.6, 8.6),
                },
                {
                  questionType: "video/quest",
                  word: "fresh",
                  question: "The cake has just come <u>out of the oven</u>. It is…",
                  video: atTheCafe(8.7, 11.6),
                },
                {
                  questionType: "audiovideo",
                  word: "piece",
                  question: "Which word is in both?",
                  video: atTheCafe(11.7, 15.1),
                },
                { questionType: "audiotext", word: "share", question: "Which word do you hear?" },
              ],
              words: `
                cake | The apple cake is still warm. | a sweet food that is baked in an oven | bánh ngọt | 蛋糕 | shortcake | Bánh táo vẫn còn ấm. | 苹果蛋糕还是热乎的。
                fresh | The bread is fresh this morning. | made or picked a short time ago | tươi, mới làm | 新鲜的 | | Bánh mì vừa mới ra lò sáng nay. | 面包是今天早上新鲜出炉的。
                piece | Can I have one more piece? | a part that is cut from something bigger | miếng | 一块 | | Cho tôi thêm một miếng được không? | 可以再给我一块吗？
                share | Let's share the last cookie. | to divide something with another person | chia sẻ | 分享 | | Mình chia nhau cái bánh quy cuối cùng nhé. | 最后一块饼干我们分着吃吧。
              `,
            },
          ],
        },
      ],
    },
    {
      title: "At the market",
      scene: "market",
      units: [
        {
          title: "Fill your basket",
          scene: "market",
          lessons: [
            {
              name: "Fruit and vegetables",
              shown: [
                { questionType: "image", word: "carrot" },
                {
                  questionType: "textimage",
                  word: "basket",
                  question: "What do you carry your shopping in?",
                },
                { questionType: "imagetranslate", word: "orange" },
                { questionType: "text", word: "ripe" },
                {
                  questionType: "text/image/audio",
                  word: "carrot",
                  question: "Look &amp; listen. What is it?",
                },
              ],
              words: `
                orange | This orange is sweet and full of juice. | a round fruit with a thick skin that you peel | quả cam | 橙子 | tangerine | Quả cam này ngọt và mọng nước. | 这个橙子很甜，汁水也多。
                ripe | The bananas will be ripe tomorrow. | ready to eat | chín | 成熟的 | | Mai là chuối chín. | 香蕉明天就熟了。
                carrot | Rabbits are not the only ones who like a carrot. | a long orange vegetable that grows in the ground | cà rốt | 胡萝卜 | carrot | Đâu phải chỉ có thỏ mới thích cà rốt. | 爱吃胡萝卜的可不只是兔子。
                basket | My basket is almost full. | a light container with a handle, for carrying things | cái giỏ | 篮子 | basket | Giỏ của tôi gần đầy rồi. | 我的篮子快满了。
              `,
            },
            {
              name: "How much is it?",
              shown: [
                { questionType: "audio", word: "price" },
                { questionType: "pronunciation", word: "change" },
                {
                  questionType: "pronunciation-compare",
                  word: "cheap",
                  question: "Which word has the <b>long</b> vowel?",
                  pronuns: [
                    { text: "cheap", audio: "" },
                    { text: "chip", audio: "" },
                  ],
                  answers: [
                    {
                      text: "cheap",
                      isCorrect: true,
                      explain:
                        "Listen to the <b>vowel</b>:<ul><li><i>cheap</i> is long</li><li><i>chip</i> is short</li></ul>",
                    },
                    {
                      text: "chip",
                      isCorrect: false,
                      explain: "<i>Chip</i> is <b>short</b>.<br>Listen once more.",
                    },
                  ],
                },
              ],
              words: `
                cheap | Tomatoes are cheap in summer. | costing only a little money | rẻ | 便宜的 | | Mùa hè cà chua rẻ. | 夏天西红柿很便宜。
                price | The price is on the sign. | the money that you pay for something | giá | 价格 | | Giá ghi trên biển. | 价格写在牌子上。
                change | Here is your change: two dollars. | the money you get back when you pay too much | tiền thừa | 找回的零钱 | coin | Tiền thừa của bạn đây: hai đô la. | 这是找您的零钱：两美元。
                pay | Can I pay by card? | to give money for something | trả tiền | 付款 | credit card | Tôi trả bằng thẻ được không? | 可以刷卡吗？
              `,
            },
          ],
        },
      ],
    },
  ],
};
