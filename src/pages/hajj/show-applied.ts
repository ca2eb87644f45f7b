import type { ApplicantFinancing } from '../../models/hajj/applicant-financing';
import type { NavController } from '../../providers/navigation/nav-controller';
import { Page } from '../../providers/navigation/page';

/**
 * Shows a submission that was just made or sent, in place of the pages that led there. They lie above the tab page,
 * the hajj home and the list, where the stack is that high.
 */
export function showApplied(navCtrl: NavController, submission: Pick<ApplicantFinancing, 'id'>, isPreviewed = false) {
  if (navCtrl.pages().length >= 5) void navCtrl.remove(3, 2);
  if (isPreviewed) void navCtrl.pop();
  void navCtrl.push(Page.Umroh.HajjSubmissionDetail, { submission });
}
