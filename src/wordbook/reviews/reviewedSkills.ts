/*
 * Gathers the static `skill` of three review sagas into one array.
 */
import { SpacedRepetitionSaga } from "./SpacedRepetitionSaga";
import { SpeakingSaga } from "./SpeakingSaga";
import { WritingSaga } from "./WritingSaga";

export const reviewedSkills = [SpacedRepetitionSaga.skill, WritingSaga.skill, SpeakingSaga.skill];
