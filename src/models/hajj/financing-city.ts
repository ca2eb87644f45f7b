import { City } from '../reference/city';

/** A city in which a hajj financing product is offered. */
export class FinancingCity extends City {}
