/*
 * Lists the learner's recordings under three headings and plays, re-records or deletes them. Rows
 * arrive through a LoadedList, and the items getter sorts them and turns them into entries each
 * time it is read. The speaker's current part is the shared state: play() sets it to the key of a
 * row, the note of an entry compares itself with it, and deletion checks it to know whether sound
 * must stop first. Failures while deleting or preparing a new recording end in a dialog, while a
 * failed load shows in the loading state.
 */
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import { on } from "@/core/events/on";
import { link } from "@/core/media/link";
import { formatString } from "@/core/strings/formatString";
import { Images } from "@/core/theme/Images";
import { getLookupLanguages } from "@/dictionary/getLookupLanguages";
import { findSpokenLanguage } from "@/state/speech/findSpokenLanguage";
import { PartSpeaker } from "@/state/speech/PartSpeaker";
import { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import { convertVocabularyToCutClip } from "@/state/video/convertVocabularyToCutClip";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { fetchClip } from "@/video/clip-book/fetchClip";
import type { AudioBookRow } from "@/video/progress/ClipProgressSaga";
import { findVideos } from "@/wordbook/library/findVideos";
import type { ShelfScreen } from "@/wordbook/library/LibraryShelf";
import { libraryListStrings } from "../libraryListStrings";
import type { LibraryEntry, LibraryList } from "./LibraryList";
import { LoadedList } from "./LoadedList";

/**
 * Both the sort rank of a role play and the index of its heading, so it has to match the order of
 * the headings array in items.
 */
const ROLE_PLAYS = 1;
/** The role play of a whole video has no clip to name it. */
const getKey = ({ videoId, id }: AudioBookRow) => id || `video_${videoId}`;
/**
 * "ql_7" gives 0, "chat_1" gives 2, and anything else, such as "clip", gives 1.
 */
const getGroup = (id: string) => (id.startsWith("ql_") ? 0 : id.startsWith("chat_") ? 2 : ROLE_PLAYS);

/** What the learner recorded in role plays, lessons and chats. Opening one plays it. */
export class AudioBookListDelegate implements LibraryList {
  /**
   * The arrow puts off reading the screen until load is called.
   */
  readonly loading = new LoadedList("audio books", () => this.getAllAudioBook());
  readonly load = this.loading.load;
  private readonly speaker: PartSpeaker;

  constructor(private readonly screen: ShelfScreen) {
    this.speaker = new PartSpeaker(new SpeakDelegate(screen.rootStore));
    screen.eventBus.subscribe(
      on(ActionType.VIDEO_GAME__AUDIO_BOOK_SAVE_SUCCEEDED, () => screen.onChanged({ isNew: true })),
    );
  }

  get items(): readonly LibraryEntry[] | null {
    const { courses, rolePlays, chats } = libraryListStrings;
    const headings = [courses, rolePlays, chats];
    const { items } = this.loading;
    // Null passes through while nothing is loaded. The copy is needed because sort works in place
    // and would otherwise reorder the loaded rows. Sorting is stable, so rows of one group keep
    // the order they were loaded in.
    return (
      items &&
      [...items]
        .sort((first, second) => getGroup(first.id) - getGroup(second.id))
        .map((book) => ({ ...this.toEntry(book), heading: headings[getGroup(book.id)] }))
    );
  }

  /** Role plays are played with videos. */
  readonly findFirst = (): void => findVideos(this.screen);

  readonly close = (): void => this.speaker.stop();

  private async getAllAudioBook(): Promise<readonly AudioBookRow[]> {
    // Naming the failure action lets a failed fetch reject, which LoadedList turns into its error
    // state.
    const failed = ActionType.AUDIO__BOOK_ALL_FAILED;
    return (await this.screen.eventBus.request(ActionType.AUDIO__BOOK_ALL_FETCH, null, { failed }))
      .categoryList;
  }

  private toEntry(book: AudioBookRow): LibraryEntry {
    const { categoryName, categoryImage, pathAudioArr = [] } = book;
    const id = getKey(book);
    return {
      key: id,
      title: categoryName ?? "",
      note:
        id === this.speaker.part
          ? libraryListStrings.playing
          : formatString(libraryListStrings.lines, pathAudioArr.length),
      image: categoryImage || Images.RECORDING,
      fallbackImage: Images.RECORDING,
      // Takes the whole row, since playing needs its lines as well as its key.
      open: () => this.play(book),
      edit:
        getGroup(id) === ROLE_PLAYS
          ? { text: libraryListStrings.recordAgain, run: () => void this.goToModifyAudioBook(book) }
          : undefined,
      remove: { question: libraryListStrings.deleteRecording, run: () => this.deleteAudioBook(book) },
    };
  }

  private async goToModifyAudioBook(book: AudioBookRow): Promise<void> {
    const { videoId, id, categoryName: title = "", categoryImage: image = "" } = book;
    const { eventBus, navigatorDelegate, rootStore } = this.screen;
    // Playback stops before anything is fetched, so the old recording doesn't sound on into the
    // game.
    this.close();
    try {
      const term = id
        ? (await eventBus.request(ActionType.VIDEO__BY_ID_FETCH, { id })).vocabulary
        : undefined;
      // A row with an id stands for a clip, which may have been deleted since. Without an id no
      // lookup was made, so a missing term is normal there and the whole video is used.
      if (id && !term) {
        showSnackBar({ text: libraryListStrings.clipIsGone });
        return;
      }
      // Stays undefined for a whole video, and fetchClip then gets no cut.
      const cut = term && convertVocabularyToCutClip(term);
      const clip = await fetchClip(eventBus, rootStore, { videoId, title, image }, cut);
      navigatorDelegate.push(ScreenName.ROLE_PLAY_VIDEO_GAME_SCREEN, {
        ...clip,
        startGame() {},
        isModify: true,
      });
    } catch (caught) {
      this.screen.dialogDelegate.showFailedDialog(toFailure(caught));
    }
  }

  /** Chats also hold messages that nobody recorded: they are read aloud. A second press stops it. */
  private play(book: AudioBookRow): void {
    // A line with a path carries an address to its recording. One without a path leaves the
    // address undefined, and its text is spoken in the language found among the learner's lookup
    // languages.
    const languages = getLookupLanguages(this.screen.rootStore);
    const lines = (book.pathAudioArr ?? []).map(({ path, text = "" }) => ({
      text,
      address: path ? link(path) : undefined,
      languageCode: findSpokenLanguage(text, languages),
    }));
    this.speaker.speakLines(getKey(book), lines);
  }

  private deleteAudioBook(book: AudioBookRow): void {
    const { id, videoId } = book;
    // Only the recording that is playing is silenced; deleting another one leaves the sound alone.
    if (getKey(book) === this.speaker.part) this.close();
    // The request's id is that of the video, and the row's own id goes along as cutClipId. The row
    // leaves the list only after the request succeeds, so a failure keeps it on screen.
    this.screen.eventBus
      .request(ActionType.DELETE_AUDIO__BY_VIDEO_ID_FETCH, { id: videoId, cutClipId: id })
      .then(
        () => this.loading.remove((other) => getKey(other) === getKey(book)),
        (caught) => this.screen.dialogDelegate.showFailedDialog(toFailure(caught)),
      );
  }
}
