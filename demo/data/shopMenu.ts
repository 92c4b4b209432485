import type { Catalogue } from "../server/platform/menuCatalogue";
import { texts } from "./texts";

// The app recognises its tickets and passes by words in their titles: "entrée", "dagticket" and "day" are visits
// of one day, "parking 1" is a parking ticket, "membre" and "membership" are passes. A pass is filed under its
// French description, which the wallet shows as its name in every language: "365" there marks a year, "enfant" a
// child's pass, and the numbers in parentheses the ages of its holder.
export const shopMenu: Catalogue = {
  id: "ticket-shop",
  unitsPerEuro: 1,
  sections: [
    {
      id: "tickets",
      title: texts("Billets", "Tickets", "Tickets"),
      picture: "ticket",
      sections: [
        {
          id: "day-tickets",
          title: texts("Entrées d’un jour", "Dagtickets", "Day tickets"),
          description: texts(
            "Une journée parmi plus de 7\u00a0000 animaux, spectacles compris.",
            "Een dag tussen meer dan 7.000 dieren, shows inbegrepen.",
            "A day among more than 7,000 animals, shows included.",
          ),
          picture: "giraffe",
          products: [
            {
              id: "day-adult",
              title: texts(
                "Entrée adulte (12 ans et plus)",
                "Dagticket volwassene (12 jaar en ouder)",
                "Adult day ticket (12 years and over)",
              ),
              description: texts(
                "Donne accès à tout le parc le jour de votre choix.",
                "Geeft toegang tot het hele park op de dag van uw keuze.",
                "Opens the whole park on the day of your choice.",
              ),
              price: 39,
              picture: "elephant",
              crossSells: ["by-car"],
            },
            {
              id: "day-child",
              title: texts(
                "Entrée enfant (3 à 11 ans)",
                "Dagticket kind (3 tot 11 jaar)",
                "Child day ticket (3 to 11 years)",
              ),
              description: texts(
                "Les enfants visitent le parc accompagnés d’un adulte.",
                "Kinderen bezoeken het park samen met een volwassene.",
                "Children visit the park together with an adult.",
              ),
              price: 33,
              picture: "penguin",
              crossSells: ["by-car"],
            },
            {
              id: "day-senior",
              title: texts(
                "Entrée senior (60 ans et plus)",
                "Dagticket senior (60 jaar en ouder)",
                "Senior day ticket (60 years and over)",
              ),
              description: texts(
                "Sur présentation de la carte d’identité à l’entrée.",
                "Op vertoon van de identiteitskaart aan de ingang.",
                "Please show your identity card at the entrance.",
              ),
              price: 36,
              picture: "tortoise",
              crossSells: ["by-car"],
            },
            {
              id: "day-reduced-mobility",
              title: texts(
                "Entrée personne à mobilité réduite",
                "Dagticket persoon met beperkte mobiliteit",
                "Day ticket for visitors with reduced mobility",
              ),
              description: texts(
                "Un accompagnateur entre au même tarif. Des fauteuils roulants se réservent à l’accueil.",
                "Eén begeleider komt binnen aan hetzelfde tarief. Rolstoelen reserveert u aan het onthaal.",
                "One companion enters at the same price. Wheelchairs can be booked at the reception.",
              ),
              price: 31,
              picture: "koala",
            },
            {
              id: "day-toddler",
              title: texts(
                "Entrée tout-petit (moins de 3 ans)",
                "Dagticket peuter (jonger dan 3 jaar)",
                "Toddler day ticket (under 3 years)",
              ),
              description: texts(
                "Gratuit, mais chaque visiteur a besoin d’un billet.",
                "Gratis, maar elke bezoeker heeft een ticket nodig.",
                "Free of charge, but every visitor needs a ticket.",
              ),
              price: 0,
              picture: "meerkat",
            },
          ],
        },
        {
          id: "family-tickets",
          title: texts("Entrées en famille", "Familietickets", "Family tickets"),
          description: texts(
            "Venez à plusieurs et payez moins.",
            "Kom met meer en betaal minder.",
            "Come together and pay less.",
          ),
          picture: "lion",
          products: [
            {
              id: "family-four",
              title: texts(
                "Entrée famille (2 adultes et 2 enfants)",
                "Dagticket gezin (2 volwassenen en 2 kinderen)",
                "Family day ticket (2 adults and 2 children)",
              ),
              description: texts(
                "Les quatre visiteurs entrent ensemble.",
                "De vier bezoekers komen samen binnen.",
                "The four visitors enter together.",
              ),
              price: 132,
              picture: "elephant",
              crossSells: ["by-car"],
            },
            {
              id: "family-five",
              title: texts(
                "Entrée famille (2 adultes et 3 enfants)",
                "Dagticket gezin (2 volwassenen en 3 kinderen)",
                "Family day ticket (2 adults and 3 children)",
              ),
              description: texts(
                "Les cinq visiteurs entrent ensemble.",
                "De vijf bezoekers komen samen binnen.",
                "The five visitors enter together.",
              ),
              price: 160,
              picture: "gorilla",
              crossSells: ["by-car"],
            },
          ],
        },
        {
          id: "evening-tickets",
          title: texts("Soirées au parc", "Avonden in het park", "Evenings in the park"),
          description: texts(
            "Le parc après le coucher du soleil.",
            "Het park na zonsondergang.",
            "The park after sunset.",
          ),
          picture: "owl",
          products: [
            {
              id: "lantern-evening",
              title: texts(
                "Entrée soirée des lanternes (le samedi)",
                "Dagticket met lantaarnavond (op zaterdag)",
                "Day ticket with lantern evening (on Saturday)",
              ),
              description: texts(
                "Restez jusqu’à 23 heures et suivez les soigneurs à la lanterne.",
                "Blijf tot 23 uur en volg de verzorgers met een lantaarn.",
                "Stay until 11 pm and follow the keepers by lantern light.",
              ),
              price: 49,
              picture: "show",
              onlyOnDay: 6,
            },
          ],
        },
      ],
    },
    {
      id: "parking",
      title: texts("Parking", "Parking", "Parking"),
      picture: "parking",
      sections: [
        {
          id: "day-parking",
          title: texts("Parking à la journée", "Dagparking", "Day parking"),
          description: texts(
            "Une place à cinq minutes à pied de l’entrée.",
            "Een plaats op vijf minuten wandelen van de ingang.",
            "A space five minutes’ walk from the entrance.",
          ),
          picture: "parking",
          products: [
            {
              id: "parking-car",
              title: texts("Parking 1 jour (voiture)", "Parking 1 dag (auto)", "Parking 1 day (car)"),
              description: texts(
                "Présentez le code à la barrière.",
                "Toon de code aan de slagboom.",
                "Show the code at the barrier.",
              ),
              price: 10,
              picture: "parking",
            },
            {
              id: "parking-motorcycle",
              title: texts("Parking 1 jour (moto)", "Parking 1 dag (motor)", "Parking 1 day (motorcycle)"),
              description: texts(
                "Des casiers pour les casques se trouvent à l’entrée.",
                "Aan de ingang vindt u kastjes voor helmen.",
                "There are lockers for helmets at the entrance.",
              ),
              price: 5,
              picture: "parking",
            },
          ],
        },
        {
          id: "camping-parking",
          title: texts("Parking camping", "Camperparking", "Motorhome parking"),
          description: texts(
            "Passez la nuit près des loups.",
            "Breng de nacht door in de buurt van de wolven.",
            "Spend the night close to the wolves.",
          ),
          picture: "camping",
          products: [
            {
              id: "parking-camping",
              title: texts(
                "Parking camping (1 nuit)",
                "Camping parking card (1 nacht)",
                "Camping parking card (1 night)",
              ),
              description: texts(
                "Électricité, eau et douches comprises.",
                "Elektriciteit, water en douches inbegrepen.",
                "Electricity, water and showers included.",
              ),
              price: 28,
              picture: "camping",
            },
          ],
        },
      ],
    },
    {
      id: "memberships",
      title: texts("Membres", "Memberships", "Memberships"),
      picture: "membership",
      sections: [
        {
          id: "membership-cards",
          title: texts("Cartes membre", "Membership cards", "Membership cards"),
          description: texts(
            "Un an d’accès illimité au parc.",
            "Een jaar onbeperkt toegang tot het park.",
            "A year of unlimited access to the park.",
          ),
          picture: "membership",
          products: [
            {
              id: "member-adult",
              title: texts(
                "Carte membre adulte (12 ans et plus)",
                "Membership volwassene (12 jaar en ouder)",
                "Adult membership (12 years and over)",
              ),
              description: texts(
                "Carte membre 365 adulte (12 ans et plus)",
                "Membership 365 volwassene",
                "Membership 365 adult",
              ),
              price: 109,
              picture: "tiger",
              crossSells: ["member-by-car"],
            },
            {
              id: "member-child",
              title: texts(
                "Carte membre enfant (3 à 11 ans)",
                "Membership kind (3 tot 11 jaar)",
                "Child membership (3 to 11 years)",
              ),
              description: texts(
                "Carte membre 365 enfant (3-11 ans)",
                "Membership 365 kind",
                "Membership 365 child",
              ),
              price: 89,
              picture: "panda",
              crossSells: ["member-by-car"],
            },
            {
              id: "member-senior",
              title: texts(
                "Carte membre senior (60 ans et plus)",
                "Membership senior (60 jaar en ouder)",
                "Senior membership (60 years and over)",
              ),
              description: texts(
                "Carte membre 365 senior (60 ans et plus)",
                "Membership 365 senior",
                "Membership 365 senior",
              ),
              price: 99,
              picture: "flamingo",
              crossSells: ["member-by-car"],
            },
          ],
        },
        {
          id: "parking-cards",
          title: texts("Cartes parking", "Parking cards", "Parking cards"),
          description: texts(
            "Le parking toute l’année, pour nos membres.",
            "Het hele jaar parkeren, voor onze leden.",
            "Parking all year round, for our members.",
          ),
          picture: "parking",
          products: [
            {
              id: "member-parking",
              title: texts(
                "Carte membre parking (1 an)",
                "Membership parking (1 jaar)",
                "Membership parking (1 year)",
              ),
              description: texts(
                "Carte membre 365 parking",
                "Membership 365 parking",
                "Membership 365 parking",
              ),
              price: 35,
              picture: "parking",
            },
          ],
        },
      ],
    },
  ],
  sideProducts: [],
  choices: [],
  upSells: [],
  crossSells: [
    {
      id: "by-car",
      title: texts("Vous venez en voiture ?", "Komt u met de auto?", "Coming by car?"),
      description: texts(
        "Achetez votre parking maintenant et passez la barrière sans attendre.",
        "Koop uw parking nu en rijd meteen door de slagboom.",
        "Buy your parking now and drive straight through the barrier.",
      ),
      products: ["parking-car"],
    },
    {
      id: "member-by-car",
      title: texts("Vous venez souvent ?", "Komt u vaak?", "Coming often?"),
      description: texts(
        "La carte parking vaut pour toute l’année.",
        "De parkeerkaart geldt het hele jaar.",
        "The parking card is valid all year.",
      ),
      products: ["member-parking"],
    },
  ],
  allergens: [],
  headings: [],
  coupons: [],
  rewards: [],
};
