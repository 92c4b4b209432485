/** Forms whose fields the platform defines: the advanced profile and the memberships. */

export type FieldType = "string" | "datetime" | "listofstring" | "int" | "image" | "boolean" | "listofobject";

/** One of the choices that a field offers. */
export interface FieldUnit {
  id: number;
  label: string;
  title?: string;
  image?: string;
}

/** The user's answer. The app keeps it inside the field's record. */
export interface FieldValues {
  /** The choice taken, -1 for none. */
  id: number;
  value?: string | (string | number)[];
  isCorrected: boolean;
}

interface Field {
  id: number;
  /** Names the answer in what is sent. */
  name: string;
  title?: string;
  isMandatory: boolean;
}

/** A question of the advanced profile. */
export interface UserMetadata extends Field {
  orderIndex: number;
  pageIndex: number;
  parentUserMetadataId?: number | null;
  /** The choice of the parent under which this question shows. */
  userMetadataUnit?: FieldUnit | null;
  userMetadataUnits: FieldUnit[];
  userMetadataType: { type: FieldType };
  userMetadataValues?: FieldValues;
}

/** A field of a membership's form. */
export interface MembershipMetadata extends Field {
  parentMembershipMetadataId?: number | null;
  /** The choice of the parent under which this field shows. */
  membershipMetadataUnit?: FieldUnit | null;
  membershipMetadataUnits: FieldUnit[];
  membershipMetadataType: { type: FieldType };
  membershipMetadataValues?: FieldValues;
}

export interface Membership {
  id: number;
  title: string;
  endDate?: string;
}

/** A membership that users can join, with its form. */
export interface MembershipDefinition {
  membership: Membership;
  pages: MembershipMetadata[][];
}

/** A membership that the user holds. The last one of a list is the current one. */
export interface MembershipConsumptionEntry {
  membershipConsumption: {
    membership: Membership;
    /** From then on it is about to expire. */
    warningDate: string;
  };
  /** The answers by field name; dates are MM/DD/YYYY. */
  json: Record<string, unknown>;
}

/** Joins or renews a membership. */
export interface MembershipConsumptionRequest {
  membershipConsumption: { membershipId: number };
  json: Record<string, unknown>;
}

/** Adds a membership card by the code printed on it, in upper case. */
export interface MembershipCodeRequest {
  membershipConsumption: { uuid: string };
}
