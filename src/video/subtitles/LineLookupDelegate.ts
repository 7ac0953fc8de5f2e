import { runInAction } from "mobx";
import type { PopupLookupDelegate } from "@/dictionary/popup/PopupLookupDelegate";
import type { Box } from "@/dictionary/popup/PopupRequest";
import type { DialogLine } from "@/state/video/VideoRecord";
import type { ObservableVideoDetailScreen } from "../detail/ObservableVideoDetailScreen";
import { getVideoAddress } from "../links/getVideoAddress";

const SENTENCE_END = /[.!?…。！？]["'”’)\]]*\s*$/;
/** Automatic tracks have no full stops at all. */
const MOST_NEIGHBOURS = 2;

/** The line with those before and after it that belong to the same sentence. */
export function findSpokenSentence(lines: readonly DialogLine[], index: number): string {
  const runsOn = (at: number) => at + 1 < lines.length && !SENTENCE_END.test(lines[at]?.transcript ?? ".");
  let first = index;
  let last = index;
  while (index - first < MOST_NEIGHBOURS && runsOn(first - 1)) first -= 1;
  while (last - index < MOST_NEIGHBOURS && runsOn(last)) last += 1;
  return lines
    .slice(first, last + 1)
    .map(({ transcript }) => transcript)
    .join(" ");
}

/** What the look-up card must not hide, in points of the window. */
interface LookupPlace {
  /** The line with its translation. */
  line: Box;
  word: Box;
}

/** Looks up what the learner taps in a line. The video waits meanwhile. */
export class LineLookupDelegate {
  constructor(
    private readonly model: ObservableVideoDetailScreen,
    private readonly popupDelegate: PopupLookupDelegate,
    /** The next word can be touched at once. The screen itself closes the card when something else is touched. */
    private readonly noOverlay = false,
  ) {}

  /** `index` is where the word begins in its line. */
  readonly lookUp = (word: string, line: number, index: number, place: LookupPlace): void => {
    const { player, lines, clipDetail } = this.model;
    const said = lines[line];
    if (!said) return;
    runInAction(() => {
      this.model.lookedUp = { line, index };
    });
    player.pauseAll();
    const sentence = findSpokenSentence(lines, line);
    const request = {
      top: place.line.bottom,
      left: (place.word.left + place.word.right) / 2,
      charHeight: 0,
      uncovered: [place.line, place.word],
      text: word,
      context: said.transcript,
      start: index,
      translation: this.model.getTranslation(line),
      lookUp: true,
      noOverlay: this.noOverlay,
      origin: {
        sourceUrl: (clipDetail && getVideoAddress(clipDetail)) || undefined,
        startTime: String(said.cueStart / 1000),
        endTime: String(said.cueEnd / 1000),
        context: sentence === said.transcript ? undefined : sentence,
      },
    };
    this.popupDelegate.showPopup(request, word);
  };

  readonly close = (): void => {
    if (!this.model.popup.args) return;
    this.popupDelegate.clearData();
    runInAction(() => {
      this.model.lookedUp = undefined;
    });
    this.model.player.resume();
  };

  /** The sheets over the card close before it; true when something was open. */
  readonly goBack = (): boolean => {
    const { showEditSubFull, showDictionaryFull, args } = this.model.popup;
    if (showEditSubFull) this.popupDelegate.hideEditSubFull();
    else if (showDictionaryFull) this.popupDelegate.hideDictionaryFull();
    else this.close();
    return args !== null;
  };
}
