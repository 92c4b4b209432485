import type { VeiledView } from "../../server/pictures/backdrop";
import { texts } from "../texts";
import { visitPages } from "./visitPages";
import type { WebPage } from "./webPage";

/** Pages that the app draws itself, by the name it knows them under. */
export const infoPages: Record<string, { picture: VeiledView; text: WebPage["text"] }> = {
  INFOS: {
    picture: "towers",
    text: texts(
      `Le parc est ouvert tous les jours de 10 h à 18 h. Dernière entrée à 16 h 30.

      ## Entrée
      {tickets}

      ## Parking
      {parking}

      ## Sur place
      Poussettes, fauteuils roulants et casiers se trouvent à l’accueil, à droite de la grille. Les pique-niques sont les bienvenus près de la plaine de jeux et du lac.

      Les chiens restent à la maison, sauf les chiens d’assistance : leur odeur inquiète nos animaux.

      ## Premiers secours
      Le poste de secours est sur la place du village. En cas d’urgence, appelez le +32 68 55 01 00.`,
      `Het park is elke dag open van 10 tot 18 uur. Binnenkomen kan tot 16.30 uur.

      ## Toegang
      {tickets}

      ## Parking
      {parking}

      ## In het park
      Kinderwagens, rolstoelen en kastjes vindt u aan het onthaal, rechts van de poort. Picknicken mag bij de speeltuin en aan het meer.

      Honden blijven thuis, behalve assistentiehonden, want hun geur maakt onze dieren onrustig.

      ## Eerste hulp
      De hulppost is op het dorpsplein. Bel bij nood naar +32 68 55 01 00.`,
      `The park is open every day from 10 a.m. to 6 p.m. Last entry is at 4.30 p.m.

      ## Admission
      {tickets}

      ## Parking
      {parking}

      ## In the park
      Pushchairs, wheelchairs and lockers are at the welcome desk, to the right of the gate. Picnics are welcome by the playground and the lake.

      Dogs stay at home, as their scent unsettles our animals. Assistance dogs are welcome.

      ## First aid
      The first-aid post is on the village square. In an emergency, call +32 68 55 01 00.`,
    ),
  },
  SCHEDULES: { picture: "acacias", text: visitPages.hours.text },
  FONDATION: {
    picture: "riverbank",
    text: texts(
      `Un zoo ne suffit pas. C’est pourquoi, depuis 2009, la Fondation Wildmere travaille là où vivent les animaux.

      ## Ici
      Nous rendons leurs méandres aux rivières, soignons les hérissons trop maigres pour l’hiver et plantons chaque année onze kilomètres de haies.

      ## Ailleurs
      Des bisons nés au parc vivent en liberté dans les Carpates. À Bornéo, nous rachetons la forêt qui relie deux réserves, parcelle par parcelle. Les orangs-outans passent déjà.

      ## Et vous
      Un euro de chaque billet va à ces projets. Vous pouvez aussi planter, compter ou parrainer.`,
      `Een dierentuin alleen is niet genoeg. Daarom werkt de Wildmere Foundation sinds 2009 op de plekken waar de dieren leven.

      ## Hier
      We geven rivieren hun bochten terug, verzorgen egels die te mager zijn voor de winter en planten elk jaar elf kilometer hagen.

      ## Elders
      Wisenten uit het park leven vrij in de Karpaten. Op Borneo kopen we, perceel na perceel, het bos terug dat twee reservaten verbindt. De orang-oetans gebruiken het al.

      ## En u
      Van elk ticket gaat één euro naar deze projecten. U kunt ook mee planten, tellen of een dier steunen.`,
      `A zoo is not enough. That is why, since 2009, the Wildmere Foundation has been working where the animals live.

      ## Here
      We give rivers their bends back, nurse hedgehogs that are too thin for the winter and plant eleven kilometres of hedges a year.

      ## Elsewhere
      Bison born in the park now roam free in the Carpathians. In Borneo we are buying back, plot by plot, the forest that links two reserves. The orangutans are already using it.

      ## And you
      One euro of every ticket goes to these projects. You can also help to plant, to count or to sponsor an animal.`,
    ),
  },
};
