import type { CourseContent } from "./CourseContent";

export const gettingTheJob: CourseContent = {
  id: 110,
  title: "Getting the job",
  description:
    "From the first line of your CV to a calm “hello” on the phone, with a final exam and a certificate.",
  scene: "exam",
  level: "3",
  englishLevel: "B1",
  tags: ["Work", "English skills"],
  hasCertificate: true,
  outcome: [
    "Write a CV that people want to read",
    "Stay calm in a job interview",
    "Write emails, make phone calls and ask for help at work",
  ],
  outcomeVi: [
    "Viết một bản CV khiến người ta muốn đọc",
    "Giữ bình tĩnh khi phỏng vấn xin việc",
    "Viết email, gọi điện và nhờ giúp đỡ ở chỗ làm",
  ],
  publishedAt: "2025-09-15T08:00:00.000Z",
  groups: [
    {
      title: "Before you start",
      scene: "books",
      hasShortCut: true,
      units: [
        {
          title: "Your story on paper",
          scene: "books",
          lessons: [
            {
              name: "You on one page",
              words: `
                CV | Keep your CV short: one or two pages are enough. | a short written history of your studies and jobs | sơ yếu lý lịch, CV | 简历 | | Hãy viết CV ngắn gọn: một hai trang là đủ. | 简历要简短，一两页就够了。
                skill | Cooking for fifty people is a useful skill. | something that you have learned to do well | kỹ năng | 技能 | | Nấu ăn cho năm mươi người là một kỹ năng hữu ích. | 给五十个人做饭是一项有用的技能。
                degree | She studied for four years to get her degree. | what you get when you finish university | bằng đại học | 学位 | graduation cap | Cô ấy học bốn năm để lấy bằng đại học. | 她读了四年书，拿到了学位。
                responsible | I was responsible for the money, so I counted everything twice. | having the duty to take care of something | chịu trách nhiệm, phụ trách | 负责的 | | Tôi phụ trách tiền nong nên khoản nào cũng đếm hai lần. | 我负责管钱，所以每笔都数两遍。
                fluent | After ten years in Spain, she is fluent in Spanish. | able to speak a language easily and well | lưu loát | 流利的 | | Sau mười năm ở Tây Ban Nha, cô ấy nói tiếng Tây Ban Nha rất lưu loát. | 在西班牙住了十年，她的西班牙语很流利。
              `,
              quiz: {
                question: "An American company wants to see your “résumé” today. What do you send?",
                answers: [
                  {
                    text: "My CV",
                    isCorrect: true,
                    explain: "Right! In the U.S., a short CV is called a résumé.",
                  },
                  {
                    text: "A letter about the company",
                    isCorrect: false,
                    explain: "They know that story already. They want to read yours.",
                  },
                  {
                    text: "A plan to start again",
                    isCorrect: false,
                    explain: "That's the verb “resume”: to start again after a break.",
                  },
                ],
              },
            },
            {
              name: "Send it off",
              page: `<h2>Start with a verb</h2>
<p>On a CV, you don't need “I” in every line. Begin with what you did:</p>
<ul><li><b>Sold</b> tickets in three languages.</li>
<li><b>Trained</b> two new cooks.</li>
<li><b>Planned</b> trips for forty guests.</li></ul>
<p>And if you still do it today? Then use the present: “Sell tickets in three languages.”</p>`,
              words: `
                apply | Thirty people want to apply for this one job. | to ask for a job in writing | nộp đơn, ứng tuyển | 申请 | | Có ba mươi người muốn ứng tuyển cho đúng một vị trí này. | 就这一个职位，有三十个人想申请。
                cover letter | In your cover letter, say why you want the job. | a page that you send together with your CV | thư xin việc | 求职信 | | Trong thư xin việc, hãy nói vì sao bạn muốn công việc này. | 在求职信里，说说你为什么想要这份工作。
                full-time | A full-time job here means forty hours a week. | for all the hours of a normal working week | toàn thời gian | 全职的 | | Ở đây, làm việc toàn thời gian nghĩa là bốn mươi giờ một tuần. | 在这里，全职工作是指每周四十个小时。
                salary | The salary is paid on the last day of the month. | the money you get for your work every month | tiền lương | 工资，薪水 | | Tiền lương được trả vào ngày cuối tháng. | 工资在每个月的最后一天发。
                employer | My last employer had only three workers and a dog. | a person or company that pays people to work | người sử dụng lao động, chủ | 雇主 | | Chủ cũ của tôi chỉ có ba nhân viên và một con chó. | 我的上一个雇主只有三名员工和一条狗。
              `,
            },
          ],
        },
        {
          title: "The interview",
          scene: "talk",
          lessons: [
            {
              name: "Get ready",
              words: `
                interview | Wear clean shoes to your job interview. | a meeting where a company asks you questions | buổi phỏng vấn | 面试 | | Hãy đi giày sạch đến buổi phỏng vấn xin việc. | 去参加求职面试，要穿干净的鞋。
                prepare | Good answers take time, so prepare them at home. | to get ready for something | chuẩn bị | 准备 | | Câu trả lời hay cần thời gian, nên hãy chuẩn bị trước ở nhà. | 好的回答需要时间，所以要先在家准备。
                candidate | Five people want the job, and every candidate looks nervous. | a person who wants to get a certain job | ứng viên | 应聘者，候选人 | | Năm người muốn công việc này, và ứng viên nào trông cũng hồi hộp. | 五个人想要这份工作，每位应聘者看上去都很紧张。
                confident | Stand tall and smile, and you will look confident. | believing that you can do something well | tự tin | 自信的 | | Hãy đứng thẳng và mỉm cười, trông bạn sẽ tự tin. | 站直，微笑，你看上去就很自信。
                impression | A friendly “hello” makes a good first impression. | what people think of you when they meet you | ấn tượng | 印象 | | Một lời chào thân thiện tạo ấn tượng ban đầu tốt đẹp. | 一声友好的“你好”会留下很好的第一印象。
              `,
              quiz: {
                question: "The interviewer asks: “How did you hear about us?” What does she want to know?",
                answers: [
                  {
                    text: "If the office is too loud",
                    isCorrect: false,
                    explain:
                      "You don't need your ears for this one. She is asking who told you about the job.",
                  },
                  {
                    text: "Where you found the job",
                    isCorrect: true,
                    explain: "Right! You can say: “A friend told me about it.”",
                  },
                  {
                    text: "What you think of the company",
                    isCorrect: false,
                    explain: "That would be: “What do you think of us?”",
                  },
                ],
              },
            },
            {
              name: "Tell me about yourself",
              words: `
                strength | My biggest strength is that I learn new things fast. | something that you are good at | điểm mạnh | 优点，长处 | | Điểm mạnh lớn nhất của tôi là học cái mới rất nhanh. | 我最大的优点是学新东西很快。
                weakness | My only weakness is chocolate after ten at night. | something that you are not so good at | điểm yếu | 弱点，缺点 | | Điểm yếu duy nhất của tôi là sô-cô-la sau mười giờ đêm. | 我唯一的弱点，是晚上十点以后的巧克力。
                reliable | He is reliable: when he says nine, he comes at nine. | always doing what you promised | đáng tin cậy | 可靠的 | | Anh ấy rất đáng tin cậy: nói chín giờ là chín giờ đến. | 他很可靠：说九点到，就九点到。
                patient | You must be patient with beginners and with old computers. | able to wait and stay calm | kiên nhẫn | 有耐心的 | | Bạn phải kiên nhẫn với người mới học và với máy tính cũ. | 对初学者和旧电脑，都要有耐心。
                curious | She is curious and asks “Why?” ten times a day. | wanting to learn more about everything | ham học hỏi, tò mò | 好奇的 | | Cô ấy ham học hỏi và mỗi ngày hỏi “Tại sao?” mười lần. | 她很好奇，一天要问十次“为什么”。
              `,
              talk: [
                {
                  question: "Why do you want this job?",
                  answer: "I like helping people, and I want to learn more about hotels.",
                  hint: "I like … and I want to …",
                  instruction: "Say why you want the job.",
                  vi: "Hãy nói vì sao bạn muốn công việc này.",
                  zh: "说说你为什么想要这份工作。",
                },
                {
                  question: "What is your biggest strength?",
                  answer: "I'm very patient. I stay calm when others get loud.",
                  hint: "I'm … / I can …",
                  instruction: "Talk about something that you are good at.",
                  vi: "Hãy nói về điều bạn làm giỏi.",
                  zh: "说说你擅长什么。",
                },
                {
                  question: "Do you have any questions for us?",
                  answer: "Yes. What does a normal day here look like?",
                  hint: "Yes. What … ? / Who … ?",
                  instruction: "Ask a question about the job.",
                  vi: "Hãy hỏi một câu về công việc.",
                  zh: "问一个关于这份工作的问题。",
                },
              ],
            },
          ],
        },
      ],
    },
    {
      title: "The first weeks",
      scene: "job",
      hasShortCut: true,
      units: [
        {
          title: "You got it!",
          scene: "job",
          lessons: [
            {
              name: "Say yes",
              words: `
                offer | They made me an offer, and I said yes. | a chance to have something if you say yes | lời đề nghị, lời mời | 邀请，录用通知 | | Họ gửi cho tôi một lời mời làm việc, và tôi đã đồng ý. | 他们给我发来录用通知，我答应了。
                manager | My manager leads a team of nine and knows every birthday. | the person who leads a team | quản lý | 经理 | | Quản lý của tôi dẫn dắt một nhóm chín người và nhớ sinh nhật của từng người. | 我的经理带着九个人的团队，每个人的生日都记得。
                contract | Read every page of the contract before you sign it. | a written agreement between two sides | hợp đồng | 合同 | | Hãy đọc từng trang của hợp đồng trước khi ký. | 签字之前，合同的每一页都要看。
                department | I work in the sales department on the second floor. | one part of a big company | phòng ban, bộ phận | 部门 | | Tôi làm ở bộ phận bán hàng trên tầng hai. | 我在二楼的销售部门工作。
                training | New drivers get two weeks of training before they start. | lessons that teach you how to do a job | đào tạo | 培训 | | Tài xế mới được đào tạo hai tuần trước khi bắt đầu. | 新司机上岗前要接受两周的培训。
              `,
              quiz: {
                question: "Your manager says: “My door is always open.” What does she mean?",
                answers: [
                  {
                    text: "The lock is broken",
                    isCorrect: false,
                    explain: "Then she would need a new lock, not a new colleague.",
                  },
                  {
                    text: "Meetings are in her office",
                    isCorrect: false,
                    explain: "Maybe, but she is talking about something kinder.",
                  },
                  {
                    text: "You can always come and talk to her",
                    isCorrect: true,
                    explain: "Right! The door may be closed: just knock and ask.",
                  },
                ],
              },
            },
            {
              name: "Find your rhythm",
              words: `
                task | My first task was easy: water the plants. | a piece of work that you have to do | nhiệm vụ, việc được giao | 任务 | | Nhiệm vụ đầu tiên của tôi rất dễ: tưới cây. | 我的第一个任务很简单：给植物浇水。
                schedule | Look at the schedule: you work from eight to four. | a plan that shows when things happen | lịch làm việc, lịch trình | 日程表 | spiral calendar | Xem lịch làm việc đi: bạn làm từ tám giờ đến bốn giờ. | 看看日程表：你从八点工作到四点。
                overtime | We worked overtime until nine to finish the order. | after the normal working hours | tăng ca, ngoài giờ | 加班 | | Chúng tôi tăng ca đến chín giờ cho xong đơn hàng. | 为了完成订单，我们加班到九点。
                routine | Singing in the shower is part of my morning routine. | the things you always do in the same order | thói quen hằng ngày | 日常习惯，惯例 | | Hát khi tắm là một phần trong thói quen mỗi sáng của tôi. | 边洗澡边唱歌，是我早上的日常习惯。
                day off | Tomorrow is my day off, so I can sleep late. | when you don't have to go to work | ngày nghỉ | 休息日 | | Mai là ngày nghỉ của tôi nên tôi được ngủ nướng. | 明天是我的休息日，可以睡个懒觉。
              `,
              poll: {
                question: "What helps most in the first weeks?",
                answers: ["A friendly colleague", "A map of the building", "Cookies for everybody"],
              },
            },
          ],
        },
        {
          title: "Ask for help",
          scene: "plant",
          lessons: [
            {
              name: "I have a question",
              page: `<h2>Small words, big help</h2>
<p>“Help me!” is for emergencies. At the office, these questions sound much kinder:</p>
<ul><li><b>Do you have a minute?</b></li>
<li><b>Could you help me</b> with this form?</li>
<li><b>Would you mind</b> show<b>ing</b> me once more?</li></ul>
<p>After “Would you mind …?”, the best answer is “no.” It means: “No problem!”</p>`,
              words: `
                explain | Can you explain this word to me? I've never seen it. | to make something clear with words | giải thích | 解释 | | Bạn giải thích từ này cho tôi được không? Tôi chưa thấy nó bao giờ. | 你能给我解释一下这个词吗？我从来没见过。
                repeat | Sorry, I didn't hear you. Could you repeat that? | to say something again | nhắc lại | 重复 | | Xin lỗi, tôi không nghe rõ. Bạn nhắc lại được không? | 对不起，我没听清。你能重复一遍吗？
                confused | Everybody says something different, and now I'm confused. | not sure what is meant or what to do | bối rối, rối trí | 困惑的 | confused face | Mỗi người nói một kiểu, giờ tôi rối trí quá. | 每个人说的都不一样，现在我很困惑。
                advice | My grandmother gave me good advice: first listen, then speak. | words that help you decide what to do | lời khuyên | 建议，忠告 | | Bà cho tôi một lời khuyên hay: nghe trước, nói sau. | 奶奶给了我一个好建议：先听，再说。
                figure out | Don't help me! I want to figure out this puzzle alone. | to understand something after thinking about it | tìm ra, hiểu ra | 弄明白 | | Đừng giúp! Tôi muốn tự mình tìm ra lời giải câu đố này. | 别帮我！我想自己弄明白这道谜题。
              `,
            },
            {
              name: "Mistakes happen",
              words: `
                fault | It's my fault: I wrote the wrong date on the invitation. | when you are the reason that something went wrong | lỗi (của ai đó) | 过错 | | Là lỗi của tôi: tôi viết sai ngày trên thiệp mời. | 这是我的过错：我把请柬上的日期写错了。
                double-check | Always double-check the address before you send a package. | to look at something once more, to be sure | kiểm tra lại | 再次核对 | | Luôn kiểm tra lại địa chỉ trước khi gửi gói hàng. | 寄包裹之前，一定要再次核对地址。
                apologize | I was rude yesterday, and I want to apologize. | to say that you are sorry | xin lỗi | 道歉 | | Hôm qua tôi đã bất lịch sự, và tôi muốn xin lỗi. | 昨天我很失礼，我想道歉。
                solve | Two heads can solve a problem faster than one. | to make a problem go away | giải quyết | 解决 | | Hai cái đầu giải quyết vấn đề nhanh hơn một. | 两个人动脑筋，解决问题比一个人快。
                feedback | After my talk, I got useful feedback: “Too fast, but funny!” | what people tell you about your work | góp ý, phản hồi | 反馈 | | Sau bài nói, tôi nhận được góp ý hữu ích: “Hơi nhanh, nhưng vui!” | 发言结束后，我得到了有用的反馈：“太快了，但很有趣！”
              `,
              quiz: {
                question: "You sent a customer the wrong shoes. What do you write?",
                answers: [
                  {
                    text: "I'm sorry. The right pair is on its way.",
                    isCorrect: true,
                    explain: "Right! First say sorry, then say how you will solve it.",
                  },
                  {
                    text: "I'm sorry that you have the wrong feet.",
                    isCorrect: false,
                    explain: "The feet are fine. The shoes are the problem!",
                  },
                  {
                    text: "It was the computer again.",
                    isCorrect: false,
                    explain: "Poor computer! Customers like a short “sorry” better.",
                  },
                ],
              },
            },
          ],
        },
      ],
    },
    {
      title: "In touch",
      scene: "cafe",
      hasShortCut: true,
      units: [
        {
          title: "Emails",
          scene: "cafe",
          lessons: [
            {
              name: "Click and send",
              words: `
                subject | Write “Lunch on Friday” as the subject of your email. | the short line that says what a message is about | tiêu đề thư | 邮件主题 | | Hãy viết “Ăn trưa thứ Sáu” làm tiêu đề thư. | 把“星期五午餐”写成邮件主题。
                attach | I forgot to attach the file to my last email. | to add a file to an email | đính kèm | 附上 | paperclip | Tôi quên đính kèm tệp vào email vừa rồi. | 我上一封邮件忘了附上文件。
                forward | Could you forward her email to the rest of us? | to send on a message that you got | chuyển tiếp | 转发 | | Bạn chuyển tiếp email của cô ấy cho chúng tôi được không? | 你能把她的邮件转发给我们其他人吗？
                inbox | After my vacation, there were ninety new emails in my inbox. | the place where your new emails arrive | hộp thư đến | 收件箱 | inbox tray | Sau kỳ nghỉ, có chín mươi email mới trong hộp thư đến của tôi. | 休假回来，我的收件箱里有九十封新邮件。
                delete | Don't delete this photo! It's the only one we have. | to make a file or text disappear | xóa | 删除 | | Đừng xóa tấm ảnh này! Chúng ta chỉ có mỗi tấm đó. | 别删除这张照片！我们只有这一张。
              `,
              quiz: {
                question: "Twenty people get the same email. You click “Reply all.” Who gets your answer?",
                answers: [
                  {
                    text: "Only the person who wrote it",
                    isCorrect: false,
                    explain: "That would be “Reply.” One small word makes the difference!",
                  },
                  {
                    text: "The writer and all the other readers",
                    isCorrect: true,
                    explain: "Right! So think twice before you write about the boss's tie.",
                  },
                  {
                    text: "Everybody in the company",
                    isCorrect: false,
                    explain: "Luckily not! Only the people who are in this email.",
                  },
                ],
              },
            },
            {
              name: "Nice and clear",
              words: `
                confirm | Please call to confirm that you are coming on Friday. | to say that something is sure | xác nhận | 确认 | | Hãy gọi điện để xác nhận là thứ Sáu bạn sẽ đến. | 请打电话确认你星期五会来。
                convenient | Is ten o'clock convenient for you, or is it too early? | easy for you because it fits your plans | thuận tiện | 方便的 | | Mười giờ có thuận tiện cho bạn không, hay là sớm quá? | 十点您方便吗，还是太早了？
                remind | Please remind me, or I will forget her birthday. | to help somebody not to forget | nhắc, nhắc nhở | 提醒 | | Nhớ nhắc tôi nhé, không là tôi quên sinh nhật cô ấy đấy. | 请提醒我，不然我会忘了她的生日。
                regards | End your email with “Best regards” and your name. | kind wishes at the end of a letter | lời chào trân trọng | 问候，致意 | | Hãy kết thúc email bằng “Best regards” (Trân trọng) và tên bạn. | 邮件结尾写上“Best regards”（谨致问候）和你的名字。
                look forward to | We look forward to meeting you next week. | to be happy about something that is coming | mong chờ | 期待 | | Chúng tôi mong chờ được gặp bạn vào tuần sau. | 我们期待下周与你见面。
              `,
              chat: [
                {
                  question: "Hello! Do you have time for a short meeting tomorrow?",
                  answer: "Yes, I do. Is ten o'clock convenient for you?",
                  hint: "Say yes, and suggest a time.",
                  instruction: "Answer your colleague's email.",
                  vi: "Hãy trả lời email của đồng nghiệp.",
                  zh: "回复同事的邮件。",
                },
                {
                  question: "Ten is perfect. Could you send me your plan before that?",
                  answer: "Of course. I'll attach it to my next email.",
                  hint: "Say how you will send it.",
                  instruction: "Promise to send the plan.",
                  vi: "Hãy hứa sẽ gửi kế hoạch.",
                  zh: "答应把计划发过去。",
                },
                {
                  question: "Thank you! I look forward to it.",
                  answer: "So do I. See you tomorrow at ten!",
                  hint: "Repeat the time, so that nobody waits alone.",
                  instruction: "End your email in a friendly way.",
                  vi: "Hãy kết thúc email thật thân thiện.",
                  zh: "友好地结束邮件。",
                },
              ],
            },
          ],
        },
        {
          title: "Phone calls",
          scene: "train",
          lessons: [
            {
              name: "Who's calling, please?",
              words: `
                hold on | Please hold on while I look for a pen. | to wait for a moment | chờ một chút, giữ máy | 稍等，别挂断 | | Xin chờ một chút để tôi tìm cây bút. | 请稍等，我找支笔。
                speak up | Please speak up: your voice is very soft. | to use a louder voice | nói to lên | 大声点说 | | Bạn nói to lên nhé: giọng bạn nhỏ quá. | 请大声点说，你的声音太小了。
                get back to | I don't know yet, but I'll get back to you tomorrow. | to give somebody an answer later | trả lời sau | 稍后答复 | | Tôi chưa biết, nhưng ngày mai tôi sẽ trả lời bạn. | 我现在还不清楚，明天再答复你。
                dial | If you want to speak to a real person, dial zero. | to enter a phone number | bấm số, quay số | 拨（号） | | Nếu muốn nói chuyện với người thật, hãy bấm số không. | 想跟真人通话，请拨零。
                hang up | Don't hang up yet! I have one more question. | to end a phone call | cúp máy | 挂断电话 | | Đừng cúp máy vội! Tôi còn một câu hỏi nữa. | 先别挂断电话！我还有一个问题。
              `,
              quiz: {
                question: "You call a company, and a voice asks: “Who's calling, please?” What do you say?",
                answers: [
                  {
                    text: "Here is Linh Pham.",
                    isCorrect: false,
                    explain: "We say “Here is …” when we bring something: “Here is your soup.”",
                  },
                  {
                    text: "I'm calling you.",
                    isCorrect: false,
                    explain: "True, but the voice would love to know your name.",
                  },
                  {
                    text: "This is Linh Pham.",
                    isCorrect: true,
                    explain: "Right! On the phone, we say “This is …” and our name.",
                  },
                ],
              },
            },
            {
              name: "Can you hear me now?",
              words: `
                cut off | The train went into a tunnel, and we were cut off. | suddenly unable to go on talking by phone | bị ngắt cuộc gọi | 通话中断 | | Tàu chui vào hầm và chúng tôi bị ngắt cuộc gọi. | 火车进了隧道，我们的通话中断了。
                signal | There is no signal in the elevator, so call me later. | it connects your phone without a cable | sóng, tín hiệu | 信号 | antenna bars | Trong thang máy không có sóng, lát nữa gọi cho tôi nhé. | 电梯里没有信号，晚点再打给我吧。
                battery | My battery is at one percent, so let's talk fast. | it gives your phone power | pin | 电池 | battery | Pin của tôi còn một phần trăm, nên nói nhanh thôi. | 我的电池只剩百分之一的电了，我们快点说。
                voicemail | Nobody answered, so I told my joke to the voicemail. | it records callers when you don't answer | hộp thư thoại | 语音信箱 | | Không ai nghe máy nên tôi kể chuyện cười cho hộp thư thoại. | 没人接电话，我就把笑话讲给了语音信箱。
                get through | I called five times, but I couldn't get through. | to reach somebody by phone | gọi được, liên lạc được | 打通 | | Tôi gọi năm lần mà không gọi được. | 我打了五次电话，都没打通。
              `,
              chat: [
                {
                  question: "Good morning! How can I help you?",
                  answer: "Good morning! May I speak to Ms. Lee, please?",
                  hint: "Ask for Ms. Lee.",
                  instruction: "You are on the phone. Say who you want to speak to.",
                  vi: "Bạn đang gọi điện. Hãy nói bạn muốn nói chuyện với ai.",
                  zh: "你在打电话。说说你想找谁。",
                },
                {
                  question: "I'm sorry, she's in a meeting. Would you like to leave a message?",
                  answer: "Yes, please. Could she call me back this afternoon?",
                  hint: "Ask for a call in the afternoon.",
                  instruction: "Leave a message.",
                  vi: "Hãy để lại lời nhắn.",
                  zh: "请留言。",
                },
                {
                  question: "Certainly. Could you spell your name for me?",
                  answer: "Of course. It's Kim: K, I, M.",
                  hint: "It's …",
                  instruction: "Say your name letter by letter.",
                  vi: "Hãy đọc tên bạn theo từng chữ cái.",
                  zh: "把你名字的字母一个一个说出来。",
                },
              ],
            },
          ],
        },
      ],
    },
  ],
};
