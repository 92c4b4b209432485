import type { MenuTypeEnum } from "platform-client";
import { createContext, type ReactNode, useMemo, useState } from "react";
import { withContext } from "../../Common/Contexts/withContext";

/** The item, coupon or reward being put together. Groups and items of the menu may be hidden inside it. */
export interface MasterEntity {
  id: string;
  type: MenuTypeEnum;
}

export interface MasterEntityMembers {
  masterEntity: MasterEntity;
  setMasterEntity: (entity: MasterEntity) => void;
}

/** No entity of a menu has this type, so nothing is hidden. */
const NONE: MasterEntity = { id: "", type: 0 as MenuTypeEnum };

export const MasterEntityContext = createContext<MasterEntityMembers>({
  masterEntity: NONE,
  setMasterEntity: () => {},
});

export function MasterEntityProvider({ children }: { children?: ReactNode }) {
  const [masterEntity, setMasterEntity] = useState(NONE);
  const members = useMemo(() => ({ masterEntity, setMasterEntity }), [masterEntity]);
  return <MasterEntityContext value={members}>{children}</MasterEntityContext>;
}

export const withMasterEntity = withContext(MasterEntityContext, (members, own) => ({ ...own, ...members }));
