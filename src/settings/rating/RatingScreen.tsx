/*
 * Draws the rating question as one page whose picture, title and content change with the current
 * step. The view reads the observable model and passes presses and typing to the delegate, which
 * writes the model in turn. RATE leads to REVIEW or FEEDBACK, and FEEDBACK leads to THANKS once
 * sending has worked. The close button in the corner stays through all steps and takes the same
 * path as going back.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { Images, tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import type { PictureSource } from "@/core/theme/PictureSource";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Sign } from "@/ui-framework/controls/Sign";
import { StarRow } from "@/ui-framework/controls/StarRow";
import { TextField } from "@/ui-framework/controls/TextField";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { FormPage } from "@/ui-framework/forms/FormPage";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { topBarStrings } from "@/ui-framework/top-bar/topBarStrings";
import { ObservableRatingScreen, RatingScreenDelegate, RatingStep } from "./RatingScreenDelegate";
import { ratingStrings } from "./ratingStrings";

/**
 * What changes from step to step; the page around it is shared. RATE and FEEDBACK leave the
 * description out.
 */
interface Step {
  picture?: PictureSource;
  title: string;
  description?: string;
  content: ReactNode;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** `onBack` goes on with what the question interrupted. */
    [ScreenName.RATING_SCREEN]: { onBack?(): void; momentFrom?: string };
  }
}

/** Asks how the learner likes the app, one step at a time. */
export const RatingScreenContainer = defineScreen({
  name: ScreenName.RATING_SCREEN,
  model: ({ passedProps }) => new ObservableRatingScreen(passedProps.momentFrom),
  delegate: (screen) => new RatingScreenDelegate(screen),
  // leave may first ask about unsent text and sees to the dismissing itself, so the answer is true
  // whichever way that goes.
  onBack: ({ screenDelegate }) => {
    screenDelegate.leave();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => {
    const { note, secondaryText } = usePalette();
    const { state, ratePoint, canNext, pointDesc, text, isSending } = observableScreen;
    // The methods are taken off the delegate and called bare, which works because they are arrow
    // fields bound to it. bringsCoins is a getter, so this is its value at the time of drawing.
    const { bringsCoins, close, leave, next, rate, openRatingStore, onChangeText, sendForm } = screenDelegate;
    const button = { size: ButtonSize.X_LARGE } as const;
    // Each entry is a function, so that only the content of the current step is built. The Record
    // type demands an entry for every member of RatingStep, so a new step without one does not
    // compile.
    const steps: Record<RatingStep, () => Step> = {
      // Until a star is chosen the button is disabled and a single space takes the place of the
      // text, which keeps the "none" of pointDesc off the screen. A rating of 3 shows the third
      // text and enables the button.
      [RatingStep.RATE]: () => ({
        picture: tovi.happy,
        title: ratingStrings.question,
        content: (
          <>
            <StarRow size={40} emptyColor={note} value={ratePoint} onChange={rate} />
            <DefaultText style={[styles.centred, { color: secondaryText }]}>
              {canNext ? pointDesc : " "}
            </DefaultText>
            <Button
              {...button}
              testID="NEXT_BTN"
              text={strings.Continue}
              disabled={!canNext}
              onPress={next}
            />
          </>
        ),
      }),
      // These five stars are mere decoration and take no press. bringsCoins picks the button's
      // text and its coin together, so the promise is made in both or in neither. "Not now" runs
      // close, which on this step records the wait for a missing review.
      [RatingStep.REVIEW]: () => ({
        picture: Images.EXPLAIN,
        title: strings.helpToviBetter,
        description: strings.yourReviewDesc,
        content: (
          <>
            <View style={styles.stars}>
              {[1, 2, 3, 4, 5].map((star) => (
                <Sign key={star} name="star-outline" size={32} color={paint.marker} />
              ))}
            </View>
            <Button
              {...button}
              testID="REVIEW_BTN"
              text={bringsCoins ? strings.giveReviewGetCoin : ratingStrings.writeReview}
              icon={
                bringsCoins ? (
                  <Picture source={Images.COIN} width={22} label={topBarStrings.coins} />
                ) : undefined
              }
              iconPosition="right"
              onPress={openRatingStore}
            />
            <Button {...button} testID="NOT_NOW_BTN" kind="text" text={strings.notNow} onPress={close} />
          </>
        ),
      }),
      // Blank text keeps the button disabled by the same test that sendForm makes. The text lives
      // in the model, so it is still there when sending fails and the learner tries again.
      [RatingStep.FEEDBACK]: () => ({
        picture: tovi.listening,
        title: strings.whatNeedToImprove,
        content: (
          <>
            <TextField
              testID="TEXT_INPUT"
              hidesLabel
              label={strings.whatNeedToImprove}
              placeholder={strings.Enter_your_thought_here}
              multiline
              numberOfLines={6}
              value={text}
              onChangeText={onChangeText}
            />
            <Button
              {...button}
              testID="SEND_BTN"
              text={strings.Send}
              disabled={!text.trim()}
              busy={isSending}
              onPress={sendForm}
            />
          </>
        ),
      }),
      // The button here calls close directly. The corner button calls leave, which comes to the
      // same on this step, as the question about lost text is asked on FEEDBACK alone.
      [RatingStep.THANKS]: () => ({
        picture: Images.THANKYOU,
        title: strings.weReceivedYourFeedback,
        description: strings.weRespectAllResponds,
        content: <Button {...button} testID="GOT_IT_BTN" text={strings.iGotIt} onPress={close} />,
      }),
    };
    // The key on TouchRest changes with the state, so React mounts a new one for each step instead
    // of keeping the last.
    const { picture, title, description, content } = steps[state]();
    return (
      <FormPage
        testID="RATING_SCREEN"
        observableScreen={observableScreen}
        picture={picture ? <Picture source={picture} width={160} /> : undefined}
        title={title}
        description={description}
      >
        {content}
        <View style={styles.close}>
          <IconButton testID="BACK_BTN" icon="x" label={strings.Close} onPress={leave} />
        </View>
        <TouchRest key={state} />
      </FormPage>
    );
  },
});

const styles = StyleSheet.create({
  centred: { textAlign: "center" },
  stars: { flexDirection: "row", justifyContent: "center", gap: 8 },
  close: { position: "absolute", top: 8, right: 8 },
});
