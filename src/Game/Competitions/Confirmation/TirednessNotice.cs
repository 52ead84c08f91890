/*
 * Shows the highest tiredness stage in the line-up and hides itself at stage 0, which also stands
 * for a status that isn't valid.
 */
using Quorvin.GUI.Competition;
using Quorvin.Tutorial;

namespace Quorvin.Scene.Competition;

/// A pitcher in the line-up is tired. The notice explains it the first time.
public sealed class TirednessNotice : Component
{
    [Layout] readonly CompetitionTirednessDisplay tirednessDisplay = null!;

    public void Show()
    {
        int stage = Player.CompetitionPitcherStatus.IsValid() ? Player.CompetitionPitcherStatus.MaxTirednessStageInOrder : 0;
        Object.Active = stage != 0;
        if (stage == 0) return;
        tirednessDisplay.Set(stage);
        if (TutorialData.CompetitionTirednessRead) return;
        // Marked before the dialog opens, so a later Show finds it read and stops above.
        TutorialData.CompetitionTirednessRead = true;
        TutorialCommentaryDialog.Open(
        [
            CommentaryData.Parts(Object), CommentaryData.Words("competitionTirednessNotice1"), CommentaryData.Words("competitionTirednessNotice2"),
        ]);
    }
}
