import { Picture } from "device/picture";
import { translate } from "framework";
import type { ComponentType } from "react";
import { Text, View } from "react-native";
import { PortraitDrawing } from "../../assets/drawings";
import { CountrySelect } from "../../Common/Address/CountrySelect";
import { PostalCodeField } from "../../Common/Address/PostalCodeField";
import { Calendar } from "../../Common/Components/Calendar";
import { ParkGradient } from "../../Common/Components/ParkGradient";
import { Spinner } from "../../Common/Components/Spinner";
import { TextButton } from "../../Common/Components/TextButton";
import { ChoiceBox } from "../ChoiceBox";
import { NameField } from "../NameField";
import type { LinkMyPassState, LinkMyPassViewModel, Step } from "./LinkMyPassViewModel";
import type { LinkMyPassViewStyle } from "./LinkMyPassViewStyle";

/**
 * One shape for all steps, even those that read little of the state, so that the table below can
 * hold them under a single component type and any of them can be rendered in the same way.
 */
interface StepProps {
  wizard: LinkMyPassViewModel;
  state: LinkMyPassState;
  style: LinkMyPassViewStyle;
}

/**
 * While loading, the spinner takes the place of the choices, so nothing can be picked. Afterwards
 * each box compares `headOfFamily` strictly with its own value: as long as the state holds neither
 * true nor false, no box is selected.
 */
function TypeStep({ wizard, state, style }: StepProps) {
  if (state.isLoading) return <Spinner />;
  const option = (key: string, headOfFamily: boolean) => (
    <ChoiceBox
      text={translate(key)}
      selected={state.user.headOfFamily === headOfFamily}
      handleClick={() => wizard.handlHeadOfFamilyChanged(headOfFamily)}
    />
  );
  // Only the wording depends on the account. With either label the box sends the same answer,
  // `headOfFamily` true.
  const forMe = state.hasAlreadyAnAccount
    ? "passPage.linkPass.form.typeOfAccount.linkPassToMyAccount"
    : "passPage.linkPass.form.typeOfAccount.modifyMyAccount";
  // The member's own option is withheld for a child's pass, and also once a pass has been linked.
  // The family option then stands alone but is not picked by itself: it looks selected only if the
  // state already holds false.
  return (
    <View role="radiogroup" style={style.options}>
      {!state.isChildPass && !state.hasAlreadyLinkAPass && option(forMe, true)}
      {option("passPage.linkPass.form.typeOfAccount.addMemberOfFamily", false)}
    </View>
  );
}

/**
 * The titles go to the fields as bare keys, unlike the texts of the choice boxes, which are
 * translated here.
 */
const NameStep = ({ wizard, state: { user }, style }: StepProps) => (
  <View style={style.fields}>
    <NameField
      title="passPage.linkPass.form.name"
      value={user.lastName}
      returnKeyType="next"
      onChange={(text) => wizard.handleLastnameChanged(text)}
    />
    <NameField
      title="passPage.linkPass.form.firstNname"
      value={user.firstName}
      returnKeyType="next"
      onChange={(text) => wizard.handleFirstnameChanged(text)}
    />
  </View>
);

/**
 * Each pair is the value kept in the state and the key of its label, in the order shown. `as
 * const` keeps the literal types, so the wizard is given "M", "F" or "NA" and not just some
 * string. The value is also the React key and must stay unique.
 */
const sexes = [
  ["M", "passPage.linkPass.form.sex.m"],
  ["F", "passPage.linkPass.form.sex.f"],
  ["NA", "passPage.linkPass.form.sex.na"],
] as const;

/**
 * A press on "F" sends "F" to the wizard; when the state comes back with it, that box alone
 * matches, since the values differ.
 */
const SexStep = ({ wizard, state, style }: StepProps) => (
  <View role="radiogroup" style={style.options}>
    {sexes.map(([sex, key]) => (
      <ChoiceBox
        key={sex}
        text={translate(key)}
        selected={state.user.sex === sex}
        handleClick={() => wizard.handleSexChanged(sex)}
      />
    ))}
  </View>
);

/** The date stands above the calendar: leafing to another year picks nothing yet. */
const BirthDateStep = ({ wizard, state: { user }, style }: StepProps) => (
  <View style={style.calendar}>
    <Text style={style.birthDate}>{user.birthDateAsString}</Text>
    <Calendar date={user.birthDate} locale="fr-BE" onChange={(day) => wizard.handleDateChanged(day)} />
  </View>
);

