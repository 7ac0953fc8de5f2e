import type { CourseContent } from "./CourseContent";

export const makeYourPoint: CourseContent = {
  id: 114,
  title: "Make your point",
  description: "From a strong first sentence to the last word, with a final exam and a certificate.",
  scene: "stage",
  level: "5",
  englishLevel: "C1",
  tags: ["Work", "English skills"],
  hasCertificate: true,
  outcome: [
    "Give a talk that people enjoy following",
    "Argue and negotiate without losing friends",
    "Say how sure you are, and sum up in one sentence",
  ],
  outcomeVi: [
    "Trình bày lôi cuốn và dễ theo dõi",
    "Tranh luận và đàm phán mà không mất bạn",
    "Nói rõ mình chắc chắn đến đâu và tóm ý trong một câu",
  ],
  publishedAt: "2025-07-07T08:00:00.000Z",
  groups: [
    {
      title: "Take the floor",
      scene: "talk",
      hasShortCut: true,
      units: [
        {
          title: "In front of the room",
          scene: "talk",
          lessons: [
            {
              name: "Lead the way",
              words: `
                outline | First, let me outline the plan in three short steps. | to describe the main parts before the details | trình bày sơ lược | 概述 | | Trước tiên, để tôi trình bày sơ lược kế hoạch qua ba bước ngắn. | 首先，我用三个简短的步骤来概述这个计划。
                digress | Sorry, I digress. Back to the budget, not my vacation! | to leave your subject while you are talking | nói lạc đề | 跑题 | | Xin lỗi, tôi lạc đề rồi. Quay lại ngân sách thôi, không phải kỳ nghỉ của tôi! | 抱歉，我跑题了。说回预算，不说我的假期了！
                touch on | My talk is about food; I'll only briefly touch on sleep. | to mention something in a few words | nói lướt qua, đề cập qua | 简单提及 | | Bài nói của tôi bàn về ăn uống; giấc ngủ thì tôi chỉ nói lướt qua thôi. | 我讲的是饮食，睡眠只会简单提及。
                elaborate on | That was very short. Could you elaborate on your idea? | to explain something with more details | nói chi tiết hơn về | 详细说明 | | Ngắn quá. Bạn nói chi tiết hơn về ý tưởng của mình được không? | 你讲得太简短了，能详细说明一下你的想法吗？
                move on to | From costs, we now move on to the schedule. | to start talking about the next thing | chuyển sang | 接着讲 | | Xong phần chi phí, giờ ta chuyển sang lịch trình. | 费用讲完了，我们接着讲日程安排。
              `,
              quiz: {
                question:
                  "In the middle of your talk, somebody asks about costs. Your slide on costs comes last. What do you say?",
                answers: [
                  {
                    text: "Good question. I'll be back in a few minutes.",
                    isCorrect: false,
                    explain: "Now everybody thinks that you are leaving the room.",
                  },
                  {
                    text: "Good question. I'll come back to that in a few minutes.",
                    isCorrect: true,
                    explain: "You thank the person, and you keep your order.",
                  },
                  {
                    text: "Please don't interrupt me.",
                    isCorrect: false,
                    explain: "Correct English, cold room: nobody will ask you anything again.",
                  },
                ],
              },
            },
            {
              name: "Calm on stage",
              words: `
                stage fright | Her knees shake before every speech; she has stage fright. | the fear of speaking or acting before people | chứng sợ sân khấu | 怯场 | | Trước mỗi bài phát biểu, đầu gối cô ấy lại run; cô ấy mắc chứng sợ sân khấu. | 每次演讲前她的膝盖都会发抖，她怯场。
                eye contact | Look up from your notes and make eye contact. | when two people look straight at each other | giao tiếp bằng mắt | 眼神交流 | eyes | Hãy rời mắt khỏi tờ ghi chú và giao tiếp bằng mắt với người nghe. | 别只看讲稿，抬起头来和听众进行眼神交流。
                rehearse | I rehearse every speech at home, in front of the mirror. | to practice before people watch you | tập dượt | 排练 | | Bài phát biểu nào tôi cũng tập dượt ở nhà, trước gương. | 每次演讲，我都先在家对着镜子排练。
                captivate | A good story can captivate a room full of tired people. | to hold everybody's attention completely | cuốn hút | 深深吸引 | | Một câu chuyện hay có thể cuốn hút cả căn phòng đầy người đang mệt. | 一个好故事能深深吸引满屋子疲惫的人。
                gesture | A wave is a friendly gesture that means hello. | a movement that says something without words | cử chỉ | 手势 | waving hand | Vẫy tay là một cử chỉ thân thiện, có nghĩa là xin chào. | 挥手是一个友好的手势，意思是“你好”。
              `,
              page: `<h2>Let the silence work</h2>
<p>Nervous speakers hurry. Good speakers stop for a second in three places:</p>
<ul><li><b>After a question:</b> “What will it cost us? … Nothing.”</li>
<li><b>Before the key word:</b> “We need one thing: … time.”</li>
<li><b>After a number:</b> “Nine out of ten said yes. …” Now everybody can picture it.</li></ul>
<p>Say the most important word a little louder and longer, too. The others can stay soft.</p>`,
            },
          ],
        },
        {
          title: "Numbers that talk",
          scene: "saturn",
          lessons: [
            {
              name: "Ups and downs",
              words: `
                soar | On opening day, sales soar from zero to nine hundred. | to rise very fast and very high | tăng vọt | 猛增，飙升 | chart increasing | Trong ngày khai trương, doanh số tăng vọt từ không lên chín trăm. | 开业当天，销量从零猛增到九百。
                plummet | One bad review made our bookings plummet from ninety to ten. | to fall very fast and very far | lao dốc | 暴跌 | chart decreasing | Một lời chê đã khiến lượng đặt chỗ của chúng tôi lao dốc từ chín mươi xuống mười. | 一条差评就让我们的预订量从九十个暴跌到十个。
                rebound | After the fall, prices slowly rebound to their old level. | to rise again after a bad time | tăng trở lại, phục hồi | 回升 | | Sau đợt giảm, giá dần dần tăng trở lại mức cũ. | 下跌之后，价格慢慢回升到原来的水平。
                fluctuate | Egg prices fluctuate: up on Monday, down on Tuesday. | to go up and down again and again | lên xuống thất thường | 波动 | | Giá trứng lên xuống thất thường: thứ Hai tăng, thứ Ba giảm. | 鸡蛋价格一直在波动：星期一涨，星期二跌。
                level off | The curve became flat: sales began to level off. | to stop rising or falling and stay even | chững lại | 趋于平稳 | | Đường biểu diễn nằm ngang: doanh số bắt đầu chững lại. | 曲线变平了：销量开始趋于平稳。
              `,
              quiz: {
                question: "Last month you had 100 visitors, and this month 120. What do you report?",
                answers: [
                  {
                    text: "Visitor numbers rose to 20 percent.",
                    isCorrect: false,
                    explain: "“To” gives the new number, and that is 120 visitors.",
                  },
                  {
                    text: "Visitor numbers rose by 120 percent.",
                    isCorrect: false,
                    explain: "Wonderful! But then you would have 220 visitors now.",
                  },
                  {
                    text: "Visitor numbers rose by 20 percent.",
                    isCorrect: true,
                    explain: "“By” gives the difference: 20 more for every 100.",
                  },
                ],
              },
            },
            {
              name: "More or less",
              words: `
                upwards of | Our café is always full: upwards of two hundred guests a day! | more than a certain number | trên, không dưới (một con số) | 不止，……以上 | | Quán cà phê của chúng tôi lúc nào cũng đông: không dưới hai trăm khách mỗi ngày! | 我们的咖啡馆总是坐得满满的：每天不止两百位客人！
                the bulk of | She did the bulk of the work; we only made coffee. | by far the biggest part | phần lớn | 大部分 | | Cô ấy làm phần lớn công việc; chúng tôi chỉ pha cà phê. | 大部分工作是她做的，我们只泡了咖啡。
                a fraction of | The new lamp needs only a fraction of the old one's power. | a very small part | một phần nhỏ của | 一小部分 | | Chiếc đèn mới chỉ cần một phần nhỏ lượng điện của chiếc cũ. | 新灯的耗电量只有旧灯的一小部分。
                give or take | She must be eighty, give or take a year. | perhaps a little more or a little less | xê dịch chút ít | 上下，左右 | | Chắc bà ấy tám mươi tuổi, xê dịch chừng một năm. | 她应该有八十岁了，上下差不了一岁。
                outnumber | In our office, the plants outnumber the people, ten to four. | to be more than another group | đông hơn, nhiều hơn | 数量超过 | | Ở văn phòng chúng tôi, cây nhiều hơn người, mười so với bốn. | 在我们办公室，植物的数量超过了人：十比四。
              `,
              chat: [
                {
                  question: "So, how did the guests like the new menu?",
                  answer: "The bulk of them loved it.",
                  hint: "The bulk of them …",
                  instruction: "Most of your two hundred guests liked it. Tell your colleague.",
                  vi: "Phần lớn trong hai trăm khách đều thích. Hãy cho đồng nghiệp biết.",
                  zh: "两百位客人里，大多数都喜欢。告诉同事吧。",
                },
                {
                  question: "Great! And how many want the old menu back?",
                  answer: "Only a fraction of them: ten people, give or take.",
                  hint: "Only a fraction of them: …",
                  instruction: "Give a small number.",
                  vi: "Hãy nêu một con số nhỏ.",
                  zh: "说一个小数目。",
                },
                {
                  question: "How often do they eat here?",
                  answer: "Twice a month on average.",
                  hint: "… on average",
                  instruction: "Say how often they come.",
                  vi: "Hãy nói họ đến thường xuyên ra sao.",
                  zh: "说说他们多久来一次。",
                },
              ],
            },
          ],
        },
      ],
    },
    {
      title: "Win them over",
      scene: "cafe",
      hasShortCut: true,
      units: [
        {
          title: "Build your case",
          scene: "books",
          lessons: [
            {
              name: "Good reasons",
              words: `
                back up | Can you back up your claim with numbers? | to support what you say | chứng minh, củng cố | 用事实支持 | | Bạn có thể dùng số liệu để chứng minh điều mình nói không? | 你能用数据来支持你的说法吗？
                assumption | That's only an assumption; nobody has asked the customers. | something you treat as a fact without checking it | giả định | 假设 | | Đó chỉ là giả định thôi; đã ai hỏi khách hàng đâu. | 那只是个假设，还没有人问过顾客。
                anecdotal | One happy customer proves little; that's only anecdotal evidence. | based on single stories, not on research | chỉ dựa trên vài câu chuyện riêng lẻ | 仅凭个例的 | | Một khách hàng hài lòng chưa chứng minh được gì nhiều; đó chỉ là bằng chứng từ một chuyện riêng lẻ. | 一位满意的顾客说明不了什么，那只是仅凭个例的证据。
                far-fetched | Aliens ate your homework? That sounds far-fetched to me. | very hard to believe | khó tin, hoang đường | 离谱的，牵强的 | | Người ngoài hành tinh ăn mất bài tập của bạn à? Nghe khó tin quá. | 外星人吃了你的作业？听起来太离谱了。
                compelling | Her reasons were so compelling that everybody said yes. | so strong that you have to agree | đầy thuyết phục | 令人信服的 | | Lý lẽ của cô ấy thuyết phục đến mức ai cũng đồng ý. | 她的理由太令人信服了，大家都同意了。
              `,
              quiz: {
                question:
                  "Ice cream sales and sunburns rise in the same month. “Ice cream causes sunburn!” says a colleague. What is the best answer?",
                answers: [
                  {
                    text: "They rise together, but sunny weather is behind both.",
                    isCorrect: true,
                    explain: "Two things can rise together, and neither has to cause the other.",
                  },
                  {
                    text: "Then we should stop selling ice cream.",
                    isCorrect: false,
                    explain: "Please don't! The ice cream is innocent.",
                  },
                  {
                    text: "Your numbers must be wrong.",
                    isCorrect: false,
                    explain: "The numbers may be fine. Only the conclusion came too fast.",
                  },
                ],
              },
            },
            {
              name: "Find the weak spot",
              words: `
                flaw | The plan has one flaw: nobody has a boat. | a mistake or weakness in something | lỗ hổng | 漏洞，缺陷 | | Kế hoạch có một lỗ hổng: chẳng ai có thuyền. | 这个计划有一个漏洞：谁都没有船。
                contradict | First yes, then no: you contradict yourself all the time! | to say the opposite | nói ngược lại, mâu thuẫn với | 与……相矛盾 | | Lúc thì có, lúc thì không: bạn cứ tự mâu thuẫn với mình suốt! | 一会儿说是，一会儿说不是：你总是自相矛盾！
                overlook | Tired eyes overlook mistakes, so read it again tomorrow. | to not notice something | bỏ sót | 忽略，漏看 | | Mắt mỏi dễ bỏ sót lỗi, nên mai hãy đọc lại nhé. | 眼睛累了容易漏看错误，所以明天再读一遍吧。
                undermine | One lie can undermine the trust of many years. | to make something less strong or certain | làm lung lay | 动摇，削弱 | | Một lời nói dối có thể làm lung lay niềm tin của bao năm. | 一个谎言就可能动摇多年的信任。
                beside the point | The color is beside the point; the car doesn't start! | not important for what you are discussing | ngoài lề, không liên quan | 无关紧要的 | | Màu sắc chỉ là chuyện ngoài lề; xe có nổ máy đâu! | 颜色无关紧要，这辆车根本发动不了！
              `,
              poll: {
                question: "What wins an argument most often?",
                answers: ["Good facts", "A calm voice", "A good story", "A little patience"],
              },
            },
          ],
        },
        {
          title: "Meet in the middle",
          scene: "market",
          lessons: [
            {
              name: "Give and take",
              words: `
                compromise | You want tea, I want coffee: hot chocolate is our compromise. | something between what two people want | giải pháp dung hòa | 折中办法，妥协 | | Bạn muốn trà, tôi muốn cà phê: sô cô la nóng là giải pháp dung hòa. | 你要茶，我要咖啡：热巧克力就是我们的折中办法。
                leverage | Three other buyers are waiting; that gives us leverage. | an advantage that helps you get what you want | lợi thế đàm phán | 谈判筹码 | | Ba người mua khác đang chờ; điều đó cho ta lợi thế đàm phán. | 还有三位买家在等，这给了我们谈判筹码。
                sweeten the deal | To sweeten the deal, they offered us free delivery. | to make an offer more attractive | làm lời đề nghị thêm hấp dẫn | 给交易加点甜头 | | Để lời đề nghị thêm hấp dẫn, họ miễn phí giao hàng cho chúng tôi. | 为了给这笔交易加点甜头，他们提出免费送货。
                counteroffer | Their price was too high, so we sent a lower counteroffer. | a different price that you suggest in reply | giá trả lại, đề nghị đáp lại | 还价 | | Giá họ đưa ra quá cao nên chúng tôi gửi một đề nghị đáp lại thấp hơn. | 他们开价太高，所以我们还价还得低一些。
                deadlock | Neither side gave in, and the talks ended in deadlock. | when neither side moves and nothing happens | thế bế tắc | 僵局 | | Không bên nào nhượng bộ, và cuộc đàm phán rơi vào thế bế tắc. | 双方都不让步，谈判陷入了僵局。
              `,
              quiz: {
                question:
                  "A customer asks for ten percent off. You would agree, but only for a bigger order. What do you say?",
                answers: [
                  {
                    text: "We'll give you ten percent off. Would you like to order more?",
                    isCorrect: false,
                    explain: "Too late! You gave your gift before you asked for anything.",
                  },
                  {
                    text: "Ten percent? Never!",
                    isCorrect: false,
                    explain: "The door is closed now, but you wanted to say yes.",
                  },
                  {
                    text: "If you ordered fifty, we could give you ten percent off.",
                    isCorrect: true,
                    explain: "“If you …, we could …” gives something and asks for something.",
                  },
                ],
              },
            },
            {
              name: "Seal the deal",
              words: `
                give in | She begged for an hour, but her parents didn't give in. | to finally say yes after saying no | nhượng bộ, xuôi lòng | 让步 | | Cô bé nài nỉ cả tiếng đồng hồ, nhưng bố mẹ vẫn không nhượng bộ. | 她央求了一个小时，可父母就是不让步。
                shake on it | You cook, I do the dishes: let's shake on it! | to take each other's hand to show you agree | bắt tay thống nhất | 握手成交 | handshake | Bạn nấu ăn, tôi rửa bát: bắt tay thống nhất nhé! | 你做饭，我洗碗：握手成交吧！
                fine print | The fine print was so tiny that I needed a magnifying glass. | the very small text in a contract | phần chữ nhỏ trong hợp đồng | 合同里的小字条款 | | Phần chữ nhỏ trong hợp đồng bé đến mức tôi phải dùng kính lúp. | 合同里的小字条款太小了，我得用放大镜看。
                binding | Once we both sign, the contract is binding. | that you must keep by law | có giá trị ràng buộc | 有约束力的 | | Khi cả hai đã ký, hợp đồng có giá trị ràng buộc. | 我们双方一签字，合同就有约束力了。
                haggle | At the flea market, people haggle over every old chair. | to ask again and again for a lower price | mặc cả | 讨价还价 | | Ở chợ đồ cũ, người ta mặc cả từng chiếc ghế cũ. | 在跳蚤市场，人们会为每一把旧椅子讨价还价。
              `,
              chat: [
                {
                  question: "We need the translation by Monday.",
                  answer: "Monday is tight. Could we say Wednesday?",
                  hint: "Monday is tight. Could we say …?",
                  instruction: "Ask politely for two more days.",
                  vi: "Hãy lịch sự xin thêm hai ngày.",
                  zh: "礼貌地请求再宽限两天。",
                },
                {
                  question: "Wednesday is late for us. What could you do by Monday?",
                  answer: "If you could wait for the last chapter, I'd send the rest on Monday.",
                  hint: "If you could wait for …, I'd …",
                  instruction: "Offer a part of the work for Monday.",
                  vi: "Hãy đề nghị giao một phần vào thứ Hai.",
                  zh: "提出星期一先交一部分。",
                },
                {
                  question: "That works for us. Shall we put it in writing?",
                  answer: "Yes, please. I'll send you the terms today.",
                  hint: "Yes, please. I'll send you …",
                  instruction: "Agree, and promise the next step.",
                  vi: "Hãy đồng ý và hứa bước tiếp theo.",
                  zh: "表示同意，并承诺下一步。",
                },
              ],
            },
          ],
        },
      ],
    },
    {
      title: "Think it through",
      scene: "hills",
      hasShortCut: true,
      units: [
        {
          title: "How sure are you?",
          scene: "rain",
          lessons: [
            {
              name: "Beyond doubt",
              words: `
                convinced | I'm convinced that the key is in the car. | completely sure that something is true | tin chắc | 确信的 | | Tôi tin chắc chìa khóa ở trong xe. | 我确信钥匙在车里。
                bound to | You left the cake alone with the dog? It's bound to disappear! | certain to do something | thế nào cũng, chắc chắn sẽ | 肯定会 | | Bạn để cái bánh lại một mình với con chó à? Thế nào nó cũng biến mất! | 你让蛋糕和狗单独待在一起？蛋糕肯定会消失！
                rest assured | You can rest assured that your plants are in good hands. | to stop worrying because all is well | yên tâm | 尽管放心 | | Bạn có thể yên tâm là cây của bạn đang được chăm sóc chu đáo. | 你尽管放心，你的植物有人好好照顾。
                inevitable | Nobody can avoid mistakes; they are simply inevitable. | impossible to avoid | không thể tránh khỏi | 不可避免的 | | Chẳng ai là không mắc lỗi; đó là điều không thể tránh khỏi. | 没有人能不犯错，这是不可避免的。
                conclusive | The photo is conclusive: the cat did steal the fish. | that proves something once and for all | không thể chối cãi | 确凿的 | | Bức ảnh là bằng chứng không thể chối cãi: đúng là con mèo đã trộm cá. | 照片就是确凿的证据：鱼确实是猫偷的。
              `,
              quiz: {
                question:
                  "The lights are off, and nobody opens the door. You are almost certain that your friends are on vacation. What do you say?",
                answers: [
                  {
                    text: "They must be away.",
                    isCorrect: true,
                    explain: "Here, “must” is a conclusion from what you see.",
                  },
                  {
                    text: "They must go away.",
                    isCorrect: false,
                    explain: "That is an order. Your poor friends!",
                  },
                  {
                    text: "They can't be away.",
                    isCorrect: false,
                    explain: "“Can't be” means the opposite: you are sure that they are at home.",
                  },
                ],
              },
            },
            {
              name: "Maybe, maybe not",
              words: `
                skeptical | I'm skeptical of emails that promise me free gold. | not believing something easily | hoài nghi | 持怀疑态度的 | | Tôi luôn hoài nghi những email hứa tặng vàng miễn phí. | 对那些说要免费送黄金的邮件，我一向持怀疑态度。
                hunch | I can't prove it; it's just a hunch. | a feeling, without proof, that something is true | linh cảm | 直觉，预感 | | Tôi không chứng minh được; đó chỉ là linh cảm thôi. | 我没法证明，这只是一种直觉。
                tentative | The date is only tentative; it may still change. | planned, but not certain yet | dự kiến, tạm thời | 暂定的 | | Ngày này chỉ là dự kiến; vẫn có thể thay đổi. | 日期只是暂定的，还可能变。
                on the fence | Sea or mountains? I'm still on the fence. | not able to choose between two sides | lưỡng lự | 犹豫不决 | | Biển hay núi? Tôi vẫn còn lưỡng lự. | 去海边还是去山里？我还在犹豫不决。
                with a grain of salt | Take his fishing stories with a grain of salt. | how you take stories you don't fully believe | dè dặt, không tin hoàn toàn | 有保留地，半信半疑 | | Chuyện câu cá của anh ấy thì nghe vậy thôi, đừng tin hết. | 他的钓鱼故事听听就好，别全信。
              `,
              page: `<h2>Careful, not weak</h2>
<p>Experts rarely say “always” or “never.” A few small words keep a sentence true:</p>
<ul><li>Plants <b>tend to</b> grow toward the light.</li>
<li>The numbers <b>seem to</b> be right.</li>
<li><b>As far as I know</b>, the office is open today.</li></ul>
<p>One of them is enough. “It might perhaps possibly be true” says nothing at all.</p>`,
            },
          ],
        },
        {
          title: "The last word",
          scene: "train",
          lessons: [
            {
              name: "The short version",
              words: `
                recap | Before we go home, let me recap what we decided. | to repeat only the main points | điểm lại, tóm lại | 简要回顾 | | Trước khi ra về, để tôi điểm lại những gì chúng ta đã quyết định. | 回家之前，我来简要回顾一下我们的决定。
                boil down to | All your questions boil down to one: who pays? | to be, at heart, about one thing | rút lại là | 归结为 | | Mọi câu hỏi của bạn rút lại là: ai trả tiền? | 你所有的问题都可以归结为一个：谁付钱？
                takeaway | What was your main takeaway from her talk? | an idea worth remembering | điều đọng lại, bài học rút ra | 收获，要点 | | Điều đọng lại nhất với bạn từ bài nói của cô ấy là gì? | 听了她的演讲，你最大的收获是什么？
                bottom line | Lovely design, but the bottom line is: we can't afford it. | the fact that matters most in the end | điều cốt lõi | 最关键的一点 | | Thiết kế đẹp đấy, nhưng điều cốt lõi là: chúng ta không đủ tiền. | 设计很漂亮，但最关键的一点是：我们负担不起。
                in a nutshell | The whole report, in a nutshell, says: drink more water. | in very few words | nói ngắn gọn | 简而言之 | | Cả bản báo cáo, nói ngắn gọn, là: hãy uống nhiều nước hơn. | 整份报告简而言之就是：多喝水。
              `,
              quiz: {
                question:
                  "Your boss has three minutes and asks: “What's the bottom line?” What does she want to hear?",
                answers: [
                  {
                    text: "The last line of your report",
                    isCorrect: false,
                    explain:
                      "That is where the phrase comes from: the last line of the accounts shows the result.",
                  },
                  {
                    text: "The result that matters most",
                    isCorrect: true,
                    explain: "Give her one clear sentence. The details can wait until she asks.",
                  },
                  {
                    text: "Every detail, from the beginning",
                    isCorrect: false,
                    explain: "In three minutes? Take a deep breath, and then take the shortcut.",
                  },
                ],
              },
            },
            {
              name: "A good ending",
              words: `
                food for thought | It won't fill your stomach, but her question is food for thought. | an idea that keeps your mind busy | điều đáng suy ngẫm | 值得深思的事 | | Không làm no bụng được, nhưng câu hỏi của cô ấy là điều đáng suy ngẫm. | 她的问题填不饱肚子，却是值得深思的事。
                follow up | Nobody answered my email, so I'll follow up tomorrow. | to get in touch again later | liên hệ lại | 跟进 | | Không ai trả lời email của tôi, nên mai tôi sẽ liên hệ lại. | 没人回复我的邮件，所以我明天再跟进一下。
                last but not least | And last but not least, thank you to our cook! | said before the final point, which matters just as much | cuối cùng nhưng không kém phần quan trọng | 最后但同样重要的是 | | Và cuối cùng nhưng không kém phần quan trọng, xin cảm ơn đầu bếp của chúng ta! | 最后但同样重要的是，感谢我们的厨师！
                wrap up | It's almost five, so let's wrap up and go home. | to bring something to an end | kết thúc | 收尾，结束 | | Gần năm giờ rồi, ta kết thúc rồi về nhà thôi. | 快五点了，我们收尾回家吧。
                on a high note | The party ended on a high note: even Grandpa danced. | at the best and happiest moment | vào lúc vui nhất, thật mỹ mãn | 在最精彩的时刻 | | Bữa tiệc khép lại thật mỹ mãn: đến ông nội cũng nhảy. | 聚会在最精彩的时刻结束了：连爷爷都跳起舞来。
              `,
              talk: [
                {
                  question: "How was your last week, in one sentence?",
                  answer: "In a nutshell: too much work, but wonderful food.",
                  hint: "In a nutshell: …",
                  instruction: "Sum up your week in one sentence.",
                  vi: "Hãy tóm tắt tuần của bạn trong một câu.",
                  zh: "用一句话总结你的一周。",
                },
                {
                  question: "You have ten seconds on a stage. What should people remember?",
                  answer: "Be kind, and always carry an umbrella.",
                  hint: "Always … / Never …",
                  instruction: "Give the world one piece of advice.",
                  vi: "Hãy cho thế giới một lời khuyên.",
                  zh: "给全世界一条建议。",
                },
              ],
            },
          ],
        },
      ],
    },
  ],
};
