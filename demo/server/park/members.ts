/*
 * Keeps track of who stands behind a member's passes: the member, or a relative they registered or
 * scanned in. All state lives in `account.park`, where `self` is the member, `family` the
 * relatives, `cards` the linked plastic cards and `holders` the relative on a pass, by pass id. A
 * pass without an entry in `holders` is the member's own. The calls read and change that state,
 * and a separate route serves the photos.
 */
import { randomUUID } from "node:crypto";
import { type PlasticCard, plasticCards } from "../../data/park/memberCards";
import { inDays } from "../../data/texts";
import { type Fields, memberCalls, Refusal } from "../platform/calls";
import type { Account, Routes, World } from "../world";
import type { Person } from "./parkState";
import { type Pass, passesOf, productOf } from "./passes";

export const memberRoutes: Routes = (app, world) => {
  // The demo accounts must be in the world before the routes are registered, or nobody gets these
  // tickets.
  if (world.accounts[0]) giveFirstTickets(world.accounts[0]);

  memberCalls(app, world, {
    "GET app/api/User/FindSubscriptions": ({ account }) =>
      passesOf(account)
        .filter(({ isMembership }) => isMembership)
        .map((pass) => {
          // The date of birth leaves under the name `doB`, so it is taken out before the rest of
          // the face is spread.
          const { birthDate, ...holder } = holderOf(account, pass);
          const { id, code, endDate, name } = pass;
          const isMine = !pass.holder;
          return {
            id,
            isMine,
            code,
            endDate,
            endDateTime: endDate,
            articleName: name,
            doB: birthDate,
            ...holder,
          };
        }),
    "GET app/api/User/Barcodes": ({ account }) =>
      passesOf(account).map((pass) => {
        const { id, barcode, endDate, name } = pass;
        return { id, barcode, endDate, articleName: name, ...holderOf(account, pass) };
      }),
    "GET app/api/User/GantnerProfile": ({ account }) => ({
      ...faceOf(account.park.self),
      headOfFamily: account.park.self !== undefined,
      relations: account.park.family.map((person) => ({ id: person.id, ...faceOf(person) })),
    }),
    "PUT app/api/User/ProfileFromScan": ({ account, body }) => linkCard(world, account, body),
    "POST app/api/User/RegisterGantner": ({ account, body }) => register(account, body).id,
    "PUT app/api/User/LinkSubscription": ({ account, body }) => linkPass(account, body),
    "PUT app/api/AdvancedProfile": ({ account, body }) => {
      account.park.address = body;
    },
  });

  app.get("/img/PERSON/:id", async (request, reply) => {
    const { id } = request.params as { id: string };
    // `self` is undefined until the member registers or links a card of their own, hence the `?.`
    // below. People taken from a plastic card have no photo and end in the 404; their picture
    // address points to a scene instead.
    const people = world.accounts.flatMap(({ park }) => [park.self, ...park.family]);
    const photo = people.find((person) => person?.id === id)?.photo;
    if (!photo) return reply.status(404).send();
    // The picture type is told from the first letters of the base64 text, and whatever isn't PNG
    // goes out as JPEG.
    return reply
      .type(photo.startsWith("iVBOR") ? "image/png" : "image/jpeg")
      .send(Buffer.from(photo, "base64"));
  });
};

/** The member to sign in with has a pass without a face, and a visit ahead. */
function giveFirstTickets({ park }: Account) {
  const visitDate = inDays(3).slice(0, 10);
  const bought = new Date(inDays(-25));
  // The ids follow the order of this list: 1 for the membership, 2 for the day ticket, 3 for the
  // parking.
  park.earlierTickets = ["member-adult", "day-adult", "parking-car"].map((product, index) => ({
    id: index + 1,
    product: productOf(product),
    bought,
    visitDate,
  }));
}

/** What the app may see of a person. Somebody the gates don't know yet has neither name nor face. */
const faceOf = ({ firstName = "", lastName = "", pictureUrl = "", birthDate }: Partial<Person> = {}) => ({
  firstName,
  lastName,
  pictureUrl,
  birthDate: birthDate ?? null,
});

/**
 * The relative on the pass comes first, then the registered member, then the bare names of the
 * account, which have no picture or date of birth.
 */
