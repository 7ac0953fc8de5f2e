/**
 * The shape of one page, and below it the texts of them all, keyed by the path they are served at.
 * The page service makes one GET route of each entry and draws `content` in its order: a string
 * becomes a paragraph, an inner array a bulleted list. The keys are a contract with other code:
 * `getWhatsNew` builds `/help/whats-new` and `/help/vi/whats-new` itself, and the pages test
 * requests the paths in the app's configuration. The last ten entries are made from pairs of name
 * and title, so "zalo" becomes `/zalo` with one sentence that names Zalo.
 */
export interface Page {
  /**
   * Goes into the `lang` attribute of the page, where browsers and screen readers look for the
   * language of the text. It does not choose the page: the path alone does that, so a translation
   * is an entry of its own, such as `/help/vi/streak` beside `/help/streak`. The pages made from
   * pairs are all "en", `/messenger-vi` included, because their sentence is English. A third
   * language needs a wider union here.
   */
  language: "en" | "vi";
  /**
   * Drawn twice, as the title of the browser tab and as the heading above the content, so
   * `content` need not begin with it. In the pages made from pairs it also ends their only
   * sentence, and two paths may share one title, as `/facebook-app` and `/facebook` do.
   */
  title: string;
  /** A paragraph, or the steps of a list. */
  content: readonly (string | readonly string[])[];
}

