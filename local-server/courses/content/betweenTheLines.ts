import type { CourseContent } from "./CourseContent";

export const betweenTheLines: CourseContent = {
  id: 115,
  title: "Between the lines",
  description: "Hear the smile behind a sentence, paint people and places, and tell a story that stays.",
  scene: "books",
  level: "6",
  englishLevel: "C1",
  tags: ["Culture", "English skills"],
  outcome: [
    "Hear irony and hints, and answer with a smile",
    "Describe people and places so that others can see them",
    "Talk about stories and movies, and write with style",
  ],
  outcomeVi: [
    "Nhận ra lời nói ngược và ẩn ý, rồi mỉm cười đáp lại",
    "Miêu tả con người và nơi chốn như hiện ra trước mắt",
    "Trò chuyện về truyện, về phim và viết có phong cách",
  ],
  publishedAt: "2025-07-14T08:00:00.000Z",
  groups: [
    {
      title: "It's how you say it",
      scene: "talk",
      units: [
        {
          title: "The music of a sentence",
          scene: "vinyl",
          lessons: [
            {
              name: "Tone of voice",
              words: `
                blunt | My blunt aunt says what others only think. | honest in a way that can hurt | thẳng thừng | 直言不讳的 | | Bà cô thẳng thừng của tôi nói ra những điều người khác chỉ dám nghĩ. | 我那直言不讳的姑妈，会把别人只敢想的话说出来。
                sincere | Her apology was sincere; she really meant every word. | really meaning what you say | chân thành | 真诚的 | | Lời xin lỗi của cô ấy rất chân thành; từng lời đều thật lòng. | 她的道歉很真诚，每句话都发自内心。
                playful | The message was playful, with a joke in every line. | not serious, and full of fun | tinh nghịch | 俏皮的 | | Tin nhắn ấy thật tinh nghịch, dòng nào cũng có một câu đùa. | 那条信息很俏皮，每一行都有个笑话。
                solemn | The judge read the decision in a slow, solemn voice. | very serious and formal | trang nghiêm | 庄严的 | | Vị thẩm phán đọc phán quyết bằng giọng chậm rãi, trang nghiêm. | 法官用缓慢而庄严的声音宣读了判决。
                patronizing | Don't be so patronizing; I can tie my own shoes. | talking to others as if they knew nothing | kẻ cả | 居高临下的 | | Đừng có giọng kẻ cả như thế; tôi tự buộc được dây giày mà. | 别这么居高临下，我自己会系鞋带。
              `,
              quiz: {
                question:
                  "You suggest a plan, and your colleague writes: “Fine. Do what you want.” How does she probably feel?",
                answers: [
                  {
                    text: "Happy, because she likes your plan",
                    isCorrect: false,
                    explain: "A happy person writes more than one cold “fine.”",
                  },
                  {
                    text: "Annoyed, and tired of arguing",
                    isCorrect: true,
                    explain: "Short, cold words often hide anger. Better ask her what worries her.",
                  },
                  {
                    text: "Relaxed, because you do all the work",
                    isCorrect: false,
                    explain: "The words could mean that, but the tone doesn't.",
                  },
                ],
              },
            },
            {
              name: "What nobody says",
              words: `
                unspoken | It's an unspoken rule, never said aloud: leave the last cookie. | understood by everybody without a word | ngầm, không nói ra | 心照不宣的 | | Đó là quy tắc ngầm, chưa ai từng nói thành lời: hãy chừa lại cái bánh quy cuối cùng. | 这是条心照不宣的规矩，从来没人说出口：最后一块饼干要留着。
                subtle | The difference is so subtle that most people miss it. | small and not easy to notice | tinh tế, khó nhận ra | 微妙的，不易察觉的 | | Sự khác biệt tinh tế đến mức hầu hết mọi người không nhận ra. | 差别非常微妙，大多数人都察觉不到。
                imply | I don't mean to imply that your cooking is bad. | to say something indirectly | ám chỉ, ngụ ý | 暗示 | | Tôi không có ý ám chỉ là bạn nấu ăn dở. | 我不是在暗示你做饭难吃。
                nuance | House and home differ only in nuance. | a very small difference in meaning | sắc thái | 细微差别 | | “Nhà” và “tổ ấm” chỉ khác nhau về sắc thái. | “房子”和“家”只有细微差别。
                euphemism | “Passed away” is a gentle euphemism for “died.” | a gentle word for a hard thing | cách nói giảm nói tránh | 委婉语 | | “Qua đời” là cách nói giảm nói tránh nhẹ nhàng của “chết”. | “走了”是“死了”的委婉语。
              `,
              chat: [
                {
                  question: "Oh, it's almost midnight! And you get up early tomorrow, don't you?",
                  answer: "You're right, I should get going.",
                  hint: "You're right, I should …",
                  instruction: "Your host is yawning. Agree, and say that you're leaving.",
                  vi: "Chủ nhà đang ngáp. Hãy đồng ý và nói rằng bạn sắp về.",
                  zh: "主人在打哈欠。同意他的话，说你该走了。",
                },
                {
                  question: "Already? What a pity! Here is your coat.",
                  answer: "Thank you for a lovely evening.",
                  hint: "Thank you for …",
                  instruction: "Thank your host.",
                  vi: "Hãy cảm ơn chủ nhà.",
                  zh: "感谢主人。",
                },
                {
                  question: "We should do this again sometime.",
                  answer: "I'd love to. Next time at my place!",
                  hint: "I'd love to. Next time …",
                  instruction: "Answer warmly, and invite your host.",
                  vi: "Hãy đáp lại thân tình và mời chủ nhà.",
                  zh: "热情地回答，并邀请主人。",
                },
              ],
            },
          ],
        },
        {
          title: "With a wink",
          scene: "cafe",
          lessons: [
            {
              name: "Just kidding",
              words: `
                ironic | It's ironic that the fire station burned down. | strangely opposite to what you would expect | trớ trêu | 讽刺的，具有讽刺意味的 | | Thật trớ trêu là trạm cứu hỏa lại bị cháy rụi. | 真讽刺，消防站竟然被烧毁了。
                tongue in cheek | Don't be angry; she only meant it tongue in cheek. | not meant seriously | nửa đùa nửa thật | 半开玩笑地 | | Đừng giận; cô ấy chỉ nói nửa đùa nửa thật thôi. | 别生气，她只是半开玩笑地说说。
                wry | With a wry smile, he thanked the rain for washing his car. | amused by something that went wrong | nửa vui nửa chua chát | 苦笑的，带点无奈的 | | Với nụ cười nửa vui nửa chua chát, anh ấy cảm ơn cơn mưa đã rửa xe giúp. | 他苦笑着感谢这场雨替他洗了车。
                deadpan | His face stayed deadpan while everybody else cried with laughter. | funny, but looking completely serious | tỉnh bơ | 一本正经地搞笑的 | neutral face | Mặt anh ấy vẫn tỉnh bơ trong khi mọi người cười chảy nước mắt. | 他一本正经地搞笑，别人都笑出了眼泪。
                banter | Their banter never stops: she teases him, he teases her. | friendly jokes that go back and forth | lời trêu đùa qua lại | 互相打趣 | | Hai người trêu đùa qua lại không ngừng: cô ấy chọc anh ấy, anh ấy chọc lại. | 他们俩互相打趣个没完：她逗他，他逗她。
              `,
              quiz: {
                question:
                  "You arrive an hour late. Your friend looks at the clock and says: “How nice of you to join us!” What does he mean?",
                answers: [
                  {
                    text: "“Thank you for coming.”",
                    isCorrect: false,
                    explain: "That's what the words say. The clock says something else.",
                  },
                  {
                    text: "“You should join a club.”",
                    isCorrect: false,
                    explain: "“Join us” only means to come and be with us.",
                  },
                  {
                    text: "“You're very late.”",
                    isCorrect: true,
                    explain: "That's irony: the words say one thing and mean another. Smile, and say sorry!",
                  },
                ],
              },
            },
            {
              name: "A sense of humor",
              words: `
                witty | A witty answer needs a quick mind, not a loud voice. | funny in a clever way | dí dỏm | 风趣的，机智的 | | Câu trả lời dí dỏm cần đầu óc nhanh nhạy, chứ không cần to tiếng. | 风趣的回答靠的是脑子快，不是嗓门大。
                slapstick | I love slapstick: pies in the face and banana peels. | comedy in which people fall and drop things | hài hình thể | 打闹喜剧 | | Tôi mê hài hình thể: bánh kem úp vào mặt và vỏ chuối trơn trượt. | 我喜欢打闹喜剧：奶油派糊脸，踩香蕉皮滑倒。
                hyperbole | “I've told you a million times” is hyperbole, not math. | words that make something sound bigger than it is | phép nói quá | 夸张的说法 | | “Tôi nói cả triệu lần rồi” là phép nói quá, không phải toán học. | “我跟你说过一百万遍了”是夸张的说法，不是数学。
                understatement | To call this storm a breeze is an understatement. | words that make something sound smaller than it is | cách nói giảm | 轻描淡写的说法 | | Gọi cơn bão này là gió nhẹ thì đúng là một cách nói giảm. | 把这场暴风雨叫作微风，真是轻描淡写。
                self-deprecating | His humor is self-deprecating: the joke is always on him. | laughing at your own weak points | tự trào | 自嘲的 | | Anh ấy hài hước theo kiểu tự trào: lúc nào cũng lấy mình ra đùa. | 他的幽默是自嘲式的：开的总是自己的玩笑。
              `,
              page: `<h2>Not bad at all</h2>
<p>Many English speakers like small words for big things:</p>
<ul><li><b>“Not bad!”</b> often means that it was very good.</li>
<li><b>“We have a small problem”</b> may mean that the kitchen is under water.</li>
<li><b>“I'm not a big fan”</b> means that I don't like it.</li></ul>
<p>So look at the face, too. It tells you how big the small word is.</p>`,
            },
          ],
        },
      ],
    },
    {
      title: "People and places",
      scene: "city",
      units: [
        {
          title: "Portraits",
          scene: "noodles",
          lessons: [
            {
              name: "What a character!",
              words: `
                eccentric | Our eccentric neighbor walks his duck on a red leash. | strange in an interesting way | lập dị | 古怪的 | | Ông hàng xóm lập dị của chúng tôi dắt vịt đi dạo bằng sợi dây đỏ. | 我们那位古怪的邻居用红绳牵着鸭子散步。
                down-to-earth | She's a star, but down-to-earth: she irons her own shirts. | simple and natural, not proud | giản dị, gần gũi | 朴实的，接地气的 | | Cô ấy là ngôi sao nhưng rất giản dị: tự ủi lấy áo sơ mi của mình. | 她是明星，却很接地气：衬衫都是自己熨。
                stubborn | My stubborn uncle is wrong, knows it, and won't admit it. | never changing your mind, whatever others say | bướng bỉnh | 固执的 | | Ông chú bướng bỉnh của tôi sai, biết mình sai, mà vẫn không chịu nhận. | 我那固执的叔叔错了，也知道自己错了，可就是不承认。
                meticulous | He is meticulous: not one comma is ever wrong. | very careful about every small detail | tỉ mỉ | 一丝不苟的 | | Anh ấy rất tỉ mỉ: không bao giờ sai một dấu phẩy. | 他一丝不苟，连一个逗号都不会错。
                aloof | He stays aloof at parties and speaks to nobody. | cool and distant with other people | xa cách | 冷淡的，疏远的 | | Ở các bữa tiệc, anh ấy luôn xa cách và chẳng nói chuyện với ai. | 聚会上他总是很冷淡，不跟任何人说话。
              `,
              talk: [
                {
                  question: "Who is the most interesting person you know?",
                  answer: "My grandmother. She's down-to-earth and very funny.",
                  hint: "My … She's / He's …",
                  instruction: "Describe somebody you know.",
                  vi: "Hãy miêu tả một người bạn biết.",
                  zh: "描述一个你认识的人。",
                },
                {
                  question: "What small habit makes this person special?",
                  answer: "She sings to her tomatoes every morning.",
                  hint: "She always … / He never …",
                  instruction: "Describe a small habit.",
                  vi: "Hãy miêu tả một thói quen nhỏ.",
                  zh: "描述一个小习惯。",
                },
              ],
            },
            {
              name: "Read the face",
              words: `
                frown | When I frown, deep lines appear on my forehead. | to pull your eyebrows together, looking unhappy | cau mày | 皱眉 | | Khi tôi cau mày, trên trán hiện lên những nếp nhăn sâu. | 我一皱眉，额头上就会出现深深的皱纹。
                blush | Compliments make me blush; my face turns as red as a tomato. | to turn red because you feel shy | đỏ mặt | 脸红 | flushed face | Cứ được khen là tôi đỏ mặt, đỏ như quả cà chua. | 一被夸奖我就脸红，红得像番茄。
                beam | She will beam with joy when she sees the puppy. | to smile widely because you are happy | cười rạng rỡ | 笑容满面 | beaming face with smiling eyes | Cô ấy sẽ cười rạng rỡ khi nhìn thấy chú cún con. | 看到小狗，她一定会高兴得笑容满面。
                glare | Don't glare at me with those angry eyes! | to look at somebody in a hard, unfriendly way | lườm, trừng mắt | 瞪，怒视 | | Đừng lườm tôi bằng đôi mắt giận dữ ấy! | 别用那双愤怒的眼睛瞪着我！
                smirk | Don't smirk just because you won the game! | to smile in a proud, annoying way | cười đắc ý | 得意地笑 | smirking face | Đừng có cười đắc ý chỉ vì bạn thắng ván này! | 别因为赢了这局就得意地笑！
              `,
              quiz: {
                question:
                  "You tell the story of your giant fish. Your friend raises one eyebrow. What does she think?",
                answers: [
                  {
                    text: "“I don't quite believe you.”",
                    isCorrect: true,
                    explain: "One raised eyebrow shows doubt. Make the fish a little smaller.",
                  },
                  {
                    text: "“I'm furious with you.”",
                    isCorrect: false,
                    explain: "Then both eyebrows would go down, not one up.",
                  },
                  {
                    text: "“I'm hungry.”",
                    isCorrect: false,
                    explain: "After so much fish? Perhaps, but eyebrows don't say that.",
                  },
                ],
              },
            },
          ],
        },
        {
          title: "Postcards",
          scene: "hills",
          lessons: [
            {
              name: "A place with charm",
              words: `
                breathtaking | The view is breathtaking: for a moment, I forgot to inhale. | so beautiful that you forget everything else | đẹp đến nghẹt thở | 美得令人屏息的 | | Cảnh đẹp đến nghẹt thở: trong phút chốc, tôi quên cả thở. | 景色美得令人屏息，我一时忘了吸气。
                bustling | Carts, voices, music: the bustling market never sleeps. | full of busy people | nhộn nhịp | 熙熙攘攘的 | | Xe đẩy, tiếng người, tiếng nhạc: khu chợ nhộn nhịp không bao giờ ngủ. | 推车声、说话声、音乐声：熙熙攘攘的市场从不休息。
                secluded | We found a secluded beach, with nobody else in sight. | quiet and far from other people | vắng vẻ, tách biệt | 僻静的 | | Chúng tôi tìm được một bãi biển vắng vẻ, không thấy bóng người nào khác. | 我们找到了一处僻静的海滩，看不到别的人影。
                run-down | The house is run-down: broken windows, and no roof. | in bad condition because nobody cares for it | xập xệ | 破败的 | derelict house | Ngôi nhà xập xệ lắm: cửa sổ vỡ, mái cũng không còn. | 那座房子很破败：窗户碎了，屋顶也没了。
                quaint | With lace curtains and a grandfather clock, the café looks quaint. | pretty in an old-fashioned way | cổ kính, xinh xắn | 古色古香的 | | Với rèm ren và chiếc đồng hồ quả lắc, quán cà phê trông thật cổ kính. | 挂着蕾丝窗帘，摆着老座钟，这家咖啡馆显得古色古香。
              `,
              quiz: {
                question: "An ad says: “Cozy apartment with lots of character.” What will you probably see?",
                answers: [
                  {
                    text: "A large, brand-new apartment",
                    isCorrect: false,
                    explain: "Then the ad would say “spacious” and “modern,” again and again.",
                  },
                  {
                    text: "A small, old apartment",
                    isCorrect: true,
                    explain: "In ads, “cozy” is a kind word for small, and “character” often comes with age.",
                  },
                  {
                    text: "An apartment full of actors",
                    isCorrect: false,
                    explain: "Actors play characters. Here, “character” means charm.",
                  },
                ],
              },
            },
            {
              name: "All your senses",
              words: `
                faint | There was a faint smell of coffee, almost gone. | so weak that you hardly notice it | thoang thoảng, yếu ớt | 淡淡的，微弱的 | | Có mùi cà phê thoang thoảng, gần như đã tan hết. | 有一股淡淡的咖啡香，几乎闻不到了。
                crisp | I love the crisp air of a frosty morning. | cold, dry and fresh | se lạnh, trong lành | 清爽的，清冽的 | | Tôi yêu không khí se lạnh của một buổi sáng đầy sương giá. | 我喜欢霜晨里清冽的空气。
                deafening | The drums were deafening; I couldn't hear my own voice. | extremely loud | đinh tai nhức óc | 震耳欲聋的 | | Tiếng trống đinh tai nhức óc; tôi không nghe nổi giọng của chính mình. | 鼓声震耳欲聋，我连自己的声音都听不见。
                musty | Open a window! These old, wet books smell musty. | smelling of old, wet things | ẩm mốc | 有霉味的 | | Mở cửa sổ ra đi! Mấy cuốn sách cũ bị ướt này có mùi ẩm mốc. | 快开窗！这些受潮的旧书有股霉味。
                eerie | No wind, no birds: an eerie silence filled the forest. | strange and a little frightening | rờn rợn | 诡异的 | | Không gió, không chim: một sự im lặng rờn rợn bao trùm khu rừng. | 没有风，没有鸟，森林里一片诡异的寂静。
              `,
              poll: {
                question: "Which smell takes you back to your childhood?",
                answers: ["Fresh bread", "Rain on a hot street", "Old books", "Grandma's kitchen"],
              },
            },
          ],
        },
      ],
    },
    {
      title: "A good story",
      scene: "books",
      units: [
        {
          title: "Page and screen",
          scene: "whale",
          lessons: [
            {
              name: "Once upon a time",
              words: `
                plot | The plot is simple: a dog looks for its home. | what happens in a story | cốt truyện | 情节 | | Cốt truyện rất đơn giản: một chú chó đi tìm nhà của mình. | 情节很简单：一只狗在寻找自己的家。
                twist | What a twist: the detective himself was the thief! | a sudden change that nobody expected | cú ngoặt bất ngờ | 反转 | | Đúng là một cú ngoặt bất ngờ: chính thám tử lại là tên trộm! | 真是个大反转：侦探自己就是小偷！
                suspense | The movie is full of suspense: I forgot to breathe. | nervous waiting for what comes next | sự hồi hộp | 悬念 | | Bộ phim đầy hồi hộp: tôi quên cả thở. | 这部电影充满悬念，我连呼吸都忘了。
                narrator | The story has an unusual narrator: an old clock tells it. | the voice that leads you through a story | người kể chuyện | 叙述者 | | Câu chuyện có một người kể chuyện khác thường: một chiếc đồng hồ cũ. | 这个故事的叙述者很特别：讲故事的是一座老钟。
                cliffhanger | Does he survive? The episode ends there: what a cliffhanger! | an exciting ending without an answer | cái kết bỏ lửng | 吊人胃口的结尾 | | Anh ấy có sống sót không? Tập phim hết ở đó: đúng là một cái kết bỏ lửng! | 他活下来了吗？这一集到这儿就没了，真是吊人胃口的结尾！
              `,
              quiz: {
                question: "Your friend is reading a mystery that you have just finished. What do you say?",
                answers: [
                  {
                    text: "Don't worry, it was the doctor.",
                    isCorrect: false,
                    explain: "That's a spoiler! Three hundred pages of suspense are gone.",
                  },
                  {
                    text: "It gets even better after the funeral.",
                    isCorrect: false,
                    explain: "Which funeral? Now your friend counts who is still alive.",
                  },
                  {
                    text: "No spoilers, but don't stop now!",
                    isCorrect: true,
                    explain: "You kept the secret and made the book more exciting.",
                  },
                ],
              },
            },
            {
              name: "At the movies",
              words: `
                cast | The cast is wonderful, even the man who plays the tree. | all the actors in a movie or play | dàn diễn viên | 演员阵容 | | Dàn diễn viên thật tuyệt vời, kể cả anh đóng vai cái cây. | 演员阵容非常棒，连演树的那个人都很出色。
                gripping | The movie was so gripping that I forgot my popcorn. | so exciting that you cannot stop watching | lôi cuốn, gay cấn | 扣人心弦的 | | Bộ phim lôi cuốn đến mức tôi quên cả bỏng ngô. | 电影太扣人心弦了，我连爆米花都忘了吃。
                sequel | The hero died in part one, so who needs a sequel? | a movie that continues an earlier story | phần tiếp theo | 续集 | | Nhân vật chính chết ngay ở phần một rồi, còn cần phần tiếp theo làm gì? | 主角在第一部就死了，谁还需要续集呢？
                flop | The movie was a flop: they sold eleven tickets. | something that fails completely | thất bại thảm hại | 彻底失败的作品 | | Bộ phim là một thất bại thảm hại: họ chỉ bán được mười một vé. | 这部电影彻底失败了：只卖出了十一张票。
                tearjerker | Bring tissues: this movie is a real tearjerker. | a very sad movie that makes people cry | phim lấy nước mắt | 催泪片 | | Nhớ mang khăn giấy: đây đúng là phim lấy nước mắt. | 带上纸巾，这是一部不折不扣的催泪片。
              `,
              chat: [
                {
                  question: "You saw the new movie last night! How was it?",
                  answer: "Gripping! I forgot to eat my popcorn.",
                  hint: "Gripping! / A bit slow. / …",
                  instruction: "Say how you liked the movie.",
                  vi: "Hãy nói bạn thấy phim thế nào.",
                  zh: "说说你觉得这部电影怎么样。",
                },
                {
                  question: "And the actors?",
                  answer: "They're a wonderful cast, especially the dog.",
                  hint: "They're a … cast.",
                  instruction: "Talk about the actors.",
                  vi: "Hãy nói về diễn viên.",
                  zh: "谈谈演员。",
                },
                {
                  question: "Should I watch it, too?",
                  answer: "Definitely, but take tissues. It's a tearjerker.",
                  hint: "Definitely, but …",
                  instruction: "Recommend it, with a small warning.",
                  vi: "Hãy khuyên bạn xem, kèm một lời cảnh báo nhỏ.",
                  zh: "推荐这部电影，并给个小提醒。",
                },
              ],
            },
          ],
        },
        {
          title: "With style",
          scene: "rain",
          lessons: [
            {
              name: "Paint with words",
              words: `
                vivid | Her story was so vivid that I could smell the sea. | clear and full of life | sống động | 生动的 | | Câu chuyện của cô ấy sống động đến mức tôi như ngửi thấy mùi biển. | 她讲的故事太生动了，我仿佛闻到了大海的气味。
                vague | Somewhere, somehow, sometime: his plans are always vague. | not clear or exact | mơ hồ | 含糊的 | | Đâu đó, cách nào đó, lúc nào đó: kế hoạch của anh ấy luôn mơ hồ. | 某个地方、某种办法、某个时候：他的计划总是很含糊。
                catchy | The song is so catchy that I hum it all day. | nice to hear and easy to remember | bắt tai, dễ nhớ | 朗朗上口的 | | Bài hát bắt tai đến mức tôi ngân nga cả ngày. | 这首歌太朗朗上口了，我哼了一整天。
                metaphor | Time isn't really a river; that's just a metaphor. | calling one thing another to paint a picture | phép ẩn dụ | 隐喻，比喻 | | Thời gian đâu phải dòng sông thật; đó chỉ là phép ẩn dụ. | 时间并不真的是一条河，那只是个比喻。
                rhyme | Moon and June rhyme, so songwriters love them. | to end with the same sound | vần với nhau | 押韵 | | “Moon” và “June” vần với nhau nên người viết nhạc rất thích. | “moon”和“June”押韵，所以写歌的人很喜欢它们。
              `,
              quiz: {
                question: "A friend writes: “My office is a zoo today.” What does she mean?",
                answers: [
                  {
                    text: "There are animals in her office.",
                    isCorrect: false,
                    explain: "Only if you take it word for word. Leave the bananas at home.",
                  },
                  {
                    text: "It is loud and chaotic there.",
                    isCorrect: true,
                    explain: "One metaphor paints all the noise and running around.",
                  },
                  {
                    text: "Visitors are welcome today.",
                    isCorrect: false,
                    explain: "In a zoo, yes. In her office, better wait until tomorrow.",
                  },
                ],
              },
            },
            {
              name: "Find your voice",
              words: `
                draft | My first draft is messy, but nobody has to see it. | an early version of a text | bản nháp | 草稿 | | Bản nháp đầu tiên của tôi rất lộn xộn, nhưng đâu ai phải xem nó. | 我的第一份草稿很乱，不过没人非看不可。
                concise | Please be concise: one page, not ten. | short and clear | ngắn gọn, súc tích | 简洁的 | | Xin hãy viết ngắn gọn: một trang thôi, đừng mười trang. | 请写得简洁些：一页，不是十页。
                proofread | Always proofread your text; I once misspelled my own name. | to check for mistakes in writing | đọc soát lỗi | 校对 | | Luôn đọc soát lỗi bài viết nhé; có lần tôi viết sai cả tên mình. | 写完一定要校对，我有一次连自己的名字都写错了。
                eloquent | Her eloquent speech moved even the sleepy back row to tears. | speaking in a beautiful and powerful way | hùng hồn | 雄辩动人的 | | Bài phát biểu hùng hồn của cô ấy khiến cả hàng ghế cuối đang ngái ngủ cũng rơi nước mắt. | 她雄辩动人的演讲，连后排昏昏欲睡的人都感动得流泪。
                flowery | His style is flowery: every sunset gets twelve adjectives. | with too many beautiful words | hoa mỹ | 辞藻华丽的 | | Văn anh ấy hoa mỹ lắm: cảnh hoàng hôn nào cũng được tặng mười hai tính từ. | 他的文风辞藻华丽：每次日落都要配上十二个形容词。
              `,
              page: `<h2>Fewer words, more power</h2>
<p>Good writers write long, and then they cut. These long phrases have short sisters:</p>
<ul><li>due to the fact that → <b>because</b></li>
<li>at this point in time → <b>now</b></li>
<li>in the event that → <b>if</b></li></ul>
<p>Then read your text aloud. Where you run out of breath, a period is missing.</p>`,
            },
          ],
        },
      ],
    },
  ],
};
