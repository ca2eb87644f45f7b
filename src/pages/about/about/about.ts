import { ChangeDetectionStrategy, Component, OnDestroy, OnInit, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import arrowForward from 'icons/arrow-forward.svg';
import mailOutline from 'icons/mail-outline.svg';
import { finalize, tap } from 'rxjs';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PersonComponent } from '../../../components/qirana/person/person';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/qirana-icon/qirana-icon';
import { SectionComponent } from '../../../components/qirana/section/section';
import { SocialLinksComponent } from '../../../components/qirana/social-links/social-links';
import { DeployConfig } from '../../../environment/deploy-config';
import { settings } from '../../../environment/settings';
import type { CompanyProfile } from '../../../models/people/company-profile';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { CompanyProfileService } from '../company-profile-service';
import { type ItemGroup, groupedArray } from '../grouped-array';

/** Who runs the platform, under whose supervision, and how to reach them. */
@Component({
  selector: 'page-about',
  imports: [
    IonContent,
    PageHeaderComponent,
    PersonComponent,
    QiranaIconComponent,
    SectionComponent,
    SocialLinksComponent,
    TranslatePipe,
  ],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './about.html',
  styleUrl: './about.css',
})
export default class AboutPage implements OnInit, OnDestroy {
  private readonly companyProfileService = inject(CompanyProfileService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);
  private readonly subscriber = inject(SubscriberProvider);

  protected readonly settings = settings;
  protected readonly version = DeployConfig.appVersion;
  protected readonly now = new Date();
  protected readonly companyProfilesLoading = signal(false);
  protected readonly companyProfiles = signal<ItemGroup<CompanyProfile>[]>([]);

  constructor() {
    addIcons({ arrowForward, mailOutline });
  }

  ngOnInit(): void {
    this.companyProfilesLoading.set(true);
    const profiles = this.companyProfileService.getCompanyProfiles().pipe(
      tap((list) => this.companyProfiles.set(groupedArray(list, 'profile_category_id', 'profile_category.name'))),
      finalize(() => this.companyProfilesLoading.set(false)),
    );
    this.subscriber.subscribe(this, profiles);
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  protected async showProfile(profile: CompanyProfile): Promise<void> {
    const modal = await this.modalCtrl.create(Page.CompanyProfileModal, { profile });
    await modal.present();
  }

  protected showContactPage(): void {
    void this.navCtrl.push(Page.Contact);
  }
}
