import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { Picture } from "@/core/theme/Picture";
import { typography } from "@/core/theme/typography";
import { describeProgress } from "../controls/describeProgress";
import { getFlag } from "../controls/getFlag";
import type { ObservableTitleTopBar } from "../models/ObservableTitleTopBar";
import type { ObservableTopBar } from "../models/ObservableTopBar";
import type { ObservableTouchableTopBar } from "../models/ObservableTouchableTopBar";
import { paint } from "../styles/paint";
import { ExpTopBar } from "./ExpTopBar";
import { ScreenBar } from "./ScreenBar";
import { TopBarButtonList } from "./TopBarButtonList";
import type { TopBarStyles } from "./topBarStyles";

interface BarProps<Model> {
  topBar: Model;
  styles: TopBarStyles;
}

/** Each kind of top bar draws its model in its own way. */
export function AnyTopBar({ topBar, ...rest }: BarProps<ObservableTopBar>) {
  if (topBar.kind === "exp") return <ExpTopBar topBar={topBar} {...rest} />;
  if (topBar.kind === "touchable") return <TouchableTopBar topBar={topBar} {...rest} />;
  return <TitleTopBar topBar={topBar} {...rest} />;
}

interface FrameProps extends BarProps<ObservableTitleTopBar | ObservableTouchableTopBar> {
  title?: string;
  children: ReactNode;
}

/** Observes by itself: a screen may change its buttons while it is open. */
const Bar = observer(function Bar({ topBar, styles, title, children }: FrameProps) {
  const color = String(styles.button.color);
  return (
    <ScreenBar
      title={title}
      titleStyle={styles.title}
      left={<TopBarButtonList buttons={topBar.leftButton} color={color} />}
      right={<TopBarButtonList buttons={topBar.rightButton} color={color} />}
    >
      {children}
    </ScreenBar>
  );
});

const TitleTopBar = observer(function TitleTopBar(props: BarProps<ObservableTitleTopBar>) {
  const { title, keyTitle, showProgress, fillValue = 0 } = props.topBar;
  const ownText = typeof title === "string" ? title : title();
  const text = ownText || (keyTitle ? strings[keyTitle as keyof typeof strings] : "");
  return (
    <Bar {...props} title={text}>
      {showProgress ? (
        <View
          {...describeProgress(text, fillValue)}
          style={[looks.track, { backgroundColor: props.styles.track.borderColor }]}
        >
          <View style={[looks.progress, { width: `${Math.min(Math.max(fillValue, 0), 100)}%` }]} />
        </View>
      ) : null}
    </Bar>
  );
});

const TouchableTopBar = observer(function TouchableTopBar(props: BarProps<ObservableTouchableTopBar>) {
  const { topBar, styles } = props;
  return (
    <Bar {...props} title={topBar.titleText}>
      <Pressable
        testID={topBar.testID}
        role="button"
        style={[looks.touchable, styles.touchable]}
        onPress={() => topBar.onPress()}
      >
        {topBar.icon ? <Picture source={getFlag(topBar.icon)} width={24} /> : null}
        <Text numberOfLines={1} style={[looks.touchableText, styles.touchable_text]}>
          {topBar.text}
        </Text>
        <Feather name="chevron-down" size={20} color={String(styles.touchable_text.color)} />
      </Pressable>
    </Bar>
  );
});

const looks = StyleSheet.create({
  track: { alignSelf: "stretch", height: 8, borderRadius: 4, overflow: "hidden" },
  progress: { height: 8, borderRadius: 4, backgroundColor: paint.accent },
  touchable: {
    alignSelf: "center",
    maxWidth: "100%",
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    borderRadius: 22,
    paddingHorizontal: 16,
  },
  touchableText: { flexShrink: 1, fontFamily: typography.title.fontFamily, fontSize: 14, lineHeight: 20 },
});
