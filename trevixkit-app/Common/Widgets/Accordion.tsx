import { type ReactNode, useEffect, useState } from "react";
import { Pressable, View } from "react-native";
import Collapsible from "react-native-collapsible";

type Drawer<Section> = (section: Section, index: number, isOpen: boolean) => ReactNode;

interface AccordionProps<Section> {
  sections: Section[];
  /** The places of those that are open; several may be. */
  activeSections: number[];
  onChange: (activeSections: number[]) => void;
  /** A press on it opens or closes the section. */
  renderHeader: Drawer<Section>;
  renderContent: Drawer<Section>;
  renderFooter?: Drawer<Section>;
  /** Milliseconds. */
  duration?: number;
  onAnimationEnd?: () => void;
}

/** Sections that fold. Unlike the library's own, it tells a screen reader which are open, and hides the others. */
export function Accordion<Section>({
  sections,
  activeSections,
  onChange,
  duration,
  onAnimationEnd,
  ...draw
}: AccordionProps<Section>) {
  // The library measures a section only when it unfolds: one that began open would have no height.
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => setDrawn(true), []);
  return sections.map((section, index) => {
    const isOpen = activeSections.includes(index);
    const toggled = isOpen ? activeSections.filter((other) => other !== index) : [...activeSections, index];
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: a section is known by its place
      <View key={index}>
        <Pressable role="button" aria-expanded={isOpen} onPress={() => onChange(toggled)}>
          {draw.renderHeader(section, index, isOpen)}
        </Pressable>
        <View aria-hidden={!isOpen}>
          <Collapsible collapsed={!(isOpen && isDrawn)} duration={duration} onAnimationEnd={onAnimationEnd}>
            {draw.renderContent(section, index, isOpen)}
          </Collapsible>
        </View>
        {draw.renderFooter?.(section, index, isOpen)}
      </View>
    );
  });
}
