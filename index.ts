import { Application } from '@/app/Application';
import { start } from '@/app/start';
import { registerRootComponent } from 'expo';

start();
registerRootComponent(Application);
