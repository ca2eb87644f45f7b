import { ChangeDetectionStrategy, Component } from '@angular/core';

@Component({ selector: 'app-root', changeDetection: ChangeDetectionStrategy.OnPush, template: '' })
export class MyApp {}
