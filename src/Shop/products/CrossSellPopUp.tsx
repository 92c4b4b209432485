/*
 * Draws the offer of one extra item as a card with two buttons: one adds it, the other goes on
 * without it. It keeps no state: the texts, the item and the busy flag come in as props, and each
 * press goes back out through a callback. The price arrives as finished text, and the inner card
 * only changes its decimal sign.
 */
import { Picture } from "device/picture";
import type { MenuItem } from "platform-client";
import { StyleSheet, Text, View } from "react-native";
import { AppStyleManager } from "../../Common/AppStyleManager";
import { BarredTitle } from "../../Common/Components/BarredTitle";
import { DimmedCard } from "../../Common/Components/DimmedCard";
import { TextButton } from "../../Common/Components/TextButton";
import { plainText, titleText } from "../../Common/parkText";
import { offerPrice } from "../prices";

interface CrossSellPopUpProps {
  title?: string;
  description?: string;
  crossSellItem: MenuItem;
  /**
   * Makes the adding button busy. The other button and the closing of the card do not depend on
   * it.
   */
  isAdding: boolean;
  onAddBasket: () => void;
  /**
   * Kept apart from onClose, so that a parent may treat a refusal and a mere closing differently;
   * ProductsView does the same for both.
   */
  onContinueWithout: () => void;
  onClose: () => void;
}

/** Offers one more item after an addition. */
export function CrossSellPopUp(props: CrossSellPopUpProps) {
  const { title, description, crossSellItem: item } = props;
  return (
    <DimmedCard name={title} onClose={props.onClose} style={styles.popUp}>
      <BarredTitle>{title}</BarredTitle>
      {description ? <Text style={plainText(13, { textAlign: "center" })}>{description}</Text> : null}
      <CrossSellCard
        image={item.picture?.image}
        title={item.title}
        desc={item.subTitle}
        price={offerPrice(item)}
      />
      <TextButton text="crosssell.addbasket" isBusy={props.isAdding} onPress={props.onAddBasket} />
      <TextButton text="crosssell.continue" isOutlined onPress={props.onContinueWithout} />
    </DimmedCard>
  );
}

interface CrossSellCardProps {
  image?: string;
  title: string;
  desc?: string;
  /**
   * Expected with a decimal point, as offerPrice writes it: a price of 7.5 comes in as "€7.50" and
   * is shown as "€7,50".
   */
  price: string;
}

/**
 * Given a string, replace changes the first point only. That is enough, because toFixed puts no
 * separators between thousands.
 */
function CrossSellCard({ image, title, desc, price }: CrossSellCardProps) {
  return (
    <View style={styles.card}>
      <Picture source={image} style={styles.picture} />
      <View style={styles.row}>
        <View style={styles.titles}>
          <Text style={titleText(16)}>{title}</Text>
          {desc ? <Text style={plainText(12)}>{desc}</Text> : null}
        </View>
        <Text style={plainText(17, { color: AppStyleManager.current.PRIMARY_COLOR, fontWeight: "700" })}>
          {price.replace(".", ",")}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  popUp: { gap: 12 },
  card: {
    minHeight: 208,
    borderRadius: 20,
    backgroundColor: "white",
    boxShadow: "0 2px 8px rgba(0, 0, 0, 0.14)",
  },
  picture: { height: 146, borderRadius: 20 },
  row: {
    flexGrow: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 14,
  },
  titles: { flex: 1 },
});
