import { PRO_VEHICLES, type ProVehicle, type RidesSearchVehicle } from '@/api/enumerations/routes';
import { Box } from '@/components/primitives/Box';
import type { SvgComponent } from '@/components/primitives/SvgIcon';
import { ControlledFormat } from '@/forms/fields/ControlledFormat';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { useTranslation } from '@/i18n/useTranslation';
import type { ModeOfTransportQueries } from '@/queries/ridesSearch/criteria/modeOfTransport';
import { useCurrentUserRoles } from '@/session/userRelation';
import Truck10Icon from '@assets/icons/truck-10.svg';
import Truck12Icon from '@assets/icons/truck-12.svg';
import Truck14Icon from '@assets/icons/truck-14.svg';
import Truck20Icon from '@assets/icons/truck-20.svg';
import Truck3Icon from '@assets/icons/truck-3.svg';
import Truck30Icon from '@assets/icons/truck-30.svg';
import Truck40Icon from '@assets/icons/truck-40.svg';
import Truck5Icon from '@assets/icons/truck-5.svg';
import Truck8Icon from '@assets/icons/truck-8.svg';
import { useEffect } from 'react';
import { useFormContext, useFormState, useWatch } from 'react-hook-form';
import { VEHICLES_DATA } from './vehiclesData';
import { CardsSelect } from './CardsSelect';
import { QueriesAccordion } from './QueriesAccordion';

const PRO_VEHICLE_ICONS: Record<ProVehicle, SvgComponent> = {
  truck_3: Truck3Icon,
  truck_5: Truck5Icon,
  truck_8: Truck8Icon,
  truck_10: Truck10Icon,
  truck_12: Truck12Icon,
  truck_14: Truck14Icon,
  truck_20: Truck20Icon,
  truck_30: Truck30Icon,
  truck_40: Truck40Icon,
};

const SEARCH_VEHICLES = Object.keys(VEHICLES_DATA) as RidesSearchVehicle[];

/** The carrier's vehicle and its capacity. Other roles than customers and company owners have none. */
export function ModeOfTransportFields() {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesModal.form.fields.modeOfTransport' });
  const { role } = useCurrentUserRoles();
  const { errors } = useFormState<ModeOfTransportQueries>();
  if (role !== 'customer' && role !== 'company_owner') return null;

  const hasError = (['vehicleType', 'format', 'vehicleVolume', 'vehicleAvailableVolume'] as const).some(
    (name) => name in errors,
  );
  return (
    <QueriesAccordion title={t('title')} hasError={hasError}>
      {role === 'customer' ? <VehicleFields /> : <ProVehicleFields />}
    </QueriesAccordion>
  );
}

function VehicleFields() {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesModal.form.fields.modeOfTransport' });
  const { setValue } = useFormContext<ModeOfTransportQueries>();
  const [vehicleType, format] = useWatch<ModeOfTransportQueries, ['vehicleType', 'format']>({
    name: ['vehicleType', 'format'],
  });
  const formats = vehicleType && VEHICLES_DATA[vehicleType].formats;

  // Clear a format that the new vehicle does not offer: it would be searched without being visible.
  const isOffered = !format || !formats || formats.some((offered) => offered === format);
  useEffect(() => {
    if (!isOffered) setValue('format', undefined, { shouldValidate: true });
  }, [isOffered, setValue]);

  return (
    <>
      <CardsSelect<ModeOfTransportQueries>
        controllerName="vehicleType"
        label={t('vehicleType.label')}
        items={SEARCH_VEHICLES.map((key) => {
          const { icon, height }: { icon: SvgComponent; height?: number } = VEHICLES_DATA[key];
          return { key, label: t(`vehicleType.items.${key}`), icon, iconHeight: height };
        })}
      />
      {formats && (
        <ControlledFormat<ModeOfTransportQueries>
          controllerName="format"
          label={t('format.label')}
          displayedFormats={formats}
          marginTop="m"
        />
      )}
    </>
  );
}

function ProVehicleFields() {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesModal.form.fields.modeOfTransport' });
  return (
    <Box gap="m">
      <CardsSelect<ModeOfTransportQueries>
        controllerName="vehicleVolume"
        label={t('proVehicle.label')}
        items={PRO_VEHICLES.map((key) => ({
          key,
          label: t(`proVehicle.items.${key}`),
          icon: PRO_VEHICLE_ICONS[key],
        }))}
      />
      <ControlledTextField<ModeOfTransportQueries>
        isNumber
        controllerName="vehicleAvailableVolume"
        label={t('vehicleAvailableVolume.label')}
      />
    </Box>
  );
}
