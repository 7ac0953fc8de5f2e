import type { CourseContent } from "./CourseContent";

export const likeALocal: CourseContent = {
  id: 113,
  title: "Like a local",
  description: "Idioms, quick answers and gentle jokes: English as people speak it when they feel at home.",
  scene: "lanterns",
  level: "5",
  englishLevel: "B2",
  tags: ["English skills", "People"],
  outcome: [
    "Use idioms and phrasal verbs with ease",
    "Answer quickly and laugh along",
    "Understand what people really mean",
  ],
  outcomeVi: [
    "Dùng thành ngữ và cụm động từ một cách tự nhiên",
    "Đáp lời nhanh và cùng cười với mọi người",
    "Hiểu điều người ta thật sự muốn nói",
  ],
  publishedAt: "2025-09-08T08:00:00.000Z",
  groups: [
    {
      title: "More than words",
      scene: "vinyl",
      units: [
        {
          title: "Idioms worth knowing",
          scene: "whale",
          lessons: [
            {
              name: "A piece of cake",
              words: `
                a piece of cake | The test was a piece of cake. Everybody passed. | something very easy to do | dễ như ăn kẹo | 小菜一碟 | | Bài kiểm tra dễ như ăn kẹo. Ai cũng đỗ. | 考试就是小菜一碟，大家都通过了。
                break the ice | A little joke can break the ice between strangers. | to help people who just met feel relaxed | phá tan sự ngượng ngùng | 打破冷场 | | Một câu đùa nhỏ có thể phá tan sự ngượng ngùng giữa những người lạ. | 一个小玩笑就能打破陌生人之间的冷场。
                call it a day | We've worked for ten hours. Let's call it a day. | to stop working and go home | nghỉ tay, kết thúc ngày làm việc | 收工 | | Chúng ta làm mười tiếng rồi. Nghỉ tay thôi. | 我们已经干了十个小时，收工吧。
                keep an eye on | Could you keep an eye on my bag for a minute? | to watch something so that it stays safe | để mắt đến, trông chừng | 照看，留意 | eyes | Bạn trông chừng cái túi giúp tôi một phút được không? | 你能帮我照看一下包吗？就一分钟。
                on the same page | Let's talk about the plan until we're on the same page. | agreeing on what to do and how | thống nhất với nhau | 想法一致 | | Hãy bàn về kế hoạch cho đến khi chúng ta thống nhất với nhau. | 我们把计划聊清楚，直到大家想法一致。
              `,
              quiz: {
                question:
                  "You are about to go on stage. A friend whispers: “Break a leg!” What does she want?",
                answers: [
                  {
                    text: "To see you fall",
                    isCorrect: false,
                    explain: "Don't worry, she is on your side. It's only an idiom.",
                  },
                  {
                    text: "To dance in your place",
                    isCorrect: false,
                    explain: "Maybe she does, but that's not what she said.",
                  },
                  {
                    text: "To wish you luck",
                    isCorrect: true,
                    explain: "Right! In the theater, people say it instead of “Good luck!”",
                  },
                ],
              },
            },
            {
              name: "Once in a blue moon",
              words: `
                under the weather | I'm a bit under the weather, so I'll stay in bed. | feeling a little sick | hơi mệt, không khỏe | 身体不太舒服 | face with thermometer | Tôi thấy không khỏe nên sẽ nằm nghỉ trên giường. | 我身体不太舒服，就在床上躺着吧。
                the last straw | He forgot my birthday again, and that was the last straw. | the small thing that makes you lose your patience | giọt nước tràn ly | 最后一根稻草 | | Anh ấy lại quên sinh nhật tôi, và đó là giọt nước tràn ly. | 他又忘了我的生日，这成了压垮我的最后一根稻草。
                spill the beans | It's a surprise party, so please don't spill the beans! | to tell a secret | làm lộ bí mật | 说漏嘴 | | Đây là bữa tiệc bất ngờ, nên làm ơn đừng làm lộ bí mật! | 这是惊喜派对，千万别说漏嘴！
                once in a blue moon | She lives far away, so we meet once in a blue moon. | almost never | năm thì mười họa | 难得一次 | | Cô ấy sống ở xa nên năm thì mười họa chúng tôi mới gặp nhau. | 她住得很远，所以我们难得见一次面。
                cost an arm and a leg | Good shoes don't have to cost an arm and a leg. | to be very expensive | đắt cắt cổ | 贵得离谱 | | Giày tốt không nhất thiết phải đắt cắt cổ. | 好鞋不一定贵得离谱。
              `,
              page: `<h2>Idioms don't like changes</h2>
<p>An idiom is a little picture made of words. Change one of them, and the picture is gone:</p>
<ul><li>An easy test is <b>a piece of cake</b>. “A slice of cake” is only dessert.</li>
<li>You tell a secret when you <b>spill the beans</b>. If you spill the rice, you need a broom.</li></ul>
<p>The verb still changes with the time: “She <b>spilled</b> the beans yesterday.”</p>
<p>And use idioms like salt: a little gives taste, a lot spoils the soup.</p>`,
            },
          ],
        },
        {
          title: "Small words, big difference",
          scene: "train",
          lessons: [
            {
              name: "Good company",
              words: `
                look up to | Young players look up to her: they want to be like her. | to think that somebody is wonderful | ngưỡng mộ, kính trọng | 敬佩 | | Các cầu thủ trẻ ngưỡng mộ cô ấy: ai cũng muốn được như cô ấy. | 年轻球员都很敬佩她，都想成为她那样的人。
                count on | You can count on me. I'm always there for you. | to be sure that somebody will help | trông cậy vào | 依靠，指望 | | Bạn có thể trông cậy vào tôi. Tôi luôn ở bên bạn. | 你可以依靠我，我一直都在。
                run into | I often run into old friends at the supermarket. | to meet somebody by chance | tình cờ gặp | 偶然遇见 | | Tôi hay tình cờ gặp bạn cũ ở siêu thị. | 我常在超市偶然遇见老朋友。
                catch up | I want to hear all your news; let's catch up over coffee! | to tell each other all the news | hàn huyên, kể chuyện dạo này | 叙旧，聊聊近况 | | Mình muốn nghe hết chuyện của bạn; đi cà phê hàn huyên nhé! | 你最近的事我都想听，一起喝杯咖啡叙叙旧吧！
                make up | My sister and I often fight, but we always make up. | to become friends again | làm lành | 和好 | | Tôi và em gái hay cãi nhau, nhưng lúc nào cũng làm lành. | 我和妹妹经常吵架，但总会和好。
              `,
              talk: [
                {
                  question: "Who can you always count on?",
                  answer: "I can count on my sister. She answers the phone even at midnight.",
                  hint: "I can count on …",
                  instruction: "Talk about a person you trust.",
                  vi: "Hãy nói về một người mà bạn tin tưởng.",
                  zh: "谈谈一个你信任的人。",
                },
                {
                  question: "Who would you like to catch up with?",
                  answer: "I'd like to catch up with my first English teacher.",
                  hint: "I'd like to catch up with …",
                  instruction: "Talk about somebody you haven't seen for a long time.",
                  vi: "Hãy nói về một người mà lâu rồi bạn chưa gặp.",
                  zh: "说说一个你很久没见的人。",
                },
              ],
            },
            {
              name: "Problems, solved",
              words: `
                give up | Don't give up now! You're almost at the top. | to stop trying | bỏ cuộc | 放弃 | | Đừng bỏ cuộc lúc này! Bạn sắp lên đến đỉnh rồi. | 现在别放弃！你马上就到山顶了。
                clear up | One phone call can clear up the whole misunderstanding. | to explain something until nobody is confused | làm sáng tỏ | 澄清，弄清楚 | | Một cuộc gọi có thể làm sáng tỏ toàn bộ sự hiểu lầm. | 一个电话就能把整个误会澄清。
                turn out | Don't worry, everything will turn out fine. | to end in a certain way | thành ra, có kết quả là | 结果是 | | Đừng lo, rồi mọi chuyện sẽ ổn cả thôi. | 别担心，结果一定是好的。
                come up with | The cat needs a name. Can you come up with one? | to have a new idea | nghĩ ra | 想出 | | Con mèo cần một cái tên. Bạn nghĩ ra được tên nào không? | 这只猫需要一个名字，你能想出一个吗？
                put off | Don't put off until tomorrow what you can do today. | to leave something for later | trì hoãn, để lại sau | 推迟，拖延 | | Việc hôm nay chớ để ngày mai. | 今天能做的事，不要拖延到明天。
              `,
              quiz: {
                question:
                  "A friend wants to help you with a puzzle, but you'd like to try alone. What do you say?",
                answers: [
                  {
                    text: "I'll figure out it.",
                    isCorrect: false,
                    explain: "Almost! With this verb, “it” has to stand in the middle.",
                  },
                  {
                    text: "I'll figure it out.",
                    isCorrect: true,
                    explain: "Right! “It” stands between “figure” and “out.”",
                  },
                  {
                    text: "I'll give it up.",
                    isCorrect: false,
                    explain: "Good grammar, but it means that you stop trying.",
                  },
                ],
              },
            },
          ],
        },
      ],
    },
    {
      title: "Quick and funny",
      scene: "talk",
      units: [
        {
          title: "Short answers",
          scene: "talk",
          lessons: [
            {
              name: "Beyond yes and no",
              words: `
                not really | Did I like the movie? Well, not really. I fell asleep. | a soft way to say no | không hẳn | 不太……，不怎么…… | | Tôi có thích bộ phim không à? Ừm, không hẳn. Tôi ngủ quên mất. | 我喜欢那部电影吗？嗯，不太喜欢，我睡着了。
                it depends | Do I walk to work? Well, it depends on the weather. | sometimes yes, sometimes no | còn tùy | 看情况 | | Tôi có đi bộ đi làm không à? Ừm, còn tùy thời tiết. | 我走路上班吗？嗯，得看天气情况。
                why not | Another cookie? Sure, why not? I walked here. | a relaxed way to say yes | sao lại không | 好啊，有何不可 | | Thêm một cái bánh quy à? Ừ, sao lại không? Tôi đi bộ đến đây mà. | 再来一块饼干？好啊，有何不可？我是走路来的。
                no way | Swim in that icy lake? Sorry, no way! | certainly not | không đời nào | 绝对不行 | person gesturing no | Bơi trong cái hồ lạnh cóng đó à? Xin lỗi, không đời nào! | 在那个冰冷的湖里游泳？抱歉，绝对不行！
                I guess so | Is the bread ready? Hmm, I guess so. It smells ready. | probably yes, but I'm not sure | chắc vậy | 应该是吧 | | Bánh mì chín chưa à? Ừm, chắc vậy. Ngửi thấy mùi chín rồi. | 面包烤好了吗？嗯，应该是吧，闻着像好了。
              `,
              quiz: {
                question:
                  "On the train, somebody asks: “Do you mind if I open the window?” You'd like that, too. What do you say?",
                answers: [
                  {
                    text: "Not at all.",
                    isCorrect: true,
                    explain: "Right! You don't mind, so the answer is a friendly “no.”",
                  },
                  {
                    text: "Yes, I do.",
                    isCorrect: false,
                    explain: "Careful! That means: “Please keep it closed.”",
                  },
                  {
                    text: "My mind is always open.",
                    isCorrect: false,
                    explain: "How nice! But the window is still closed.",
                  },
                ],
              },
            },
            {
              name: "Keep the ball rolling",
              words: `
                same here | You're hungry? Oh, same here! Let's eat. | that's also true for me | tôi cũng vậy | 我也是 | | Bạn đói à? Ồ, tôi cũng vậy! Đi ăn thôi. | 你饿了？哦，我也是！去吃饭吧。
                never mind | You lost my old umbrella? Oh, never mind. It had holes. | it's not important, forget it | không sao đâu | 没关系，算了 | | Bạn làm mất cái ô cũ của tôi à? Ồ, không sao đâu. Nó thủng rồi mà. | 你把我的旧伞弄丢了？哦，没关系，反正都破洞了。
                too bad | You can't come tonight? Oh, too bad! We'll miss you. | I'm sorry to hear that | tiếc quá | 太可惜了 | | Tối nay bạn không đến được à? Ôi, tiếc quá! Mọi người sẽ nhớ bạn lắm. | 你今晚来不了？哎呀，太可惜了！我们会想你的。
                good point | You're right, that's a good point. I hadn't thought of that. | that was a clever thing to say | nói có lý đấy | 说得好 | | Đúng thế, bạn nói có lý đấy. Tôi chưa nghĩ đến điều đó. | 没错，说得好，我还真没想到。
                fair enough | You cook and I do the dishes? Sounds fair enough to me. | I understand your reason and accept it | công bằng thôi, cũng phải | 行吧，说得过去 | | Bạn nấu ăn, còn tôi rửa bát à? Tôi thấy công bằng thôi. | 你做饭，我洗碗？行吧，说得过去。
              `,
              chat: [
                {
                  question: "Guess what? I passed my driving test!",
                  answer: "That's great! I knew you could do it.",
                  hint: "Be happy for your friend.",
                  instruction: "Answer the good news.",
                  vi: "Hãy đáp lại tin vui.",
                  zh: "回应这个好消息。",
                },
                {
                  question: "Thanks! But now the car is locked, and my keys are inside.",
                  answer: "Oh no, that's too bad! Can I help?",
                  hint: "Say that you're sorry, and offer help.",
                  instruction: "Answer the bad news.",
                  vi: "Hãy đáp lại tin buồn.",
                  zh: "回应这个坏消息。",
                },
                {
                  question: "Never mind, my brother has a second key. Let's walk today!",
                  answer: "Fair enough. I need some fresh air, anyway.",
                  hint: "Accept the idea in two words, then add a reason.",
                  instruction: "Accept the new plan.",
                  vi: "Hãy đồng ý với kế hoạch mới.",
                  zh: "接受新计划。",
                },
              ],
            },
          ],
        },
        {
          title: "A good laugh",
          scene: "cafe",
          lessons: [
            {
              name: "Can't stop laughing",
              words: `
                just kidding | I ate your cake. No, just kidding! It's over there. | I didn't mean that seriously | đùa thôi mà | 开玩笑的 | winking face with tongue | Tôi ăn bánh của bạn rồi. Không, đùa thôi mà! Nó ở đằng kia. | 我把你的蛋糕吃了。没有，开玩笑的！在那儿呢。
                sense of humor | She has a great sense of humor and laughs at herself. | the gift of seeing what is funny | khiếu hài hước | 幽默感 | | Cô ấy có khiếu hài hước và biết tự cười mình. | 她很有幽默感，还会拿自己开玩笑。
                get the joke | Everybody is laughing, but I don't get the joke. | to understand why others laugh | hiểu câu đùa | 听懂笑话 | | Ai cũng cười, nhưng tôi không hiểu câu đùa. | 大家都在笑，可我没听懂笑话。
                make fun of | It isn't kind to make fun of other people's accents. | to laugh at somebody in an unkind way | chế giễu | 取笑，嘲笑 | | Chế giễu giọng nói của người khác là không tử tế. | 取笑别人的口音不太厚道。
                crack up | I always crack up when my tiny dog sneezes. | to suddenly start laughing a lot | phá lên cười | 突然大笑 | | Tôi luôn phá lên cười khi chú chó bé xíu của tôi hắt hơi. | 我的小狗一打喷嚏，我就会突然大笑起来。
              `,
              poll: {
                question: "What makes you laugh the most?",
                answers: [
                  "Bad jokes",
                  "Silly animals",
                  "My own mistakes",
                  "Somebody who can't stop laughing",
                ],
              },
            },
            {
              name: "With a straight face",
              words: `
                prank | As a prank, my brother put salt in the sugar bowl. | a trick that you play for fun | trò chơi khăm | 恶作剧 | | Anh tôi bỏ muối vào lọ đường để bày trò chơi khăm. | 我哥哥搞恶作剧，往糖罐里放了盐。
                cheesy | His love songs are full of roses, moonlight and cheesy lines. | too sweet to take seriously | sến | 肉麻的 | | Những bài tình ca của anh ấy đầy hoa hồng, ánh trăng và những câu sến. | 他的情歌里全是玫瑰、月光和肉麻的句子。
                sarcastic | “Great weather,” she said in the rain, sounding sarcastic. | saying the opposite of what you think, often unkindly | mỉa mai | 讽刺的 | | “Thời tiết đẹp ghê,” cô ấy nói giữa trời mưa, giọng mỉa mai. | “天气真好啊。”她在雨里说，语气有点讽刺。
                pull my leg | My uncle likes to pull my leg, so I never believe him. | to tell me something untrue as a joke | trêu tôi, nói đùa để lừa tôi | 逗我，骗我玩 | | Chú tôi thích trêu tôi nên tôi chẳng bao giờ tin chú. | 我叔叔喜欢逗我，所以我从来不信他的话。
                keep a straight face | His hat was so silly that I couldn't keep a straight face. | to stay serious although something is funny | cố nhịn cười | 忍住不笑 | neutral face | Cái mũ của anh ấy ngộ quá, tôi không thể nhịn cười. | 他的帽子太滑稽了，我没能忍住不笑。
              `,
              quiz: {
                question:
                  "It's raining hard. Your neighbor smiles and says: “Lovely weather, isn't it?” What does he mean?",
                answers: [
                  {
                    text: "He loves getting wet.",
                    isCorrect: false,
                    explain: "Only if he is a duck. Look at his smile!",
                  },
                  {
                    text: "The weather is terrible.",
                    isCorrect: true,
                    explain: "Right! He says the opposite to make you smile, too.",
                  },
                  {
                    text: "He wants your umbrella.",
                    isCorrect: false,
                    explain: "He might, but first of all he is making a joke.",
                  },
                ],
              },
            },
          ],
        },
      ],
    },
    {
      title: "Under the surface",
      scene: "books",
      units: [
        {
          title: "What people really mean",
          scene: "rain",
          lessons: [
            {
              name: "A soft no",
              words: `
                another time | I'm busy tonight. Can we do it another time? | not now, but perhaps later | dịp khác, lúc khác | 改天，下次 | | Tối nay tôi bận. Để dịp khác được không? | 我今晚有事，改天行吗？
                I'm afraid | There's no table free tonight, I'm afraid. | a polite way to give bad news | tôi e là, rất tiếc là | 恐怕 | | Tôi e là tối nay không còn bàn trống. | 今晚恐怕没有空桌了。
                I wish I could | Stay longer? I wish I could, but the last bus is leaving. | I would like to, but it's impossible | giá mà tôi có thể | 要是可以就好了 | | Ở lại thêm à? Giá mà tôi có thể, nhưng chuyến xe buýt cuối sắp chạy rồi. | 再待一会儿？要是可以就好了，可末班车要开了。
                I'd rather not | Sing in front of everybody? I'd rather not, if you don't mind. | a polite way to say you don't want to | tôi xin phép không… | 我还是不……了 | | Hát trước mặt mọi người à? Tôi xin phép không hát, nếu bạn không phiền. | 在大家面前唱歌？你不介意的话，我还是不唱了。
                not my thing | Thanks, but horror movies are not my thing. | I don't enjoy it | không phải gu của tôi | 不是我的菜 | | Cảm ơn, nhưng phim kinh dị không phải gu của tôi. | 谢谢，不过恐怖片不是我的菜。
              `,
              page: `<h2>Say no and stay friends</h2>
<p>A “no” all alone sounds like a closed door. Three small steps leave it open:</p>
<ul><li>Say thank you: <b>Thanks for asking!</b></li>
<li>Give a short reason: <b>I'm working tonight.</b></li>
<li>Offer something else: <b>How about Sunday?</b></li></ul>
<p>One reason is enough. Three reasons sound like an excuse.</p>`,
            },
            {
              name: "Take the hint",
              words: `
                to be honest | The soup is nice, but to be honest, it needs salt. | words before you say what you really think | thành thật mà nói | 说实话 | | Món súp ngon đấy, nhưng thành thật mà nói, nó hơi thiếu muối. | 汤不错，不过说实话，还差点盐。
                hint | She looked at her watch. That was a hint to leave. | a small sign that shows what somebody wants | lời ám chỉ, gợi ý khéo | 暗示 | | Cô ấy nhìn đồng hồ. Đó là gợi ý khéo rằng đã đến lúc ra về. | 她看了看手表，那是在暗示该走了。
                get to the point | Skip the weather and get to the point: what do you need? | to say the most important thing at last | vào thẳng vấn đề | 说重点 | | Bỏ qua chuyện thời tiết, vào thẳng vấn đề đi: bạn cần gì? | 别聊天气了，说重点：你需要什么？
                white lie | The cake was awful, so my “Delicious!” was a white lie. | something untrue that you say to be kind | lời nói dối vô hại | 善意的谎言 | lying face | Cái bánh dở tệ, nên câu “Ngon quá!” của tôi là lời nói dối vô hại. | 蛋糕难吃极了，我那句“真好吃！”是善意的谎言。
                read between the lines | She wrote “I'm fine,” but I can read between the lines. | to understand what nobody says openly | hiểu được ẩn ý | 读懂言外之意 | | Cô ấy viết “Tôi ổn”, nhưng tôi hiểu được ẩn ý. | 她写的是“我没事”，但我能读懂言外之意。
              `,
              quiz: {
                question:
                  "A former neighbor meets you in the street. She says: “We should have lunch sometime!” and walks on. What does she mean?",
                answers: [
                  {
                    text: "She is hungry now.",
                    isCorrect: false,
                    explain: "Then she wouldn't walk on, or only toward a sandwich.",
                  },
                  {
                    text: "She'll wait for you at noon.",
                    isCorrect: false,
                    explain: "Please don't go there! She named no day and no place.",
                  },
                  {
                    text: "It was nice to see you.",
                    isCorrect: true,
                    explain: "Right! Without a day, it's a warm goodbye. Want a real lunch? Name a day!",
                  },
                ],
              },
            },
          ],
        },
        {
          title: "Slang that lasts",
          scene: "vinyl",
          lessons: [
            {
              name: "Forever cool",
              words: `
                cool | Your grandma rides a motorcycle? That's so cool! | great, in a way that impresses people | ngầu, tuyệt | 酷 | smiling face with sunglasses | Bà của bạn chạy mô tô á? Ngầu quá! | 你奶奶骑摩托车？太酷了！
                hang out | On Sundays, we hang out with friends and do nothing special. | to spend free time together without a plan | tụ tập, chơi với nhau | 一起玩，闲待着 | | Chủ nhật, chúng tôi tụ tập với bạn bè và chẳng làm gì đặc biệt. | 星期天，我们和朋友一起玩，不做什么特别的事。
                buddy | He has been my best buddy since we were five. | a good friend | bạn thân, chiến hữu | 哥们儿 | | Cậu ấy là chiến hữu của tôi từ hồi chúng tôi năm tuổi. | 从五岁起，他就是我最好的哥们儿。
                no big deal | You broke a cup? It's no big deal. We have twenty. | nothing to worry about | chuyện nhỏ | 没什么大不了 | | Bạn làm vỡ cốc à? Chuyện nhỏ thôi. Nhà tôi có hai mươi cái. | 你打碎了一个杯子？没什么大不了，我们有二十个呢。
                freak out | Don't freak out, but there's a spider on your hat. | to suddenly become very scared or excited | hoảng lên, phát hoảng | 吓坏，抓狂 | face screaming in fear | Đừng hoảng lên nhé, nhưng có con nhện trên mũ bạn đấy. | 你可别吓坏了，你帽子上有只蜘蛛。
              `,
              quiz: {
                question: "A classmate walks past and says: “Hey, what's up?” What do you answer?",
                answers: [
                  {
                    text: "The sky.",
                    isCorrect: false,
                    explain: "True, and he might even laugh. But he only wanted to say hello.",
                  },
                  {
                    text: "Not much. You?",
                    isCorrect: true,
                    explain: "Right! It's just a greeting, so a short answer is enough.",
                  },
                  {
                    text: "I am very well, thank you.",
                    isCorrect: false,
                    explain: "That answers “How are you?” Besides, it's wearing a tie.",
                  },
                ],
              },
            },
            {
              name: "Broke until Friday",
              words: `
                broke | I can't go out tonight. I'm broke until payday. | having no money at all | cháy túi | 身无分文 | money with wings | Tối nay tôi không đi chơi được. Tôi cháy túi cho đến ngày nhận lương. | 今晚我没法出去玩。发工资之前，我身无分文。
                bucks | Can you lend me ten bucks until Friday? | a relaxed word for dollars | đô (đô la) | 美元，块 | dollar banknote | Bạn cho tôi vay mười đô đến thứ Sáu được không? | 能借我十美元吗？星期五还你。
                grab a bite | I'm hungry. Let's grab a bite before the movie. | to eat something quickly | ăn tạm gì đó | 随便吃点 | sandwich | Tôi đói rồi. Mình ăn tạm gì đó trước khi xem phim đi. | 我饿了，看电影前随便吃点吧。
                my bad | Oops, my bad! I took your umbrella by mistake. | sorry, I did that wrong | lỗi của tôi | 我的错 | person facepalming | Ối, lỗi của tôi! Tôi cầm nhầm ô của bạn. | 哎呀，我的错！我拿错了你的伞。
                rip-off | A tiny cookie for the price of a meal? What a rip-off! | something that costs far too much | giá chặt chém | 宰人，坑钱 | | Một cái bánh quy bé tí mà bằng giá cả bữa ăn? Đúng là chặt chém! | 一小块饼干要一顿饭的钱？真宰人！
              `,
              chat: [
                {
                  question: "I'm starving! Want to grab a bite?",
                  answer: "Sure! But I'm broke until Friday.",
                  hint: "Accept, but say that you have no money.",
                  instruction: "Say yes, but admit that you have no money.",
                  vi: "Hãy đồng ý, nhưng thú nhận là bạn hết tiền.",
                  zh: "答应他，但老实说你没钱。",
                },
                {
                  question: "No big deal, it's on me. Noodles or pizza?",
                  answer: "Noodles, please. You're the best!",
                  hint: "Choose, and say something nice.",
                  instruction: "Choose, and thank your friend.",
                  vi: "Hãy chọn món và cảm ơn bạn mình.",
                  zh: "选一样，并谢谢你的朋友。",
                },
                {
                  question: "Uh-oh. My wallet is still at home. My bad!",
                  answer: "No worries. Let's cook at my place!",
                  hint: "Stay relaxed, and find another way.",
                  instruction: "Save the evening.",
                  vi: "Hãy cứu vãn buổi tối.",
                  zh: "想办法挽救这个晚上。",
                },
              ],
            },
          ],
        },
      ],
    },
  ],
};
