import type { ApplicantFinancing } from '../../models/hajj/applicant-financing';
import type { NavController } from '../../providers/navigation/nav-controller';
import { Page } from '../../providers/navigation/page';

/**
 * Shows a submission that was just made or sent, in place of the pages that led there. In a high stack they lie above
 * the tab page, the hajj home and the list; in a low one they stay.
 */
export function showApplied(navCtrl: NavController, submission: Pick<ApplicantFinancing, 'id'>, isPreviewed = false) {
  const { length } = navCtrl.pages();
  const isHigh = length >= 5;
  void navCtrl.push(Page.Umroh.HajjSubmissionDetail, { submission });
  if (isHigh) void navCtrl.remove(3, 2);
  if (isPreviewed) void navCtrl.remove(isHigh ? length - 3 : length - 1, 1);
}
