import { plasticCards } from "../../data/park/memberCards";
import { shopMenu } from "../../data/shopMenu";
import { indexed, type Product } from "../platform/menuCatalogue";
import { type Ticket, ticketsOf } from "../platform/orderingTickets";
import type { Account, Texts } from "../world";
import type { Person } from "./parkState";

/** A ticket or pass in a member's wallet. */
export interface Pass {
  id: string;
  name: Texts | string;
  barcode: string;
  /** "APP" in it tells a pass sold in the app, which still wants its holder's name and photo. */
  code: string;
  endDate: string;
  /** Whether it lets one person in all year; tickets and parking cards don't. */
  isMembership: boolean;
  /** Absent when it is the member's own. */
  holder?: Person;
}

const { entries } = indexed(shopMenu);
export function productOf(id: string): Product {
  const entry = entries.get(id);
  if (entry?.kind !== "product") throw new Error(`The shop has no product ${id}`);
  return entry;
}

/** The gates file a pass under its French description, whatever the member speaks; everything else under its title. */
const frenchOf = ({ description }: Product) => description?.["fr-BE"] ?? "";
const isYearly = (product: Product) => frenchOf(product).includes("365");
const nameOf = (product: Product) => (isYearly(product) ? frenchOf(product) : product.title);
const isMembership = (product: Product) => isYearly(product) && !/parking/i.test(frenchOf(product));

/** A phone remembers for ever which passes it linked, so their ids may not come back after a restart. */
const thisRun = Date.now().toString(36);

const aYearAfter = (day: Date) => {
  const end = new Date(day);
  end.setFullYear(end.getFullYear() + 1);
  return end.toISOString().slice(0, 10);
};

function fromTicket({ id, product, bought, visitDate }: Ticket): Pass {
  const barcode = `67040${String(id).padStart(11, "0")}`;
  return {
    id: `${thisRun}-${id}`,
    name: nameOf(product),
    barcode,
    code: `APP-${barcode}`,
    endDate: `${isYearly(product) ? aYearAfter(bought) : visitDate}T00:00:00`,
    isMembership: isMembership(product),
  };
}

function fromCard(code: string): Pass[] {
  const card = plasticCards.find((one) => one.code === code);
  if (!card?.product) return [];
  const name = nameOf(productOf(card.product));
  return [{ id: code, name, barcode: code, code, endDate: card.endDate, isMembership: true }];
}

/** The member's own come first: the app takes the first membership for the member's card. */
export function passesOf(account: Account): Pass[] {
  const { cards, earlierTickets, holders } = account.park;
  const passes = [
    ...cards.flatMap(fromCard),
    ...[...earlierTickets, ...ticketsOf(account)].map(fromTicket),
  ].map((pass) => ({ ...pass, holder: holders.get(pass.id) }));
  return [...passes.filter(({ holder }) => !holder), ...passes.filter(({ holder }) => holder)];
}
