/*
 * Defines the shape of the library's sets and terms and holds the curated word books as plain
 * data. The books are written as compact rows that toTerms turns into terms while the module
 * loads, so a new word is one more row. Course books are built elsewhere in the same shape, and
 * libraryService joins both and serves them without telling them apart. Pictures are referred to
 * by the name of a drawing and resolved when a reply is made.
 */
import { WordClass } from "@/core/enums/WordClass";

/**
 * One word or phrase with its explanation and translations. Terms have no id: the service derives
 * a code from the text, so the same word in two sets counts as one word in the vocabulary search.
 */
export interface Term {
  /**
   * The English word as learners see it. Changing it changes the code in replies, and may also
   * need a change in drawingNames, which is keyed by this text.
   */
  text: string;
  /**
   * A term has a single class; replies wrap it in a list of one.
   */
  wordClass: WordClass;
  /**
   * The explanation in English. It stands in for the translation when the learner's language is
   * English.
   */
  meaning: string;
  /**
   * Vietnamese, with accents. Several senses are separated by commas, as in "mượn, vay", and the
   * search compares each sense by itself, so typing just "vay" is an exact match.
   */
  vi: string;
  /**
   * Chinese characters. The search finds them in the middle of a text too, as there are no spaces
   * to mark where words begin.
   */
  zh: string;
  /** The drawing that shows it, where that has another name. */
  drawing?: string;
}

/**
 * A word book, either from the list below or made from a unit of a course. The service passes
 * these objects around by reference and does not change them.
 */
export interface LibrarySet {
  /**
   * Opens the set through the detail route and doubles as its code in replies. It must be unique
   * among course books too, whose ids are made from their titles: "House and home" gives
   * "house-and-home".
   */
  id: string;
  /**
   * Must be unique as well, because words list the sets they belong to by title.
   */
  title: string;
  /**
   * Searched along with the title, and sent as the description of the category.
   */
  subtitle: string;
  /**
   * Expected to be "beginner", "intermediate" or "advanced", which stand for the levels 1, 3.5 and
   * 6 when sets are arranged. The type accepts other strings, and those are arranged as level 1.
   */
  difficulty: string;
  /**
   * Each tag is searched as a text of its own. Replies carry them as a list or joined with commas,
   * so a tag should not contain a comma.
   */
  tags: string[];
  /** Shows what the set is about: the name of a drawing. */
  picture: string;
  /**
   * Replies keep this order, and phraseCount is its length.
   */
  terms: Term[];
}

/**
 * Lets the rows below name a class with one bare word. The classes for prepositions and pronouns
 * are not taken, since no row uses them.
 */
const { NOUN, VERB, ADJECTIVE, ADVERB, PHRASAL_VERB, IDIOM } = WordClass;

/**
 * The order of the columns matters: the last three are all strings, so the compiler would accept a
 * row with the Vietnamese and Chinese swapped. There is no column for a drawing.
 */
type Row = readonly [text: string, wordClass: WordClass, meaning: string, vi: string, zh: string];
/**
 * Has to stand above publicSets, which calls it as the module loads; a const further down could
 * not be used yet. The terms get no drawing, so their pictures come from drawingNames or from the
 * word itself.
 */
const toTerms = (rows: readonly Row[]): Term[] =>
  rows.map(([text, wordClass, meaning, vi, zh]) => ({ text, wordClass, meaning, vi, zh }));

/** The drawings of words that have none under their own name. Other such words stay without a picture. */
export const drawingNames: Readonly<Record<string, string | undefined>> = {
  bridge: "bridge at night",
  library: "books",
  bark: "dog",
  "work out": "person lifting weights",
  breathe: "lungs",
  nutritious: "green salad",
  "under the weather": "face with thermometer",
};