/**
 * The countries come with the state, so the step offers whatever list the wizard holds at that
 * moment.
 */
const LocalityStep = ({ wizard, state: { user, countries }, style }: StepProps) => (
  <View style={style.fields}>
    <CountrySelect
      countries={countries}
      country={user.country}
      onSelect={(text) => wizard.handleCountryChanged(text)}
    />
    <PostalCodeField value={user.postalCode} onChange={(text) => wizard.handlePostalCodeChanged(text)} />
  </View>
);

/**
 * An empty address counts as no picture, just like a missing one. The disc around it is the same
 * in both cases, so the layout does not depend on the photo.
 */
const Portrait = ({ state: { user }, style }: StepProps) => (
  <View style={style.disc}>
    {user.pictureUrl ? (
      <Picture source={user.pictureUrl} style={style.photo} />
    ) : (
      <PortraitDrawing width={56} height={56} />
    )}
  </View>
);

/**
 * The label rests on the same test as the portrait, so it speaks of editing exactly when a photo
 * is drawn. The button is busy for the picture's own loading flag, not for the general one that
 * the recap uses.
 */
function PictureStep(props: StepProps) {
  const { wizard, state, style } = props;
  return (
    <View style={style.fields}>
      <Portrait {...props} />
      <TextButton
        text={
          state.user.pictureUrl ? "passPage.linkPass.form.editPicture" : "passPage.linkPass.form.addPicture"
        }
        isOutlined
        isBusy={state.isPictureLoading}
        onPress={() => wizard.takePicture()}
      />
    </View>
  );
}

/**
 * Nothing can be edited here: the member either confirms, which calls `linkPass`, or goes back to
 * "TYPE". The first button changes its label when a profile is being completed, but calls the same
 * method in both cases.
 */
function RecapStep(props: StepProps) {
  const { wizard, state, style } = props;
  const { user } = state;
  // The key of each line is both its label and its React key, so no two lines may share one. A
  // last name "Martin" is drawn as the translated label followed by " : Martin".
  const lines = [
    ["passPage.linkPass.form.firstNname", user.firstName],
    ["passPage.linkPass.form.name", user.lastName],
    ["passPage.linkPass.form.sex.title", user.sex],
    ["passPage.linkPass.form.ddn", user.birthDateAsString],
    ["passPage.linkPass.form.country", user.country],
    ["passPage.linkPass.form.postalCode", user.postalCode],
  ];
  return (
    <View style={style.recap}>
      <View>
        <Portrait {...props} />
        <ParkGradient style={style.summary}>
          {lines.map(([key, value]) => (
            <Text key={key} style={style.summaryLine}>
              {`${translate(key)} : ${value}`}
            </Text>
          ))}
        </ParkGradient>
      </View>
      <TextButton
        text={state.isCompleteMyProfile ? "validate" : "passPage.linkPass.form.addMember"}
        isBusy={state.isLoading}
        onPress={() => wizard.linkPass()}
      />
      <TextButton
        text="passPage.linkPass.form.updateInfos"
        isOutlined
        onPress={() => wizard.navigateToStep("TYPE")}
      />
    </View>
  );
}

/**
 * `Record<Step, …>` makes the compiler ask for an entry as soon as a step is added to the type.
 * Titles and texts are keys still to be translated, and `text` may be absent, as for "SEXE", "DDN"
 * and "LOCALITY". The order of the entries does not set the order of the steps.
 */
export const stepViews: Record<Step, { title: string; text?: string; Controls: ComponentType<StepProps> }> = {
  TYPE: {
    title: "passPage.linkPass.form.typeOfAccount",
    text: "passPage.linkPass.form.typeOfAccount.text",
    Controls: TypeStep,
  },
  NAME: {
    title: "passPage.linkPass.form.identity",
    text: "passPage.linkPass.form.name.info",
    Controls: NameStep,
  },
  SEXE: { title: "passPage.linkPass.form.sex", Controls: SexStep },
  DDN: { title: "passPage.linkPass.form.ddn", Controls: BirthDateStep },
  LOCALITY: { title: "passPage.linkPass.form.locality", Controls: LocalityStep },
  PICTURE: {
    title: "passPage.linkPass.form.almostDone",
    text: "passPage.linkPass.form.finalize",
    Controls: PictureStep,
  },
  RECAP: {
    title: "passPage.linkPass.form.lastCheck",
    text: "passPage.linkPass.form.isCOrrect",
    Controls: RecapStep,
  },
};
