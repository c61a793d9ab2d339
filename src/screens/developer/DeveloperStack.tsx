import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { ButtonsScreen } from './ButtonsScreen';
import { CardsScreen } from './CardsScreen';
import { ChipsScreen } from './ChipsScreen';
import { ControlsScreen } from './ControlsScreen';
import { DatesScreen } from './DatesScreen';
import type { DeveloperRoutes } from './developerRoutes';
import { DeveloperScreen } from './DeveloperScreen';
import { FormFieldsScreen } from './forms/FormFieldsScreen';
import { FormsScreen } from './forms/FormsScreen';
import { FormWizardScreen } from './forms/FormWizardScreen';
import { RadiosScreen } from './forms/RadiosScreen';
import { IllustratedErrorScreen } from './IllustratedErrorScreen';
import { ListsScreen } from './ListsScreen';
import { MapScreen } from './MapScreen';
import { PicturesScreen } from './PicturesScreen';
import { SaveFooterScreen } from './SaveFooterScreen';
import { SheetsScreen } from './sheets/SheetsScreen';
import { SkeletonsScreen } from './SkeletonsScreen';
import { SlideShowScreen } from './SlideShowScreen';
import { StepperScreen } from './StepperScreen';
import { TextFieldsScreen } from './TextFieldsScreen';

const { Navigator, Screen } = createStackNavigator<DeveloperRoutes>();

/** A catalogue of the interface kit, for developers. */
export function DeveloperStack() {
  return (
    <Navigator initialRouteName="Developer">
      <Screen name="Developer" component={DeveloperScreen} />
      <Screen name="Buttons" component={ButtonsScreen} />
      <Screen name="TextFields" component={TextFieldsScreen} />
      <Screen name="Chips" component={ChipsScreen} />
      <Screen name="Radios" component={RadiosScreen} />
      <Screen name="IllustratedError" component={IllustratedErrorScreen} />
      <Screen name="Cards" component={CardsScreen} />
      <Screen name="Skeletons" component={SkeletonsScreen} />
      <Screen name="Sheets" component={SheetsScreen} />
      <Screen name="Dates" component={DatesScreen} />
      <Screen name="SlideShow" component={SlideShowScreen} />
      <Screen name="Pictures" component={PicturesScreen} />
      <Screen name="Stepper" component={StepperScreen} />
      <Screen name="SaveFooter" component={SaveFooterScreen} />
      <Screen name="Lists" component={ListsScreen} />
      <Screen name="Controls" component={ControlsScreen} />
      <Screen name="Forms" component={FormsScreen} />
      <Screen name="Map" component={MapScreen} />
      <Screen name="FormFields" component={FormFieldsScreen} />
      <Screen name="FormWizard" component={FormWizardScreen} />
    </Navigator>
  );
}
