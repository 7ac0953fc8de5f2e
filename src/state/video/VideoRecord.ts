/** One subtitle line; its times are milliseconds from the start of the video. */
export interface DialogLine {
  seq: number;
  transcript: string;
  cueStart: number;
  cueEnd: number;
}

/** Where a video is played from: a file, a file of our own host, or the video host's id. */
export interface VideoSource {
  file: string;
  host: boolean;
  yt: string;
  uri?: string;
}

type Absent<Fields> = { [Key in keyof Fields]?: Fields[Key] | null };

/** A video, or a clip of one, as the content service answers it: everything but the id may be missing. */
export interface VideoRecord
  extends Absent<{
    title: string;
    description: string;
    image: string;
    backdrop: string;
    difficulty: number;
    difficultyDescription: string;
    primaryCategory: string;
    topics: number[];
    /** In seconds. */
    duration: number;
    popularityWeight: number;
    created_at: string;
    updated_at: string;
    video: Absent<VideoSource>;
    startSec: number;
    stopSec: number;
    /** Of a clip that the learner has cut: its first and last line among those of the video. */
    startSubIndex: number;
    endSubIndex: number;
    dialogLines: DialogLine[];
    moreClips: VideoRecord[];
  }> {
  _id: string;
}