/** The word books that everybody can add to their own. */
export const publicSets: LibrarySet[] = [
  {
    id: "animals-around-us",
    title: "Animals around us",
    subtitle: "From the farm to the forest",
    difficulty: "beginner",
    tags: ["Nature", "Everyday life"],
    picture: "panda",
    terms: toTerms([
      ["rabbit", NOUN, "a small animal with long ears and soft fur", "con thỏ", "兔子"],
      ["duck", NOUN, "a water bird with a wide, flat beak", "con vịt", "鸭子"],
      ["cat", NOUN, "a small animal with soft fur that people keep at home", "con mèo", "猫"],
      ["elephant", NOUN, "a very large gray animal with a trunk", "con voi", "大象"],
      ["monkey", NOUN, "an animal with a long tail that climbs trees", "con khỉ", "猴子"],
      ["butterfly", NOUN, "an insect with large, colorful wings", "con bướm", "蝴蝶"],
      ["turtle", NOUN, "a slow animal that lives in a hard shell", "con rùa", "乌龟"],
      ["whale", NOUN, "the largest animal in the sea", "cá voi", "鲸鱼"],
      ["tail", NOUN, "the part that sticks out behind an animal", "cái đuôi", "尾巴"],
      ["feather", NOUN, "one of the light things that cover a bird", "lông vũ", "羽毛"],
      ["wild", ADJECTIVE, "living in nature, not kept by people", "hoang dã", "野生的"],
      ["tame", ADJECTIVE, "not afraid of people", "thuần, đã thuần hóa", "驯服的"],
      ["bark", VERB, "to make the sound of a dog", "sủa", "吠叫"],
    ]),
  },
  {
    id: "a-day-in-the-city",
    title: "A day in the city",
    subtitle: "Find your way, by foot and by bus",
    difficulty: "beginner",
    tags: ["Travel", "Everyday life"],
    picture: "bus",
    terms: toTerms([
      ["corner", NOUN, "the place where two streets meet", "góc đường", "街角"],
      ["crossroads", NOUN, "a place where two roads cross", "ngã tư", "十字路口"],
      ["bridge", NOUN, "what carries a road over a river", "cây cầu", "桥"],
      ["pavement", NOUN, "the path for walkers beside a road", "vỉa hè", "人行道"],
      ["library", NOUN, "a place where you can borrow books", "thư viện", "图书馆"],
      ["queue", NOUN, "a line of people who are waiting", "hàng người xếp hàng", "队伍"],
      ["straight ahead", ADVERB, "forward, without turning", "đi thẳng", "一直往前"],
      ["nearby", ADVERB, "not far away", "gần đây", "附近"],
      ["cross", VERB, "to go from one side to the other", "băng qua", "穿过"],
      ["get on", PHRASAL_VERB, "to enter a bus or a train", "lên xe", "上车"],
      ["get off", PHRASAL_VERB, "to leave a bus or a train", "xuống xe", "下车"],
      ["convenient", ADJECTIVE, "easy to use or to reach", "thuận tiện", "方便的"],
    ]),
  },
  {
    id: "healthy-habits",
    title: "Healthy habits",
    subtitle: "Words for feeling well",
    difficulty: "intermediate",
    tags: ["Health"],
    picture: "red apple",
    terms: toTerms([
      ["balanced", ADJECTIVE, "with the right amount of everything", "cân bằng", "均衡的"],
      ["stretch", VERB, "to make your arms or legs as long as you can", "giãn cơ, duỗi người", "伸展"],
      ["breathe", VERB, "to take air in and let it out again", "thở", "呼吸"],
      ["nutritious", ADJECTIVE, "full of what your body needs", "bổ dưỡng", "有营养的"],
      ["recover", VERB, "to become well again", "hồi phục", "康复"],
      ["sore", ADJECTIVE, "painful, often after exercise", "đau nhức", "酸痛的"],
      ["work out", PHRASAL_VERB, "to exercise to become fit", "tập thể dục", "锻炼"],
      ["cut down on", PHRASAL_VERB, "to eat, drink or do less of something", "cắt giảm", "减少"],
      ["posture", NOUN, "the way you hold your body", "tư thế", "姿势"],
      ["appetite", NOUN, "the wish to eat", "sự thèm ăn", "食欲"],
      ["regularly", ADVERB, "often, and at the same times", "đều đặn", "定期地"],
      ["under the weather", IDIOM, "slightly ill", "không được khỏe", "身体不适"],
    ]),
  },
  {
    id: "talking-about-money",
    title: "Talking about money",
    subtitle: "Save, spend and understand the small print",
    difficulty: "intermediate",
    tags: ["Business", "Everyday life"],
    picture: "money bag",
    terms: toTerms([
      ["afford", VERB, "to have enough money for something", "đủ tiền mua", "买得起"],
      ["borrow", VERB, "to take something and give it back later", "mượn, vay", "借入"],
      ["lend", VERB, "to give something that you get back later", "cho mượn, cho vay", "借出"],
      ["owe", VERB, "to have to pay somebody", "nợ", "欠"],
      ["budget", NOUN, "a plan for how much you can spend", "ngân sách", "预算"],
      ["receipt", NOUN, "the paper that shows what you paid", "biên lai, hóa đơn", "收据"],
      ["discount", NOUN, "an amount taken off the price", "khoản giảm giá", "折扣"],
      ["debt", NOUN, "money that you owe", "món nợ", "债务"],
      ["generous", ADJECTIVE, "happy to give a lot", "hào phóng", "慷慨的"],
      ["pay back", PHRASAL_VERB, "to return borrowed money", "trả lại tiền", "还钱"],
      ["break the bank", IDIOM, "to cost more than you can pay", "tốn quá nhiều tiền", "花费太大"],
      ["cost an arm and a leg", IDIOM, "to be very expensive", "đắt cắt cổ", "贵得离谱"],
    ]),
  },
  {
    id: "ideas-and-opinions",
    title: "Ideas and opinions",
    subtitle: "Say what you think, and why",
    difficulty: "advanced",
    tags: ["Discussion", "Academic"],
    picture: "speech balloon",
    terms: toTerms([
      ["argue", VERB, "to give reasons for what you think", "tranh luận", "争论"],
      ["assume", VERB, "to think something is true without proof", "cho rằng", "假设"],
      ["convincing", ADJECTIVE, "making you believe that something is true", "thuyết phục", "有说服力的"],
      ["controversial", ADJECTIVE, "causing a lot of disagreement", "gây tranh cãi", "有争议的"],
      ["evidence", NOUN, "facts that show that something is true", "bằng chứng", "证据"],
      ["perspective", NOUN, "a way of thinking about something", "góc nhìn", "视角"],
      ["compromise", NOUN, "an agreement in which each side gives up a little", "sự thỏa hiệp", "妥协"],
      ["nevertheless", ADVERB, "in spite of that", "tuy nhiên", "尽管如此"],
      ["point out", PHRASAL_VERB, "to tell somebody about a fact", "chỉ ra", "指出"],
      ["bring up", PHRASAL_VERB, "to start to talk about something", "đề cập đến", "提出"],
      ["see eye to eye", IDIOM, "to agree with each other", "đồng quan điểm", "看法一致"],
      [
        "play devil's advocate",
        IDIOM,
        "to argue against an idea only to test it",
        "phản biện để thử ý tưởng",
        "故意唱反调",
      ],
    ]),
  },
];
