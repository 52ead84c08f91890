/*
 * Tells the player how visiting schools fared against them. On creation the dialog blanks both
 * point texts and asks the server for the unread conclusion of the current tournament; the answer
 * then fills the texts through Initialize. The buttons are wired before the request, so they don't
 * depend on its answer.
 */
using Quorvin.Scene.Competition;

namespace Quorvin.Dialog;

/// Lists schools that have come to play since the player's last visit.
public sealed class VisitorGameLiquidateDialog : DialogBase<VisitorGameLiquidateDialog>
{
    [Layout] readonly Text changedPoint = null!, totalPoint = null!, descriptionText = null!;
    [Layout] readonly Button detailButton = null!, okButton = null!;

    protected override void OnCreated()
    {
        okButton.OnOneClick(Close);
        detailButton.OnOneClick(() => CompetitionCharacterRecordScene.ChangeScene(true));
        changedPoint.Value = totalPoint.Value = "";
        // Without a current tournament nothing is requested and both point texts stay blank.
        if (Player.Competition.CurrentCompetition is not { } current) return;
        var news = new CompetitionVisitorUnreadTask(current.Id);
        NetworkManager.I.Connect(new(news) { OnSuccess = () => Initialize(news.VisitorGameConclusion!) });
    }

    public void Initialize(VisitorGameConclusion conclusion)
    {
        descriptionText.Value = Localize.I.Format("CompetitionVisitorsWords", conclusion.VisitorMatchCount, conclusion.VisitorMatchWinCount);
        changedPoint.Value = CompetitionMatch.FormatPoint(conclusion.ChangedPoint, withSign: true);
        // A change of 0 after 3 wins and 1 loss needs an explanation, so the line about the limit
        // is added. After 2 wins and 2 losses it isn't.
        if (conclusion.ChangedPoint == 0 && conclusion.VisitorMatchWinCount > conclusion.VisitorMatchLoseCount)
            descriptionText.Value += $"\n{Localize.I.Get("CompetitionVisitorsAtLimit")}";
        // The total comes from the player's tournament data, not from the conclusion.
        totalPoint.Value = Player.Competition.CurrentCompetition?.PointString ?? "-";
    }
}
