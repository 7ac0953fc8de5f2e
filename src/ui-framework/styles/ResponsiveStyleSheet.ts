/*
 * Turns style functions into finished style sheets for one window size and theme. A subclass
 * overrides the base, light and dark functions; compile calls base and one of the other two with
 * helpers for scaling, merges the results and keeps the sheet. Asking again with equal values
 * gives back the same object.
 */
import { type ImageStyle, StyleSheet, type TextStyle } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { type FourSizes, pickByWidth } from "@/core/theme/measures";
import { ScreenSize } from "@/core/theme/ScreenSize";
import { mergeDeep } from "@/platform/navigation/mergeDeep";
import type { Layout } from "./Layout";

/** Fits views, texts and pictures alike. */
type Style = TextStyle & ImageStyle;
export type StyleRecord<Name extends string = string> = Record<Name, Style>;

/** Gives a size as drawn for 350 points in the width of this layout; `factor` is how much of the growth it takes. */
export type Scale = (value: number, isFont?: boolean, factor?: number) => number;
export type ByBreakpoints = (values: FourSizes) => number;

/**
 * Makes the last argument of compile optional if Extra allows undefined, as it does by default,
 * and required otherwise.
 */
type Optional<Extra> = undefined extends Extra ? [extra?: Extra] : [extra: Extra];

/** Fits the styles of buttons and dialogs to the window and theme. Those of dialogs are made by `defineStyleSheet`. */
export class ResponsiveStyleSheet<Name extends string = string, Extra = undefined> {
  /**
   * The share of the window's growth that a size takes when the call names none. A subclass may
   * set its own.
   */
  readonly defaultFactor: number = 0.1;
  private readonly compiled = new Map<string, StyleRecord<Name>>();

  baseStyles(_scale: Scale, _by: ByBreakpoints, _size: Layout, _extra: Extra): Partial<StyleRecord<Name>> {
    return {};
  }

  lightStyles(_scale: Scale, _by: ByBreakpoints, _size: Layout, _extra: Extra): Partial<StyleRecord<Name>> {
    return {};
  }

  darkStyles(_scale: Scale, _by: ByBreakpoints, _size: Layout, _extra: Extra): Partial<StyleRecord<Name>> {
    return {};
  }

  /**
   * Takes the layout apart, so that a new object with the same width and height finds the same
   * sheet.
   */
  compile(layout: Layout, theme: Theme, ...[extra]: Optional<Extra>): StyleRecord<Name> {
    return this.memoizedCompile(layout.width, layout.height, theme, extra as Extra);
  }

  memoizedCompile(width: number, height: number, theme: Theme, extra: Extra): StyleRecord<Name> {
    // Extra is compared by its JSON text. It should be plain data: functions and undefined fields
    // leave no trace in the key, and sheets that differ only in these would be taken for one.
    const key = JSON.stringify([width, height, theme, extra]);
    const known = this.compiled.get(key);
    if (known) return known;

    // The width is bound here, so style functions need not pass it on.
    const scale: Scale = (value, isFont = false, factor = this.defaultFactor) =>
      this.scaleByFactor(value, factor, width, isFont);
    const byBreakpoints: ByBreakpoints = (values) => this.scaleByBreakpoints(values, width);
    const size = { width, height };
    const base = this.baseStyles(scale, byBreakpoints, size, extra);
    // Only one of the two is called; every theme but LIGHT counts as dark.
    const themed =
      theme === Theme.LIGHT
        ? this.lightStyles(scale, byBreakpoints, size, extra)
        : this.darkStyles(scale, byBreakpoints, size, extra);
    const sheet = StyleSheet.create(mergeDeep(base, themed) as StyleRecord<Name>);
    this.compiled.set(key, sheet);
    return sheet;
  }

  scaleByFactor(value: number, factor: number, width: number, isFont: boolean): number {
    // Fonts go by ScreenSize alone: neither the factor nor this width affects them.
    if (isFont) return ScreenSize.responsiveFontSize(value);
    // Adds a part of the growth, then rounds. For 20 at width 700, full growth would give 40; with
    // factor 0.1 the result is 20 + 20 * 0.1 = 22, with factor 1 it is 40. At width 350 a whole
    // number stays as it is, and narrower windows shrink it.
    return Math.round(value + ((width / 350) * value - value) * factor);
  }

  /**
   * Picks one of four given sizes by width, where scaleByFactor would calculate one.
   */
  scaleByBreakpoints(values: FourSizes, width: number): number {
    return pickByWidth(width, values);
  }
}