function holderOf({ park, user }: Account, { holder }: Pass) {
  const { firstName, lastName } = user;
  return faceOf(holder ?? park.self ?? { firstName, lastName });
}

/**
 * Base sensitivity ignores capitals and accents, so " noe" equals "Noé". An absent value becomes
 * the text "undefined" and simply doesn't match.
 */
const same = (one: unknown, other: string) =>
  String(one).trim().localeCompare(other, "fr", { sensitivity: "base" }) === 0;

/** The code may stand among other signs; the names must be the holder's, capitals and accents aside. */
function linkCard(world: World, account: Account, body: Fields) {
  // Takes the first sixteen digits in a row, so "WM:" in front does no harm. Without such a row
  // the code is undefined and no card is found.
  const code = /\d{16}/.exec(String(body.code))?.[0];
  const card = plasticCards.find((one) => one.code === code);
  if (!card || !same(body.firstName, card.firstName) || !same(body.lastName, card.lastName)) {
    throw new Refusal("CardUnknwon", "No card has this code and these names");
  }
  if (!card.product) throw new Refusal("NotMemberCard", "This card is no membership");
  // Must come before the search through all accounts, which includes this one and would report the
  // member's own card as somebody else's.
  if (account.park.cards.includes(card.code)) {
    throw new Refusal("MemberCardAlreadyLinkedToUser", "The member has this card already");
  }
  if (card.isTaken || world.accounts.some(({ park }) => park.cards.includes(card.code))) {
    throw new Refusal("LoyaltyAlreadyUsed", "Another member has this card");
  }

  // Every refusal lies above this point, so a refused scan changes nothing.
  const person = personOn(card);
  const isOwn = body.linkCardToMe === true;
  account.park.cards.push(card.code);
  if (isOwn) {
    // A member who is already known keeps their own name and face; the card is linked all the
    // same, and the answer shows the person on the card.
    account.park.self ??= person;
  } else {
    account.park.family.push(person);
    // The code serves as the key here, in the same map where `linkPass` uses pass ids.
    account.park.holders.set(card.code, person);
  }
  return { ...faceOf(person), subscriptionEndDate: card.endDate, headOfFamily: isOwn };
}

const personOn = ({ firstName, lastName, birthDate, portrait }: PlasticCard): Person => ({
  id: randomUUID(),
  firstName,
  lastName,
  birthDate,
  pictureUrl: `/img/scene/${portrait}.webp?of=PERSON`,
});

/** The member comes with the code of their loyalty card, a relative without. */
function register({ park }: Account, body: Fields): Person {
  // The empty defaults let a body without Name or Picture reach the refusal below instead of
  // failing on the destructuring.
  const { First, Last } = (body.Name ?? {}) as Fields;
  const { Base64 } = (body.Picture ?? {}) as Fields;
  if (!First || !Last || !body.BirthDate || !Base64) {
    throw new Refusal("errorCreatingPerson", "The gates need a name, a date of birth and a photo");
  }
  const id = randomUUID();
  // The id is also the end of the picture address, which is how the photo route finds this person
  // again. A prefix such as "data:image/png;base64," is cut off, because that route decodes the
  // bare base64.
  const person: Person = {
    id,
    firstName: String(First),
    lastName: String(Last),
    birthDate: String(body.BirthDate),
    pictureUrl: `/img/PERSON/${id}`,
    photo: String(Base64).replace(/^data:.*?,/, ""),
  };
  // Only the presence of an Id counts; its value isn't kept. Registering the member again replaces
  // `self` under a new id, while each relative is added to the family.
  if (body.Id) park.self = person;
  else park.family.push(person);
  return person;
}

function linkPass(account: Account, { personId, subscriptionId }: Fields) {
  const { family, holders, self } = account.park;
  // The search covers all of the member's passes, not just memberships, but never those of another
  // account.
  const pass = passesOf(account).find(({ id }) => id === subscriptionId);
  if (!pass) throw new Refusal("CouldNotFindCard", "The member has no such pass");
  const person = family.find(({ id }) => id === personId);
  // Giving a pass back to the member means removing its holder, since no holder is what marks it
  // as theirs. Storing `self` here would make `isMine` false.
  if (person) holders.set(pass.id, person);
  else if (self && self.id === personId) holders.delete(pass.id);
  else throw new Refusal("UserNotFound", "The member has registered nobody with this id");
}
