import { Pipe, PipeTransform } from '@angular/core';

/** A time of the services as iOS reads it, with slashes. */
@Pipe({ name: 'iosDate' })
export class IosDatePipe implements PipeTransform {
  transform(date?: string | null): string {
    return date?.replaceAll('-', '/') ?? '';
  }
}
