import type { Format, Weight } from '@/api/enumerations/objects';
import type { RelocationPriceFormula, RideOwnerStatus } from '@/api/enumerations/rides';
import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import type { EstimateRidePayload } from '@/api/records/newRide';
import type { RideObjectSuggestion } from '@/api/records/rideObject';
import type { DatesRange } from '@/components/calendar/datesRange';
import type { PublishRideStep } from '@/core/store/publishingSlice';
import type { PhoneFieldValue } from '@/forms/phone/phoneFieldValue';
import type { PickedImage } from '@/platform/picked-images';
import type { FormattedLocation } from '../addresses/formattedLocation';
import type { Kind } from './kinds';

/* What the steps of the wizard hold. Their schemas make sure that what a ride needs is there. */

export interface KindStepValues {
  kind: Kind;
}

/** A new photo, or one that the server has. */
export type RidePhotoValue = PickedImage | { id: number; uri: string };

export interface PackageStepObject {
  /** Of an object that the server knows. */
  id?: number;
  quantity: number | null;
  title: string;
  /** Whether the sizes count, or the class. What is given for the other stays for those who change their mind. */
  knowExactDimensions: boolean;
  /** Centimetres. */
  dimensions?: { length?: number | null; width?: number | null; height?: number | null };
  format?: Format | null;
  knowExactWeight: boolean;
  /** Kilograms. */
  exactWeight?: number | null;
  weight?: Weight | null;
  images?: RidePhotoValue[] | null;
  /** Where the title comes from, if it was not typed. */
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
  /** 0 is the ground floor, 7 the seventh and all above. */
  fromFloor?: number | null;
  fromHasLift?: boolean | null;
  fromNeedFurnitureLift?: boolean | null;
  toFloor?: number | null;
  toHasLift?: boolean | null;
  toNeedFurnitureLift?: boolean | null;
}

export interface PrePaidContacts {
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

export interface PublishRouteStepValues extends RouteEndsValues, FloorsAndLifts, PrePaidContacts {
  ownerStatus: RideOwnerStatus;
  fromNeedHelp: boolean;
  toNeedHelp: boolean;
  fromFlexible?: boolean;
  toFlexible?: boolean;
}

export interface PublishValidationStepValues {
  /** Cents; an empty text while the field is empty. */
  proposal?: number | '' | null;
  /** What the sender was given to begin with. */
  presetProposal?: number;
  needToTravelWithObjects: boolean;
  complementaryInfos?: string | null;
}

export interface RelocationVolumeStepValues {
  knowsVolume: boolean;
  volume?: number | null;
}

export interface RelocationRouteStepValues extends RouteEndsValues, FloorsAndLifts {}

/** A service and what it costs, in cents. */
export interface PriceFormula {
  formula?: RelocationPriceFormula;
  price?: number | null;
  /** What the price was estimated for. Missing where the price comes from a published ride. */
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

/** Of objects, or a vehicle. */
export interface ObjectsStepsValues {
  [PublishRideStep.Kind]: KindStepValues;
  [PublishRideStep.Package]: PackageStepValues;
  [PublishRideStep.Route]: PublishRouteStepValues;
  [PublishRideStep.Validation]: PublishValidationStepValues;
}

export interface MoveStepsValues {
  [PublishRideStep.Kind]: KindStepValues;
  [PublishRideStep.RelocationVolume]: RelocationVolumeStepValues;
  /** Asked of those who do not know the volume. */
  [PublishRideStep.Package]?: PackageStepValues;
  [PublishRideStep.RelocationRoute]: RelocationRouteStepValues;
  [PublishRideStep.RelocationFormula]: RelocationFormulaStepValues;
  [PublishRideStep.RelocationValidation]: RelocationValidationStepValues;
}

export type RideStepsValues = Partial<ObjectsStepsValues & MoveStepsValues>;
