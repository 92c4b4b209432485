import { BasketStatus, OrderTypes } from "../../platform-client/enums";

/** A line as the app sends it, with one product for each choice. */
const line = (posId: string, quantity: number, choices: Record<string, string> = {}) => ({
  posId,
  quantity,
  productLink: Object.entries(choices).map(([choice, product]) => ({
    posId: choice,
    quantity: 1,
    productLink: [{ posId: product, quantity: 1 }],
  })),
});

/** What the first demo member ate on earlier visits, the last one first. */
export const pastOrders = [
  {
    daysAgo: 12,
    storeId: 4,
    orderType: OrderTypes.TAKEAWAY,
    lines: [
      line("savanna-burger-menu", 2, { "menu-side": "fries", "menu-drink": "lemonade" }),
      line("waffle", 1, { topping: "whipped-cream" }),
    ],
  },
  {
    daysAgo: 47,
    storeId: 2,
    orderType: OrderTypes.ONSITE,
    lines: [
      line("pizza-margherita", 1, { "pizza-extras": "mushrooms" }),
      line("pizza-forest", 1),
      line("abbey-beer", 2),
    ],
  },
  {
    daysAgo: 130,
    storeId: 3,
    orderType: OrderTypes.ONSITE,
    lines: [
      line("explorer-box", 2, {
        "explorer-main": "nuggets",
        "menu-drink": "water",
        "menu-dessert": "chocolate-cake",
      }),
      line("coffee", 2),
    ],
  },
];

/** A member who has not checked in yet: for one order that is paid, and an earlier one to be paid at the counter. */
export const waitingOrders = {
  email: "hungry@wildmere.example",
  orders: [
    {
      minutesAgo: 5,
      status: BasketStatus.PAID,
      storeId: 4,
      orderType: OrderTypes.TAKEAWAY,
      lines: [line("pizza-forest", 1), line("lemonade", 2)],
    },
    {
      minutesAgo: 20,
      status: BasketStatus.TOPAY,
      storeId: 9,
      orderType: OrderTypes.ONSITE,
      lines: [line("waffle", 2, { topping: "whipped-cream" })],
    },
  ],
} as const;
