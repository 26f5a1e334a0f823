import { places } from '@/shell/kit/views/places';
import { sweep } from './sweep';

sweep(places.guide);
