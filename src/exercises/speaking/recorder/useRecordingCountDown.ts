import { useEffect, useState } from "react";
import { maxTimeSpeech } from "../speakingConstants";

/** The seconds that are left of a recording, which begins when the view is first drawn. */
export function useRecordingCountDown(): number {
  const [seconds, setSeconds] = useState(maxTimeSpeech);
  useEffect(() => {
    const end = Date.now() + maxTimeSpeech * 1000;
    const timer = setInterval(() => setSeconds(Math.max(Math.round((end - Date.now()) / 1000), 0)), 1000);
    return () => clearInterval(timer);
  }, []);
  return seconds;
}
