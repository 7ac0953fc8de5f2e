import type { CourseContent } from "./CourseContent";

export const workingTogether: CourseContent = {
  id: 103,
  title: "Working together",
  description: "Meet the team, say what you think, and disagree without a fight.",
  scene: "job",
  level: "3",
  englishLevel: "B1",
  tags: ["Work", "Everyday life"],
  outcome: ["Introduce yourself to colleagues", "Give your opinion in a meeting", "Disagree politely"],
  outcomeVi: [
    "Giới thiệu bản thân với đồng nghiệp",
    "Nêu ý kiến trong cuộc họp",
    "Phản đối một cách lịch sự",
  ],
  publishedAt: "2025-03-10T08:00:00.000Z",
  groups: [
    {
      title: "The first day",
      scene: "talk",
      units: [
        {
          title: "Meet the team",
          scene: "talk",
          lessons: [
            {
              name: "Nice to meet you",
              videoId: "a-good-question",
              videoCard: "video_fast_play",
              words: `
                colleague | My new colleague sits next to the window. | a person you work with | đồng nghiệp | 同事 | | Đồng nghiệp mới của tôi ngồi cạnh cửa sổ. | 我的新同事坐在窗边。
                introduce | Let me introduce you to the others. | to tell people each other's names | giới thiệu | 介绍 | handshake | Để tôi giới thiệu bạn với mọi người. | 我来把你介绍给大家。
                experience | She has ten years of experience. | what you know from having done something | kinh nghiệm | 经验 | | Cô ấy có mười năm kinh nghiệm. | 她有十年的经验。
                nervous | Everybody is nervous on the first day. | a little afraid and not relaxed | lo lắng, hồi hộp | 紧张的 | | Ngày đầu tiên ai cũng hồi hộp. | 第一天谁都会紧张。
              `,
              chat: [
                {
                  question: "Hi! You must be the new designer. How is your first day?",
                  answer: "Great so far, thank you. Everybody is very friendly.",
                  hint: "Say that it is going well.",
                  instruction: "Answer your new colleague.",
                  vi: "Hãy trả lời đồng nghiệp mới của bạn.",
                  zh: "回答你的新同事。",
                },
                {
                  question: "I'm glad to hear that. Where did you work before?",
                  answer: "I worked for a small travel company.",
                  hint: "Name your last job.",
                  instruction: "Say where you worked.",
                  vi: "Hãy nói bạn từng làm việc ở đâu.",
                  zh: "说说你以前在哪里工作。",
                },
                {
                  question: "That sounds interesting! Shall we have lunch together?",
                  answer: "I'd love to. What time do you usually eat?",
                  hint: "Accept, and ask for the time.",
                  instruction: "Accept the invitation.",
                  vi: "Hãy nhận lời mời.",
                  zh: "接受邀请。",
                },
              ],
            },
            {
              name: "Small talk",
              words: `
                weekend | What did you do at the weekend? | Saturday and Sunday | cuối tuần | 周末 | calendar | Cuối tuần bạn làm gì? | 你周末做了什么？
                hobby | My hobby is growing tomatoes. | something you like to do in your free time | sở thích | 爱好 | | Sở thích của tôi là trồng cà chua. | 我的爱好是种西红柿。
                weather | We talk about the weather when we don't know what to say. | how hot, cold, wet or windy it is | thời tiết | 天气 | sun behind rain cloud | Khi không biết nói gì, chúng ta nói chuyện thời tiết. | 不知道说什么的时候，我们就聊天气。
                recommend | Can you recommend a good film? | to say that something is good and worth trying | giới thiệu, gợi ý | 推荐 | | Bạn giới thiệu cho tôi một bộ phim hay được không? | 你能推荐一部好电影吗？
              `,
              talk: [
                {
                  question: "What do you like to do in your free time?",
                  answer: "I like hiking, and I play the guitar.",
                  hint: "I like … and I …",
                  instruction: "Talk about your hobbies.",
                  vi: "Hãy nói về sở thích của bạn.",
                  zh: "谈谈你的爱好。",
                },
                {
                  question: "What was the best part of your last weekend?",
                  answer: "I cooked dinner for my friends.",
                  hint: "I went … / I cooked … / I met …",
                  instruction: "Tell me about your weekend.",
                  vi: "Hãy kể về cuối tuần của bạn.",
                  zh: "讲讲你的周末。",
                },
              ],
            },
          ],
        },
      ],
    },
    {
      title: "Good meetings",
      scene: "books",
      units: [
        {
          title: "Say what you think",
          scene: "books",
          lessons: [
            {
              name: "Disagree politely",
              page: `<h2>Soft words, clear meaning</h2>
<p>“You are wrong” closes a conversation. These openings keep it going:</p>
<ul><li><b>I see your point, but</b> … the deadline is too close.</li>
<li><b>I'm not sure I agree.</b> Could we look at the numbers again?</li>
<li><b>What if</b> we started with the smaller problem?</li></ul>
<p>Say first what you understood, and only then what you see differently.</p>`,
              words: `
                agree | I agree with most of your plan. | to think the same as somebody else | đồng ý | 同意 | thumbs up | Tôi đồng ý với phần lớn kế hoạch của bạn. | 我同意你计划的大部分内容。
                opinion | Everybody may have an opinion. | what you think about something | ý kiến | 意见 | | Ai cũng có thể có ý kiến riêng. | 每个人都可以有自己的意见。
                suggest | I suggest a short break. | to give an idea for others to think about | đề nghị | 建议 | light bulb | Tôi đề nghị nghỉ một lát. | 我建议休息一会儿。
                avoid | We can avoid this mistake next time. | to stop something from happening | tránh | 避免 | | Lần sau chúng ta có thể tránh lỗi này. | 下次我们可以避免这个错误。
              `,
            },
            {
              name: "Make a decision",
              words: `
                decide | We have to decide before Friday. | to choose after thinking | quyết định | 决定 | | Chúng ta phải quyết định trước thứ Sáu. | 我们必须在星期五之前决定。
                deadline | The deadline is the end of the month. | the last day on which something can be finished | hạn chót | 截止日期 | calendar | Hạn chót là cuối tháng. | 截止日期是月底。
                improve | Small changes can improve a lot. | to become or make better | cải thiện | 改进 | | Những thay đổi nhỏ có thể cải thiện rất nhiều. | 小小的改变就能改进很多。
                goal | Our goal is a shorter form. | what you want to reach | mục tiêu | 目标 | bullseye | Mục tiêu của chúng ta là một mẫu đơn ngắn hơn. | 我们的目标是一份更短的表格。
              `,
              poll: {
                question: "How long should a good meeting be?",
                answers: ["Fifteen minutes", "Half an hour", "As long as it takes"],
              },
            },
          ],
        },
      ],
    },
  ],
};
