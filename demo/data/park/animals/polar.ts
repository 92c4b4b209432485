/*
 * Supplies the animals of the cold regions in the same shape as any other Animal list, so that a
 * consumer can treat the entries alike whatever their group. Mammals, birds and one invertebrate
 * stand side by side, and kind is what tells them apart, not their position. Wording goes through
 * texts in the order French, Dutch, English; measurements go through the amounts helpers with the
 * lower bound first. All of this happens while the module loads, so an exception in a helper would
 * stop the import itself, not just spoil one entry.
 */
import { texts } from "../../texts";
import { cm, kg, m, years } from "../amounts";
import type { Animal } from "./animal";

/**
 * The code "fish-food" is shared by the penguin, the seal, the eagle and the crab, and the crab
 * narrows it with its own eats text, "Mussels". Removing that text would leave just the broad code
 * to describe its meals. The seal, the eagle and the crab have no height, so an absent value means
 * not given, never zero. A range keeps one unit even past a round figure: the eagle's length is
 * cm(70, 102), not 1.02 of anything. Proper names may be spelt differently in each language, as
 * with Nanouk, Nanoek and Nanuk, so a search for one spelling misses the other two. Visiting hours
 * such as the penguins' 2 p.m. walk are prose, written in each language's own style.
 */
export const polar: Animal[] = [
  {
    name: texts("Ours polaire", "IJsbeer", "Polar bear"),
    picture: "polar-bear",
    kind: "mammal",
    diet: "meat",
    facts: { weight: kg(150, 700), life: years(25, 30), length: m(1.8, 3), height: m(1, 1.6) },
    about: texts(
      "Sous ses poils transparents, sa peau est noire. Il sent un phoque à plus d’un kilomètre et peut nager des jours entiers, mais il lui faut de la glace pour chasser, et elle fond plus tôt chaque année. En été, Nanouk reçoit ses poissons pris dans un bloc de glace de cent kilos.",
      "Onder zijn doorzichtige haren is zijn huid zwart. Hij ruikt een zeehond van meer dan een kilometer ver en kan dagen zwemmen, maar om te jagen heeft hij ijs nodig, en dat smelt elk jaar vroeger. In de zomer krijgt Nanoek zijn vis in een ijsblok van honderd kilo.",
      "Under his see-through hairs his skin is black. He can smell a seal from over a kilometre away and swim for days, but to hunt he needs ice, and each year it melts a little sooner. In summer Nanuk gets his fish frozen into a hundred-kilo block.",
    ),
  },
  {
    name: texts("Manchot papou", "Ezelspinguïn", "Gentoo penguin"),
    picture: "penguin",
    kind: "bird",
    diet: "fish-food",
    facts: { weight: kg(4.5, 8.5), life: years(15, 20), length: cm(75, 90), height: cm(70, 80) },
    about: texts(
      "Sur terre, il trottine ; sous l’eau, c’est le plus rapide de tous les manchots, à 36 km/h. Pour séduire, il offre un caillou, et le plus beau fait l’objet de vols répétés entre voisins. À 14 h, la colonie sort se promener : les manchots ont la priorité.",
      "Op het land waggelt hij, onder water is hij de snelste van alle pinguïns: 36 km per uur. Wie verliefd is, schenkt een steentje, en de mooiste steentjes worden bij de buren gestolen. Om 14 uur gaat de kolonie wandelen. De pinguïns hebben dan voorrang.",
      "On land he waddles. Under water he is the fastest of all penguins, at 36 km/h. To court a partner he offers a pebble, and the finest pebbles are stolen from the neighbours. At 2 p.m. the colony goes for a walk, and penguins have right of way.",
    ),
  },
  {
    name: texts("Phoque veau-marin", "Gewone zeehond", "Harbour seal"),
    picture: "seal",
    kind: "mammal",
    diet: "fish-food",
    facts: { weight: kg(60, 150), life: years(25, 35), length: m(1.2, 1.9) },
    about: texts(
      "Les yeux bandés, il suivrait encore un poisson : ses moustaches lisent le sillage qu’il a laissé. Un petit sait nager quelques heures après sa naissance. Vous en croisez un sur une plage de la mer du Nord ? Gardez trente mètres de distance, il se repose.",
      "Zelfs geblinddoekt kan hij een vis volgen: zijn snorharen lezen het spoor in het water. Een jong zwemt al enkele uren na de geboorte. Ziet u er een op het strand van de Noordzee? Blijf dertig meter uit de buurt, hij rust gewoon uit.",
      "Blindfolded, he could still follow a fish, because his whiskers read the trail it leaves in the water. A pup swims within hours of being born. Should you meet one on a North Sea beach, stay thirty metres away. It is only resting.",
    ),
  },
  {
    name: texts("Élan", "Eland", "Moose"),
    picture: "moose",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(240, 600), life: years(15, 20), length: m(2.4, 3.1), height: m(1.6, 2.1) },
    about: texts(
      "Le plus grand des cerfs plonge la tête entière sous l’eau pour brouter le fond des lacs, les narines fermées. Ses bois, qui peuvent peser vingt kilos, tombent chaque hiver et repoussent en cinq mois. Sur le sol, ses longues jambes passent sans effort au-dessus de la neige et des clôtures.",
      "De grootste van alle herten steekt zijn hele kop onder water om de bodem van meren af te grazen, met de neusgaten dicht. Zijn gewei weegt tot twintig kilo, valt elke winter af en groeit in vijf maanden weer aan. Met die lange poten stapt hij gewoon over een afsluiting heen.",
      "The largest of all deer dips his whole head under to graze the bottom of a lake, nostrils shut. His antlers can weigh twenty kilos, yet they fall off every winter and grow back in five months. On those long legs he simply steps over deep snow, and over fences.",
    ),
  },
  {
    name: texts("Loup gris", "Wolf", "Grey wolf"),
    picture: "wolf",
    kind: "mammal",
    diet: "meat",
    facts: { weight: kg(25, 50), life: years(12, 16), length: m(1, 1.5), height: cm(66, 85) },
    about: texts(
      "La meute est une famille : les parents, les petits de l’année et ceux de l’an dernier, qui jouent les baby-sitters. Après un siècle d’absence, le loup a retrouvé la Belgique en 2018. Le nôtre hurle volontiers vers 17 h, quand les visiteurs s’en vont.",
      "Een roedel is een gezin: de ouders, de welpen van dit jaar en die van vorig jaar, die babysitten. Na een eeuw afwezigheid kwam de wolf in 2018 terug naar België. De onze huilen graag rond 17 uur, wanneer de bezoekers naar huis gaan.",
      "A pack is a family: the parents, this year’s cubs, and last year’s, who do the babysitting. After a century away, wolves came back to Belgium in 2018. Ours like to howl around 5 p.m., when the visitors are heading home.",
    ),
  },
  {
    name: texts("Pygargue à tête blanche", "Amerikaanse zeearend", "Bald eagle"),
    picture: "eagle",
    kind: "bird",
    diet: "fish-food",
    facts: { weight: kg(3, 6.3), life: years(20, 30), length: cm(70, 102) },
    about: texts(
      "Sa tête ne blanchit qu’à cinq ans ; avant cela, on le prend souvent pour un autre. Un couple agrandit le même nid chaque printemps, jusqu’à dépasser la tonne. Son cri est si peu impressionnant qu’au cinéma, on le remplace par celui d’une buse.",
      "Pas na vijf jaar wordt zijn kop wit, en tot dan houdt men hem vaak voor een andere soort. Een koppel bouwt elke lente verder aan hetzelfde nest, dat meer dan een ton kan wegen. Zijn roep klinkt zo iel dat filmmakers hem vervangen door die van een buizerd.",
      "His head does not turn white until he is five, and until then he is often taken for something else. A pair adds to the same nest every spring until it weighs over a tonne. His call is so feeble that in films they dub it with a hawk’s.",
    ),
  },
  {
    name: texts("Tourteau", "Noordzeekrab", "Edible crab"),
    picture: "crab",
    kind: "invertebrate",
    diet: "fish-food",
    eats: texts("Moules", "Mosselen", "Mussels"),
    facts: { weight: kg(1, 3), life: years(20, 30), length: cm(15, 25) },
    about: texts(
      "Sa carapace a le bord plissé d’une tarte. Comme elle ne grandit pas, le crabe doit en sortir de temps en temps, tout mou, et se cacher jusqu’à ce que la nouvelle ait durci. Il a des pinces à casser une moule : au bassin de la mer du Nord, on regarde, on ne touche pas.",
      "Zijn schild heeft een geribbelde rand, net als een taart. Omdat het niet meegroeit, kruipt de krab er af en toe uit, helemaal zacht, en verstopt hij zich tot het nieuwe hard is. Met zijn scharen kraakt hij mosselen. Bij het Noordzeebassin geldt dus: kijken, niet aankomen.",
      "His shell has the crimped edge of a pie. As it doesn’t grow, he has to climb out of it now and then, all soft, and hide until the new one has hardened. Those claws crack mussels, so at the North Sea pool it is eyes only, no fingers.",
    ),
  },
];
