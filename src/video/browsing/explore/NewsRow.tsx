/*
 * Fits a video card to a news article and gives it its share of the row's width.
 */
import { View } from "react-native";
import type { ObservableNews } from "@/state/content/ObservableNews";
import { VideoCard } from "../../views/VideoCard";
import { describeNews } from "./describeNews";

interface Props {
  news: ObservableNews;
  /** How many stand side by side. */
  columns: number;
  onPress(news: ObservableNews): void;
}

/**
 * Two columns make each row 50% wide, one column 100%, so the parent must wrap.
 */
export const NewsRow = ({ news, columns, onPress }: Props) => (
  <View style={{ width: `${100 / columns}%` }}>
    <VideoCard
      testID={`NEWS_${news._id}`}
      image={news.urlToImage}
      title={news.title}
      note={describeNews(news)}
      onPress={() => onPress(news)}
    />
  </View>
);
