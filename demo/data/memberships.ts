import { texts } from "./texts";

const blank = {
  title: null,
  isMandatory: false,
  parentMembershipMetadataId: null,
  membershipMetadataUnit: null,
  membershipMetadataUnits: [],
};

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
