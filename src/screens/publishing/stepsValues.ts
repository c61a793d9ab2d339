import type { Format, Weight } from '@/api/enumerations/objects';
import type { RelocationPriceFormula, RideOwnerStatus } from '@/api/enumerations/rides';
import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import type { EstimateRidePayload } from '@/api/records/newRide';
import type { RideObjectSuggestion } from '@/api/records/rideObject';
import type { DatesRange } from '@/components/calendar/datesRange';
import type { PublishRideStep } from '@/core/store/publishingSlice';
import type { PhoneFieldValue } from '@/forms/phone/phoneFieldValue';
import type { PickedImage } from '@/platform/picked-images';
import type { FormattedLocation } from '../places/formattedLocation';
import type { Kind } from './kinds';

/*
 * The values of the wizard's steps. Members are optional while a step is being filled in; its schema requires them.
 */

export interface KindStepValues {
  kind: Kind;
}

/** A new photo, or one that is on the server. */
export type RidePhotoValue = PickedImage | { id: number; uri: string };

export interface PackageStepObject {
  /** The object's id, undefined until it is on the server. */
  id?: number;
  quantity: number | null;
  title: string;
  /** Whether `dimensions` are sent or `format`. The form keeps both, in case the sender turns the switch back. */
  knowExactDimensions: boolean;
  /** Centimetres. */
  dimensions?: { length?: number | null; width?: number | null; height?: number | null };
  format?: Format | null;
  knowExactWeight: boolean;
  /** Kilograms. */
  exactWeight?: number | null;
  weight?: Weight | null;
  images?: RidePhotoValue[] | null;
  /** The suggestion that the title was chosen from, null for a typed title. */
  suggestionData?: RideObjectSuggestion | null;
}

/** Path of an object in the form. */
export type ObjectName = `objects.${number}`;

export interface PackageStepValues {
  objects: PackageStepObject[];
}

export interface RoutePlaces {
  fromGeocodedLocation?: Partial<GeocodedFeature> | null;
  fromFormattedLocation?: FormattedLocation | null;
  toGeocodedLocation?: Partial<GeocodedFeature> | null;
  toFormattedLocation?: FormattedLocation | null;
}

export interface RouteEndsValues extends RoutePlaces {
  pickupDatesRange?: DatesRange;
}

export interface FloorsAndLifts {
  /** 0 is the ground floor, 7 the seventh floor and all above it. */
  fromFloor?: number | null;
  fromHasLift?: boolean | null;
  fromNeedFurnitureLift?: boolean | null;
  toFloor?: number | null;
  toHasLift?: boolean | null;
  toNeedFurnitureLift?: boolean | null;
}

export interface PrepaidContacts {
  fromComplementaryInfos?: string | null;
  fromContactFirstName?: string;
  fromContactLastName?: string;
  fromContactEmailAddress?: string;
  fromContactPhone?: PhoneFieldValue | null;
  toComplementaryInfos?: string | null;
  toContactFirstName?: string;
  toContactLastName?: string;
  toContactEmailAddress?: string;
  toContactPhone?: PhoneFieldValue | null;
}

export interface PublishRouteStepValues extends RouteEndsValues, FloorsAndLifts, PrepaidContacts {
  ownerStatus: RideOwnerStatus;
  fromNeedHelp: boolean;
  toNeedHelp: boolean;
  fromFlexible?: boolean;
  toFlexible?: boolean;
}

export interface PublishValidationStepValues {
  /** The sender's price in cents, or an empty text while the field is empty. */
  proposal?: number | '' | null;
  /** The estimated price that `proposal` was prefilled with. */
  presetProposal?: number;
  needToTravelWithObjects: boolean;
  complementaryInfos?: string | null;
}

export interface RelocationVolumeStepValues {
  knowsVolume: boolean;
  volume?: number | null;
}

export interface RelocationRouteStepValues extends RouteEndsValues, FloorsAndLifts {}

/** The formula of a move and its price, in cents. */
export interface PriceFormula {
  formula?: RelocationPriceFormula;
  price?: number | null;
  /** The move that the price was estimated for. Missing if the price comes from a published ride. */
  move?: EstimateRidePayload;
}

export interface RelocationFormulaStepValues {
  priceFormula?: PriceFormula | null;
}

export interface RelocationValidationStepValues {
  images?: RidePhotoValue[] | null;
  hasHeavyObjects: boolean;
  complementaryInfos?: string | null;
}

/** The steps of objects or a vehicle. */
export interface ObjectsStepsValues {
  [PublishRideStep.Kind]: KindStepValues;
  [PublishRideStep.Package]: PackageStepValues;
  [PublishRideStep.Route]: PublishRouteStepValues;
  [PublishRideStep.Validation]: PublishValidationStepValues;
}

export interface MoveStepsValues {
  [PublishRideStep.Kind]: KindStepValues;
  [PublishRideStep.RelocationVolume]: RelocationVolumeStepValues;
  /** The objects of the move, only if the sender does not know its volume. */
  [PublishRideStep.Package]?: PackageStepValues;
  [PublishRideStep.RelocationRoute]: RelocationRouteStepValues;
  [PublishRideStep.RelocationFormula]: RelocationFormulaStepValues;
  [PublishRideStep.RelocationValidation]: RelocationValidationStepValues;
}

export type RideStepsValues = Partial<ObjectsStepsValues & MoveStepsValues>;
