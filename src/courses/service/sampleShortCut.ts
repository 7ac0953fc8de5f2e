import type { ShortCutGroup } from "../records/ShortCutGroup";

/** Lets the player be tried where no service offers short cuts. */
export const sampleShortCut: ShortCutGroup = {
  image: "scenes/city.jpg",
  title: "Group 4",
  units: "33",
  image_src: "scenes/city.jpg",
  isShortcut: true,
  inactive_image: "un/unit/ver4.jpg",
  questions: [
    {
      id: "sc_516",
      game: "speaking",
      name: "For stuff like that, no problem.",
      audio: "speech/1010101.m4a",
      wordP: "earthtone",
      context: "be wearing an earthtone sweater and be like sixty-five",
      questionType: "audiospeaking",
    },
  ],
};
