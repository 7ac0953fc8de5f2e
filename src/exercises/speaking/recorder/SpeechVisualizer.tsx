/*
 * Shows the microphone button with a note below it, both drawn from the state of the
 * `SpeechEngine`. A press goes to the engine, whose `status`, `loudness`, `text` and `problem`
 * come back through the observer and choose the colour, icon, ripple and note. This component
 * holds no state of its own about the try; just the ripple keeps an animated value. When a try
 * ends in a problem, the recording can still be played if there is one.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { ActivityIndicator, Animated, StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { columnWidths } from "@/core/theme/measures";
import { controlStrings } from "@/ui-framework/controls/controlStrings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { animate, reducesMotion } from "@/ui-framework/styles/animate";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { STATUS } from "../speakingConstants";
import { speakStrings } from "../speakStrings";
import type { SpeechEngine } from "../speech/SpeechEngine";
import { CompareButton } from "./CompareButton";

interface RippleCircleProps {
  size: number;
  color: string;
  /** From 0 to 1: the louder, the wider. */
  loudness: number;
}

/** Speech is never as loud as a microphone can take. */
const SPREAD = 2;
/**
 * Caps the growth: a loudness of 0.2 gives 0.4 and a scale of 1.4, while anything from 0.3 up
 * stays at 1.6.
 */
const WIDEST = 0.6;

/** Shows around the microphone that it hears something. */
function RippleCircle({ size, color, loudness }: RippleCircleProps) {
  // One animated value lives as long as the ripple. A new one for each render would start again
  // from 0 and make the circle jump.
  const [spread] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Runs at every change of loudness and moves on from the width reached so far.
    animate(spread, Math.min(WIDEST, loudness * SPREAD), "press").start();
  }, [spread, loudness]);
  // With reduced motion the circle keeps the size of the button, which covers it.
  const scale = reducesMotion() ? 1 : Animated.add(1, spread);
  return (
    <Animated.View
      pointerEvents="none"
      style={[
        styles.ripple,
        { width: size, height: size, borderRadius: size / 2, backgroundColor: color, transform: [{ scale }] },
      ]}
    />
  );
}

interface Props {
  engine: SpeechEngine;
  disabled?: boolean;
  /** False where nothing is asked that could be skipped. */
  canSkip?: boolean;
  /** Below a video, where room is short. */
  isCompact?: boolean;
}

/**
 * Also sets the corner radius in the styles. The compact button shares that radius of 44, more
 * than half of its 64, and so is round as well.
 */
const SIZE = 88;
const COMPACT_SIZE = 64;

/**
 * The `Record` type demands an entry for each problem the engine can have, so a new one fails to
 * compile until it has a text. The entries are functions so that a string is read when it is
 * shown, not when the module loads.
 */
const problems: Record<NonNullable<SpeechEngine["problem"]>, () => string> = {
  silence: () => speakStrings.notUnderstood,
  refused: () => speakStrings.microphoneRefused,
  unavailable: () => strings.text_not_available,
  offline: () => speakStrings.needsNetwork,
  noMicrophone: () => speakStrings.noMicrophone,
  serviceFailed: () => speakStrings.serviceFailed,
  interrupted: () => strings.text_was_interrupted,
};

/**
 * The order is the rule: a problem outranks the status, and a missing microphone mentions skipping
 * where that is possible. While recording, the words heard so far replace the prompt as soon as
 * there are any. It is called during the observer's render, so its reads of the engine are tracked
 * too.
 */
function getNote({ status, text, problem }: SpeechEngine, canSkip: boolean): string {
  if (problem === "noMicrophone" && canSkip) return speakStrings.noMicrophoneSkip;
  if (problem) return problems[problem]();
  if (status === STATUS.recording) return text || strings.text_no_interrupted;
  if (status === STATUS.listening || status === STATUS.loading) return speakStrings.checking;
  return speakStrings.tapToSpeak;
}

/** The microphone: it records, shows that it hears, and says what it has understood or why not. */
export const SpeechVisualizer = observer(function SpeechVisualizer(props: Props) {
  const { engine, disabled, isCompact, canSkip = true } = props;
  const size = isCompact ? COMPACT_SIZE : SIZE;
  const { status, loudness, problem } = engine;
  const palette = usePalette();
  const isRecording = status === STATUS.recording;
  // Being busy disables the button, so no press gets through while a try is checked or the engine
  // loads. Recording is not busy: the same button must stay usable to stop it.
  const isBusy = status === STATUS.listening || status === STATUS.loading;
  const color = isRecording ? paint.wrong : paint.accent;
  // The ripple comes before the button and so lies behind it, and it lets touches through. It is
  // mounted just while recording, so each recording starts with a ripple at rest.
  return (
    <View style={styles.box}>
      <View style={[styles.circle, { padding: isCompact ? 4 : 20 }]}>
        {isRecording ? <RippleCircle size={size} color={color} loudness={loudness} /> : null}
        <Touchable
          testID="MICROPHONE_BTN"
          aria-label={isRecording ? speakStrings.stopSpeaking : speakStrings.startSpeaking}
          aria-busy={isBusy}
          shrinks
          disabled={disabled || isBusy}
          style={[styles.microphone, { width: size, height: size, backgroundColor: color }]}
          onPress={engine.press}
        >
          {isBusy ? (
            <ActivityIndicator aria-label={controlStrings.loading} color={paint.white} />
          ) : (
            <Feather name={isRecording ? "square" : "mic"} size={32} color={paint.white} />
          )}
        </Touchable>
      </View>
      <DefaultText
        testID="SPEECH_NOTE"
        kind={isCompact ? "note" : undefined}
        aria-live="polite"
        style={[styles.note, { color: problem ? palette.error : palette.secondaryText }]}
      >
        {getNote(engine, canSkip)}
      </DefaultText>
      {isRecording ? (
        <DefaultText kind="note" style={[styles.note, { color: palette.note }]}>
          {speakStrings.tapWhenDone}
        </DefaultText>
      ) : null}
      {problem ? <CompareButton engine={engine} /> : null}
    </View>
  );
});

/**
 * `ripple` is absolute, so its growth never shifts the button or the note; `circle` centres it on
 * the button.
 */
const styles = StyleSheet.create({
  box: { alignItems: "center", gap: 8 },
  ripple: { position: "absolute", opacity: 0.35 },
  circle: { alignItems: "center", justifyContent: "center" },
  microphone: {
    borderRadius: SIZE / 2,
    alignItems: "center",
    justifyContent: "center",
  },
  note: { textAlign: "center", maxWidth: columnWidths.form },
});
