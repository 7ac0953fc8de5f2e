/** Where the learner was when a fault showed. It holds neither their name nor their address. */
interface InfoToTrack {
  userId: string;
  courseName: string;
  unitName: string;
  lessonName: string;
  versionCourse: string;
}

let current: Partial<InfoToTrack> = {};

/** Replaces all that was known. */
export function setInfoToTrack(info: Partial<InfoToTrack>): void {
  current = info;
}

export const getInfoToTrack = (): Partial<InfoToTrack> => current;
