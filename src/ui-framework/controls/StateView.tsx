/*
 * Stands in for content that is loading, missing or out of reach, either as a small card or as a
 * whole page. `describeState` turns the props into a kind, a sentence and whether an action may be
 * offered, and the drawing follows from these. Loading has its own drawing in both forms; the
 * other kinds show a picture from `MOODS`.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { usePalette } from "../styles/ThemeContext";
import { Button } from "./Button";
import { Card } from "./Card";
import { controlStrings } from "./controlStrings";
import { DefaultText } from "./DefaultText";
import { describeState, type StateSource } from "./describeState";
import { LoadingLines } from "./LoadingLines";
import { LoadingView } from "./LoadingView";
import { Touchable } from "./Touchable";

/**
 * Spread into `Button` as it is, so the field names must match that control's props.
 */
export interface StateViewAction {
  text: string;
  onPress(): void;
}

interface CommonProps {
  testID?: string;
  /** A second, quieter sentence. Not on the small card. */
  note?: string;
  /** The one way on: "Try again" when not given. */
  actionText?: string;
  /**
   * Offered only when `describeState` allows it as well; otherwise no link or button appears, even
   * if this is given.
   */
  onAction?(): void;
  /** For where nothing else on the screen leads back. Not on the small card. */
  wayOut?: StateViewAction;
  /** A small card, for a part of a screen or beside saved content. */
  isCompact?: boolean;
}

type Props = CommonProps & StateSource;

/**
 * Has no entry for `loading`, which both forms handle before they look here. Any further kind
 * needs a picture, or `MOODS[kind]` no longer passes the type check.
 */
const MOODS = { empty: tovi.happy, error: tovi.sad, offline: tovi.sleep };

/** Tovi, one sentence and one way on, where there is nothing to show. */
export const StateView = observer(function StateView(props: Props) {
  const { testID, isCompact, actionText = strings.tryAgain } = props;
  const palette = usePalette();
  // The connection is handed over as a function, so it is read only if `describeState` calls it.
  // Only a plain `false` counts as offline; a state that is `null` or `undefined` does not.
  const { kind, text, canAct } = describeState(
    props,
    () => ServiceRegistry.services.rootStore.networkStore.isConnected === false,
  );
  // The one gate for the action: the card, the loading page and the full page read this constant
  // and not `props.onAction`.
  const onAction = canAct ? props.onAction : undefined;
  // While loading, the card shows `aMoment` where the link would be, even if an action is allowed.
  // The page passes the action on to `LoadingView` instead.
  if (isCompact)
    return (
      <Card testID={testID} style={styles.card}>
        {kind === "loading" ? (
          <View style={styles.lines}>
            <LoadingLines />
          </View>
        ) : (
          <Picture source={MOODS[kind]} width={44} />
        )}
        <View style={styles.texts}>
          <DefaultText kind="label" style={{ color: palette.text }}>
            {text}
          </DefaultText>
          {kind === "loading" ? (
            <DefaultText style={[styles.link_text, { color: palette.note }]}>
              {controlStrings.aMoment}
            </DefaultText>
          ) : onAction ? (
            <Touchable style={styles.link} onPress={onAction}>
              <DefaultText style={[styles.link_text, { color: palette.accentText }]}>
                {actionText}
              </DefaultText>
            </Touchable>
          ) : null}
        </View>
      </Card>
    );
  // Must come before the page below: this return takes `loading` out of `kind`, which the lookup
  // in `MOODS` relies on.
  if (kind === "loading") return <LoadingView testID={testID} onRetry={onAction} />;
  return (
    <View testID={testID} style={styles.page}>
      <Picture source={MOODS[kind]} width={128} />
      <DefaultText kind="listTitle" style={[styles.sentence, { color: palette.text }]}>
        {text}
      </DefaultText>
      {props.note ? (
        <DefaultText style={[styles.sentence, { color: palette.secondaryText }]}>{props.note}</DefaultText>
      ) : null}
      {onAction ? (
        <Button kind="tinted" size={ButtonSize.LARGE} text={actionText} onPress={onAction} />
      ) : null}
      {props.wayOut ? <Button kind="text" size={ButtonSize.LARGE} {...props.wayOut} /> : null}
    </View>
  );
});

/**
 * `lines` is 44 wide, like the picture on the card, so the texts keep their place when loading
 * ends. `link` is 20 high, one line of `link_text`, so the waiting text and the link take the same
 * height.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 62,
    paddingVertical: 8,
    paddingLeft: 12,
    paddingRight: 8,
  },
  lines: { width: 44, alignItems: "center" },
  texts: { flex: 1, alignItems: "flex-start" },
  link: { height: 20, justifyContent: "center", borderRadius: 4 },
  link_text: { fontSize: 13, lineHeight: 20, fontWeight: "600" },
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: 16, padding: 32 },
  sentence: { maxWidth: 320, textAlign: "center" },
});