/** By address. */
export const pages: Record<string, Page> = {
  "/privacy": {
    language: "en",
    title: "Your privacy",
    content: [
      "Tovi keeps what it needs to help you learn, and nothing more.",
      [
        "Your email address and your name, so that you can log in on another device.",
        "Your word books, reviews and progress, so that they are the same everywhere.",
        "Pictures and recordings, only when you add them yourself.",
        "How you use the app and where it fails, only when you switch on Data sharing in Settings.",
      ],
      "Ads are personalised only if you agree. You can change your answer in Settings, under Ad choices.",
      "We never sell your data. Messages that you send us are used to answer you.",
      "You can learn as a guest, without an email address. Your words then stay on your device until you create an account.",
      "To delete your account and everything that belongs to it, open Settings, then Delete account. This takes effect at once.",
    ],
  },
  "/blog": {
    language: "en",
    title: "Tovi Blog",
    content: [
      "Short reads about learning a language from things you like.",
      [
        "Why five minutes a day beats an hour on Sunday.",
        "How to choose a video that is just hard enough.",
        "Three ways to remember a word for good.",
      ],
    ],
  },
  "/support-chat": {
    language: "en",
    title: "Chat with us",
    content: [
      "Hello! Tell us what you need, and somebody from the team will answer.",
      "This sample server has nobody to talk to. In the real app, the support chat opens here.",
    ],
  },
  "/en": {
    language: "en",
    title: "Tovi for your browser",
    content: [
      "Look up words on any page, and add them to your word book with one click.",
      "Install the extension on your computer, then log in with your Tovi account.",
    ],
  },
  "/vi": {
    language: "vi",
    title: "Tovi cho trình duyệt",
    content: [
      "Tra từ trên mọi trang web và lưu vào sổ từ chỉ với một cú nhấp.",
      "Bạn hãy cài tiện ích trên máy tính rồi đăng nhập bằng tài khoản Tovi.",
    ],
  },
  "/help/add-words": {
    language: "en",
    title: "Add words to your word book",
    content: [
      "Any word you meet can become one that you know. There are three ways to add it:",
      [
        "Tap a word in a subtitle, an article or a lesson, then tap the plus sign beside its meaning.",
        "Open your word book, tap Add, and type the word. Tovi suggests what it means.",
        "Open the word library, choose a ready-made word book, and add the words you like.",
      ],
      "Keep the sentence where you found the word: it is the best reminder.",
    ],
  },
  "/help/vi/add-words": {
    language: "vi",
    title: "Thêm từ vào sổ từ",
    content: [
      "Từ nào bạn gặp cũng có thể trở thành từ bạn biết. Có ba cách để thêm từ:",
      [
        "Chạm vào một từ trong phụ đề, bài báo hoặc bài học, rồi chạm vào dấu cộng bên cạnh nghĩa của từ.",
        "Mở sổ từ, chạm Thêm rồi nhập từ. Tovi sẽ gợi ý nghĩa cho bạn.",
        "Mở thư viện từ, chọn một sổ từ soạn sẵn và thêm những từ bạn thích.",
      ],
      "Hãy giữ lại câu mà bạn đã gặp từ đó: đó là cách gợi nhớ tốt nhất.",
    ],
  },
  "/help/streak": {
    language: "en",
    title: "How your streak grows",
    content: [
      "Your streak counts the days in a row on which you reached your daily goal.",
      [
        "Reviews, games, videos and lessons all bring points for today's goal.",
        "Reach the goal before the learning day ends, and your streak grows by one day.",
        "The day ends at midnight in your time zone, which stands in the learning settings.",
        "If you miss a day, a streak freeze keeps your streak. You can buy more with coins.",
      ],
      "A few minutes every day helps you more than a long evening once a week.",
    ],
  },
  "/help/vi/streak": {
    language: "vi",
    title: "Chuỗi ngày học tăng như thế nào",
    content: [
      "Chuỗi ngày học là số ngày liên tiếp bạn đạt mục tiêu hằng ngày.",
      [
        "Ôn từ, chơi trò chơi, xem video và học bài đều mang lại điểm cho mục tiêu hôm nay.",
        "Đạt mục tiêu trước khi ngày học kết thúc, chuỗi của bạn sẽ tăng thêm một ngày.",
        "Ngày học kết thúc lúc nửa đêm theo múi giờ của bạn, ghi trong phần cài đặt học tập.",
        "Nếu lỡ một ngày, vé giữ chuỗi sẽ giúp bạn không mất chuỗi. Bạn có thể đổi xu lấy vé.",
      ],
      "Mỗi ngày vài phút hiệu quả hơn cả một buổi tối dài mỗi tuần.",
    ],
  },
  "/help/whats-new": {
    language: "en",
    title: "What's new in Tovi",
    content: [
      "Welcome to version 1.0.",
      [
        "Add words from anything you read or watch.",
        "Review them every day, each at the right time.",
        "Learn with videos, short lessons and games.",
      ],
    ],
  },
  "/help/vi/whats-new": {
    language: "vi",
    title: "Có gì mới trong Tovi",
    content: [
      "Chào mừng bạn đến với phiên bản 1.0.",
      [
        "Lưu từ mới từ bất cứ thứ gì bạn đọc hoặc xem.",
        "Ôn tập mỗi ngày, từ nào cũng đúng lúc.",
        "Học qua video, bài học ngắn và trò chơi.",
      ],
    ],
  },
  "/sheets/install": {
    language: "en",
    title: "Install the spreadsheet add-on",
    content: [
      [
        "Open a spreadsheet on your computer, then the menu for extensions.",
        "Choose “Get add-ons”, look for “Tovi” and install it.",
        "Log in with your Tovi account.",
      ],
    ],
  },
  "/sheets/use": {
    language: "en",
    title: "Use the spreadsheet add-on",
    content: [
      [
        "Write one word in each row, and its meaning beside it.",
        "Select the rows, then choose “Send to Tovi” in the add-on.",
        "The words appear in your word book the next time the app syncs.",
      ],
    ],
  },
  ...Object.fromEntries(
    [
      ["twitter", "Twitter"],
      ["reddit", "Reddit"],
      ["facebook-app", "Facebook"],
      ["facebook", "Facebook"],
      ["messenger", "Messenger"],
      ["messenger-vi", "Messenger"],
      ["zalo", "Zalo"],
      ["discord", "Discord"],
      ["telegram", "Telegram"],
      ["whatsapp", "WhatsApp"],
    ].map(([name, title = ""]): [string, Page] => [
      `/${name}`,
      { language: "en", title, content: [`In the real app, this leads to our page on ${title}.`] },
    ]),
  ),
};
