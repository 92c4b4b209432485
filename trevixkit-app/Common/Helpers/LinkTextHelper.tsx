import type { ReactElement } from "react";
import { type StyleProp, Text, type TextStyle } from "react-native";
import { LinkTextView } from "../Widgets/LinkTextView";

/** The links of a sentence that holds their labels between braces, with the braces. */
export const bracedLinks = (text: string): string[] => text.match(/\{[^}]+\}/g) ?? [];

export class LinkTextHelper {
  /**
   * Puts links into a sentence. Each token of the text gives way to its label, which can be pressed; the
   * link of a token that the text lacks stands at the end.
   */
  static transform(
    text: string,
    tokens: string[],
    labels: string[],
    onPress: (token: string) => void,
    linkStyle?: StyleProp<TextStyle>,
    textStyle?: StyleProp<TextStyle>,
  ): ReactElement {
    if (tokens.length !== labels.length) throw new Error("need to have the same length");
    const links = new Map(tokens.map((token, index) => [token, labels[index]]));
    // The pieces between the tokens have the even places.
    const pieces = tokens.length ? text.split(new RegExp(`(${tokens.map(literally).join("|")})`)) : [text];
    for (const token of links.keys()) if (!text.includes(token)) pieces.push(token, "");
    // One text with parts in it: the sentence breaks between words, not between pieces.
    return (
      <Text selectable allowFontScaling={false} style={textStyle}>
        {pieces.map((piece, place) => {
          const isLink = place % 2 === 1;
          return (
            <LinkTextView
              // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
              key={place}
              text={isLink ? links.get(piece) : piece}
              underline={isLink}
              style={isLink ? linkStyle : textStyle}
              onPress={isLink ? () => onPress(piece) : undefined}
            />
          );
        })}
      </Text>
    );
  }
}

const literally = (token: string) => token.replace(/[.*+?^${}()|[\]\\]/g, "\\$&");
