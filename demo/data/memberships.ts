/*
 * Describes a programme as data: a membership and its form, held as pages that are lists of
 * questions. A question starts from a shared set of defaults and overrides what differs, with its
 * type and, where there is a fixed choice, the units to pick from. Questions refer to one another
 * by id, not by position, so the order in the list is free of the numbering: id 4 stands last. The
 * code table at the end points back to a programme by its membership id, so ABC12 leads to
 * membership 1.
 */
import { animal } from "./questions";
import { texts } from "./texts";

/**
 * Defaults for a question. Spread it first: later keys win, so isMandatory: true after it holds,
 * while before it the value would fall back to false. The spread is shallow, so questions that set
 * no units of their own share this one empty array; pushing into it through one question would
 * change the others too.
 */
const blank = {
  title: null,
  isMandatory: false,
  parentMembershipMetadataId: null,
  membershipMetadataUnit: null,
  membershipMetadataUnits: [],
};

/**
 * Used twice: question 7 offers the whole list, and question 8 names question 7 as its parent and
 * takes journeys[0] as its unit. The bus must therefore stay first; with the car in front, the
 * question about the bus stop would be tied to id 32 instead of 31.
 */
const journeys = [
  { id: 31, label: "bus", title: texts("En bus", "Met de bus", "By bus"), image: "" },
  { id: 32, label: "car", title: texts("En voiture", "Met de auto", "By car"), image: "" },
];

/** The programmes a member can join, each with the form to fill in. */
export const memberships = [
  {
    membership: {
      id: 1,
      title: texts("Club des jeunes explorateurs", "Club van jonge ontdekkers", "Young explorers’ club"),
    },
    pages: [
      [
        {
          ...blank,
          id: 1,
          name: "School",
          title: texts("Quelle est votre école ?", "Wat is uw school?", "Which school do you go to?"),
          isMandatory: true,
          membershipMetadataType: { type: "string" },
        },
        {
          ...blank,
          id: 2,
          name: "CardUntil",
          title: texts(
            "Jusqu’à quand vaut votre carte d’élève ?",
            "Tot wanneer is uw leerlingenkaart geldig?",
            "How long is your pupil’s card valid?",
          ),
          isMandatory: true,
          membershipMetadataType: { type: "datetime" },
        },
        {
          ...blank,
          id: 3,
          name: "Picture",
          title: texts("Votre carte d’élève", "Uw leerlingenkaart", "Your pupil’s card"),
          membershipMetadataType: { type: "image" },
        },
        {
          ...blank,
          id: 5,
          name: "Age",
          title: texts("Quel âge avez-vous ?", "Hoe oud bent u?", "How old are you?"),
          membershipMetadataType: { type: "int" },
        },
        {
          ...blank,
          id: 6,
          name: "Workshops",
          title: texts(
            "Qui voulez-vous soigner ?",
            "Wie wilt u verzorgen?",
            "Whom would you like to look after?",
          ),
          membershipMetadataUnits: [
            animal(41, "otter", "Loutres", "Otters", "Otters"),
            animal(42, "lemur", "Lémuriens", "Maki’s", "Lemurs"),
          ],
          membershipMetadataType: { type: "listofstring" },
        },
        {
          ...blank,
          id: 7,
          name: "Journey",
          title: texts("Comment venez-vous ?", "Hoe komt u?", "How do you get here?"),
          membershipMetadataUnits: journeys,
          membershipMetadataType: { type: "string" },
        },
        {
          ...blank,
          id: 8,
          name: "BusStop",
          title: texts("Où montez-vous ?", "Waar stapt u op?", "Where do you get on?"),
          isMandatory: true,
          parentMembershipMetadataId: 7,
          membershipMetadataUnit: journeys[0],
          membershipMetadataType: { type: "string" },
        },
        {
          ...blank,
          id: 4,
          name: "optin",
          title: texts(
            "J’accepte la {politique de vie privée}",
            "Ik aanvaard het {privacybeleid}",
            "I accept the {privacy policy}",
          ),
          isMandatory: true,
          membershipMetadataType: { type: "boolean" },
        },
      ],
    ],
  },
];

/** Codes on cards sold at the entrance, by the programme they belong to. Each serves one member. */
export const membershipCodes: Record<string, number> = { ABC12: 1, LYNX7: 1, PANDA3: 1 };
