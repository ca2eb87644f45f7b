import { City } from './city';

/** A city in which a hajj financing product is offered. */
export class FinancingCity extends City {}
