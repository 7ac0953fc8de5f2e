import { createFake } from "@/core/testing/createFake";
import { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import { ReadingPlaces } from "../../shared/ReadingPlaces";
import type { ReaderParts } from "../createReaderParts";
import { ReaderTextDelegate } from "../library/ReaderTextDelegate";
import { ReaderSettingsDelegate } from "../settings/ReaderSettingsDelegate";
import type { openTextReader } from "./openTextReader";

/** The parts of a reader that marks and looks up, and does nothing else. */
export const createTestParts = (reader: ReturnType<typeof openTextReader>): ReaderParts => ({
  ...reader,
  settingsDelegate: createFake(ReaderSettingsDelegate),
  textDelegate: createFake(ReaderTextDelegate),
  learningTimerDelegate: createFake(LearningTimerDelegate),
  places: createFake(ReadingPlaces),
});
