import { type ComponentType, type Context, useContext } from "react";

/**
 * Makes a wrapper that hands the members of a context to a component as properties. `merge` decides which
 * wins when the component's owner gives a property of the same name.
 */
export function withContext<Members extends object>(
  context: Context<Members>,
  merge: (members: Members, own: object) => object,
) {
  return <Props extends object>(Content: ComponentType<Props>) =>
    function WithContext(own: Omit<Props, keyof Members> & Partial<Members>) {
      return <Content {...(merge(useContext(context), own) as Props)} />;
    };
}
