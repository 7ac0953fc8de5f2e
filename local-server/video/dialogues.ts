interface SpokenLine {
  /** From and to, in milliseconds. */
  time: [number, number];
  en: string;
  vi: string;
  zh: string;
}

/** What is said in our own videos, by their ids. */
export const dialogues: Record<string, SpokenLine[]> = {
  "breakfast-at-the-cafe": [
    {
      time: [1700, 4408],
      en: "Good morning! What can I get for you?",
      vi: "Chào buổi sáng! Anh dùng gì ạ?",
      zh: "早上好！您想点什么？",
    },
    {
      time: [4608, 8592],
      en: "A coffee with milk, please. And is the apple cake fresh?",
      vi: "Cho tôi một cà phê sữa. Bánh táo có mới không chị?",
      zh: "请来一杯加奶的咖啡。苹果蛋糕新鲜吗？",
    },
    {
      time: [8792, 11538],
      en: "It came out of the oven ten minutes ago.",
      vi: "Bánh vừa ra lò mười phút trước thôi.",
      zh: "十分钟前刚出炉的。",
    },
    {
      time: [11738, 15032],
      en: "Then I can't say no. One piece, please.",
      vi: "Vậy thì tôi không từ chối được rồi. Cho tôi một miếng nhé.",
      zh: "那我可拒绝不了。请来一块。",
    },
    {
      time: [15232, 18035],
      en: "Would you like to eat here, or take it away?",
      vi: "Anh dùng tại đây hay mang đi?",
      zh: "您在这儿吃，还是带走？",
    },
    {
      time: [18235, 23505],
      en: "Here, please. I have an hour before work, and your window seat looks lovely.",
      vi: "Tôi dùng ở đây. Còn một tiếng nữa mới phải đi làm, mà chỗ cạnh cửa sổ trông thích quá.",
      zh: "在这儿吃。离上班还有一个小时，靠窗的座位看着真舒服。",
    },
    {
      time: [23705, 27804],
      en: "It's the best seat in the house. That's seven dollars fifty.",
      vi: "Đó là chỗ đẹp nhất quán đấy. Của anh hết bảy đô rưỡi.",
      zh: "那是店里最好的座位。一共七块五。",
    },
    {
      time: [28004, 30362],
      en: "Here's ten. Keep the change.",
      vi: "Đây là mười đô. Chị cứ giữ tiền thừa nhé.",
      zh: "给您十块，不用找了。",
    },
    {
      time: [30562, 35401],
      en: "Thank you! Sit down and relax. I'll bring everything to your table.",
      vi: "Cảm ơn anh! Anh cứ ngồi nghỉ đi. Tôi sẽ mang mọi thứ ra bàn.",
      zh: "谢谢！您先坐下歇一会儿，我给您端过去。",
    },
  ],
  "last-train-to-the-coast": [
    {
      time: [1700, 5018],
      en: "Excuse me, is this the train to the coast?",
      vi: "Xin lỗi, đây có phải tàu đi ra biển không ạ?",
      zh: "不好意思，这是去海边的火车吗？",
    },
    {
      time: [5218, 9678],
      en: "It is. It's the last one tonight, so you are just in time.",
      vi: "Đúng rồi. Đây là chuyến cuối tối nay, chị đến vừa kịp đấy.",
      zh: "是的。这是今晚最后一班，您来得正好。",
    },
    {
      time: [9878, 14555],
      en: "What a relief! My first train was late, and I missed my connection.",
      vi: "May quá! Chuyến đầu của tôi bị trễ nên tôi lỡ mất chuyến nối.",
      zh: "太好了！我的第一趟车晚点了，没赶上换乘。",
    },
    {
      time: [14755, 18535],
      en: "That happens a lot in winter. May I see your ticket?",
      vi: "Mùa đông hay bị vậy lắm. Chị cho tôi xem vé được không?",
      zh: "冬天常有这种事。我能看一下您的票吗？",
    },
    {
      time: [18735, 21825],
      en: "Of course. Do I have to pay for a new one?",
      vi: "Vâng, vé đây ạ. Tôi có phải mua vé mới không?",
      zh: "当然可以。我需要重新买票吗？",
    },
    {
      time: [22025, 26310],
      en: "No, this ticket is still valid. It wasn't your fault.",
      vi: "Không, vé này vẫn còn hiệu lực. Đâu phải lỗi của chị.",
      zh: "不用，这张票还有效。这又不是您的错。",
    },
    {
      time: [26510, 29947],
      en: "That's very kind. How long does the journey take?",
      vi: "Anh tốt quá. Đi mất bao lâu vậy anh?",
      zh: "您真好。路上要多长时间？",
    },
    {
      time: [30147, 35447],
      en: "About two hours. Sit on the left, and you will see the moon above the mountains.",
      vi: "Khoảng hai tiếng. Chị ngồi bên trái thì sẽ thấy trăng trên núi.",
      zh: "大约两个小时。坐在左边，您会看到山上的月亮。",
    },
    {
      time: [35647, 37634],
      en: "Then I won't sleep at all!",
      vi: "Vậy thì tôi chẳng ngủ đâu!",
      zh: "那我可舍不得睡了！",
    },
  ],
  "why-whales-sing": [
    {
      time: [1700, 4654],
      en: "Listen. Can you hear that low sound?",
      vi: "Nghe này. Em có nghe thấy âm thanh trầm đó không?",
      zh: "你听。听见那个低沉的声音了吗？",
    },
    {
      time: [4854, 7244],
      en: "Yes! Is that really a whale?",
      vi: "Có ạ! Đó thật sự là cá voi sao?",
      zh: "听见了！那真的是鲸鱼吗？",
    },
    {
      time: [7444, 13945],
      en: "It is. Male humpback whales sing for hours, and all of them in one area share the same song.",
      vi: "Đúng vậy. Cá voi lưng gù đực hát hàng giờ liền, và những con sống cùng một vùng hát chung một bài.",
      zh: "是的。雄性座头鲸会唱上好几个小时，同一片海域的鲸鱼唱的是同一首歌。",
    },
    {
      time: [14145, 17489],
      en: "Why do they sing? Are they looking for a partner?",
      vi: "Vì sao chúng hát? Chúng đang tìm bạn đời ạ?",
      zh: "它们为什么唱歌？是在寻找伴侣吗？",
    },
    {
      time: [17689, 20883],
      en: "Probably. But nobody knows for certain.",
      vi: "Có lẽ vậy. Nhưng chưa ai biết chắc.",
      zh: "很可能是。不过没有人能确定。",
    },
    {
      time: [21083, 23423],
      en: "And how far does the song travel?",
      vi: "Thế tiếng hát truyền đi được bao xa ạ?",
      zh: "那歌声能传多远呢？",
    },
    {
      time: [23623, 28957],
      en: "A very long way. Sound moves four times faster in water than in air.",
      vi: "Rất xa. Trong nước, âm thanh truyền nhanh gấp bốn lần trong không khí.",
      zh: "非常远。声音在水里的传播速度是空气中的四倍。",
    },
    {
      time: [29157, 32195],
      en: "So they can hear a friend they cannot even see.",
      vi: "Vậy là chúng nghe được một người bạn mà chúng còn không nhìn thấy.",
      zh: "所以它们能听见根本看不到的朋友。",
    },
    {
      time: [32395, 36818],
      en: "Yes, if the sea is quiet. Ships make a lot of noise.",
      vi: "Ừ, nếu biển yên tĩnh. Tàu thuyền gây ra rất nhiều tiếng ồn.",
      zh: "对，只要大海足够安静。船只会发出很大的噪音。",
    },
    {
      time: [37018, 39895],
      en: "Then let's be quiet too, and listen.",
      vi: "Vậy mình cũng im lặng và lắng nghe nhé.",
      zh: "那我们也安静下来，好好听吧。",
    },
  ],
  "a-good-question": [
    {
      time: [1700, 5433],
      en: "Thank you for coming. Tell me a little about yourself.",
      vi: "Cảm ơn anh đã đến. Anh giới thiệu đôi chút về mình nhé.",
      zh: "谢谢你过来。请简单介绍一下自己。",
    },
    {
      time: [5633, 12027],
      en: "I'm a web designer. For the last three years, I have worked for a small travel company.",
      vi: "Tôi là nhà thiết kế web. Ba năm qua tôi làm cho một công ty du lịch nhỏ.",
      zh: "我是网页设计师。过去三年，我一直在一家小型旅行社工作。",
    },
    {
      time: [12227, 15123],
      en: "What did you enjoy most about that job?",
      vi: "Anh thích điều gì nhất ở công việc đó?",
      zh: "那份工作你最喜欢什么？",
    },
    {
      time: [15323, 22100],
      en: "Talking to customers. I watched five people get lost on our booking page, so I changed it.",
      vi: "Nói chuyện với khách hàng. Tôi thấy năm người bị rối ở trang đặt chỗ, nên tôi đã sửa lại nó.",
      zh: "和客户交流。我看到有五个人在预订页面上不知所措，于是就把它改了。",
    },
    { time: [22300, 23724], en: "And did it help?", vi: "Và nó có hiệu quả không?", zh: "有效果吗？" },
    {
      time: [23924, 27543],
      en: "It did. Twice as many people finished their booking.",
      vi: "Có ạ. Số người đặt chỗ xong tăng gấp đôi.",
      zh: "有。完成预订的人多了一倍。",
    },
    {
      time: [27743, 30819],
      en: "Impressive. What would you like to get better at?",
      vi: "Ấn tượng đấy. Anh muốn làm tốt hơn ở điểm nào?",
      zh: "真不错。你希望在哪方面有所提高？",
    },
    {
      time: [31019, 36864],
      en: "I sometimes try to do everything alone. I'm learning to ask for help earlier.",
      vi: "Đôi khi tôi cố tự làm hết mọi việc. Tôi đang học cách nhờ giúp đỡ sớm hơn.",
      zh: "我有时什么都想自己做。我正在学着早点向别人求助。",
    },
    {
      time: [37064, 41286],
      en: "That's an honest answer. Do you have any questions for us?",
      vi: "Một câu trả lời rất thật lòng. Anh có câu hỏi nào cho chúng tôi không?",
      zh: "很坦诚的回答。你有什么问题要问我们吗？",
    },
    {
      time: [41486, 45394],
      en: "Yes. What does a really good day look like in your team?",
      vi: "Có ạ. Một ngày thật sự tốt đẹp trong nhóm của chị trông như thế nào?",
      zh: "有。在你们团队，非常顺利的一天是什么样的？",
    },
    {
      time: [45594, 48461],
      en: "What a good question! Let me show you.",
      vi: "Câu hỏi hay quá! Để tôi cho anh xem.",
      zh: "问得真好！我带你去看看。",
    },
  ],
};
