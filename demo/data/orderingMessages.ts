import { texts } from "./texts";

/** What a member reads when an order cannot go on. "{0}" is the list of what is missing. */
export const orderingMessages = {
  BasketUnknown: texts(
    "Nous ne trouvons pas ce panier.",
    "We vinden dit winkelmandje niet.",
    "We cannot find this shopping cart.",
  ),
  BasketEmpty: texts("Votre panier est vide.", "Uw winkelmandje is leeg.", "Your shopping cart is empty."),
  OrderClosed: texts(
    "Cette commande est déjà passée. Commencez-en une nouvelle.",
    "Deze bestelling is al geplaatst. Begin een nieuwe.",
    "This order has already been placed. Please start a new one.",
  ),
  OrderNotPaid: texts(
    "Cette commande n’est pas encore payée.",
    "Deze bestelling is nog niet betaald.",
    "This order has not been paid yet.",
  ),
  StoreUnknown: texts(
    "Nous ne connaissons pas cet établissement.",
    "We kennen deze zaak niet.",
    "We do not know this place.",
  ),
  PromoCodeUnknown: texts(
    "Ce code promo n’existe pas.",
    "Deze promocode bestaat niet.",
    "This promo code does not exist.",
  ),
  PromoCodeNotGiven: texts(
    "Saisissez d’abord le code promo de cette réduction.",
    "Geef eerst de promocode van deze korting in.",
    "Please enter the promo code of this discount first.",
  ),
  PromoCodeTwice: texts(
    "Ce code promo est déjà dans votre panier.",
    "Deze promocode zit al in uw winkelmandje.",
    "This promo code is in your shopping cart already.",
  ),
  CouponTwice: texts(
    "Ce coupon est déjà dans votre panier.",
    "Deze coupon zit al in uw winkelmandje.",
    "This coupon is in your shopping cart already.",
  ),
  ProductUnknown: texts(
    "Cet établissement ne vend pas cet article.",
    "Deze zaak verkoopt dit artikel niet.",
    "This place does not sell this item.",
  ),
  ChoiceMissing: texts(
    "Il manque un choix obligatoire dans votre commande.",
    "Er ontbreekt een verplichte keuze in uw bestelling.",
    "A required choice is missing from your order.",
  ),
  StoreTakesNoOrders: texts(
    "Ce restaurant ne prend pas de commandes pour le moment.",
    "Dit restaurant neemt momenteel geen bestellingen aan.",
    "This restaurant is not taking orders at the moment.",
  ),
  VisitDayMissing: texts(
    "Choisissez le jour de votre visite.",
    "Kies de dag van uw bezoek.",
    "Please choose the day of your visit.",
  ),
  AddressUnknown: texts(
    "Nous ne trouvons pas cette adresse.",
    "We vinden dit adres niet.",
    "We cannot find this address.",
  ),
  PaymentUnknown: texts(
    "Nous ne connaissons pas ce paiement.",
    "We kennen deze betaling niet.",
    "We do not know this payment.",
  ),
  OutOfStockWithProducts: texts(
    "Il n’en reste plus assez : {0}.",
    "Er is niet genoeg meer van: {0}.",
    "There is not enough left of: {0}.",
  ),
  OutOfStockWithProductsOnCheckin: texts(
    "Entre-temps, il n’en reste plus assez : {0}.",
    "Intussen is er niet genoeg meer van: {0}.",
    "In the meantime there is not enough left of: {0}.",
  ),
};
