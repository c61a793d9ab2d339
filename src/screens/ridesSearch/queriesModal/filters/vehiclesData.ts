import type { Format } from '@/api/enumerations/objects';
import type { RidesSearchVehicle } from '@/api/enumerations/routes';
import type { SvgComponent } from '@/components/primitives/SvgIcon';
import BikeIcon from '@assets/icons/bike.svg';
import BusIcon from '@assets/icons/bus.svg';
import CarBigTrunkIcon from '@assets/icons/car-big-trunk.svg';
import CarBreakIcon from '@assets/icons/car-break.svg';
import CarSmallTrunkIcon from '@assets/icons/car-small-trunk.svg';
import TrainIcon from '@assets/icons/train.svg';
import VanIcon from '@assets/icons/van.svg';

interface VehicleData {
  icon: SvgComponent;
  /** The height of the icon, if it is lower than the others. */
  height?: number;
  /** The formats that fit into the vehicle, in the order in which the form offers them. */
  formats: readonly Format[];
}

const IN_A_CAR = ['xl', 'l', 'm', 's'] as const;
const IN_A_VAN = ['xxl', ...IN_A_CAR] as const;
const BY_HAND = ['m', 's'] as const;

/** The vehicles in the order of the form. */
export const VEHICLES_DATA = {
  carBigTrunk: { icon: CarBigTrunkIcon, formats: IN_A_CAR },
  carSmallTrunk: { icon: CarSmallTrunkIcon, height: 17, formats: IN_A_CAR },
  break: { icon: CarBreakIcon, formats: IN_A_VAN },
  utility: { icon: VanIcon, formats: IN_A_VAN },
  train: { icon: TrainIcon, formats: BY_HAND },
  bus: { icon: BusIcon, formats: BY_HAND },
  bikeScooterMotorcycle: { icon: BikeIcon, formats: BY_HAND },
} as const satisfies Record<RidesSearchVehicle, VehicleData>;
