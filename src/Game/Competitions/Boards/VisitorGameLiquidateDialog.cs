using Quorvin.Scene.Competition;

namespace Quorvin.Dialog;

/// Other schools have come to play since the player last looked.
public sealed class VisitorGameLiquidateDialog : DialogBase<VisitorGameLiquidateDialog>
{
    [Layout] readonly Text matchCount = null!, detailCount = null!, changedPoint = null!, totalPoint = null!, descriptionText = null!;
    [Layout] readonly Button detailButton = null!, okButton = null!;

    protected override void OnCreated()
    {
        okButton.OnOneClick(Close);
        detailButton.OnOneClick(() => CompetitionCharacterRecordScene.ChangeScene(true));
        matchCount.Value = detailCount.Value = changedPoint.Value = totalPoint.Value = "";
        if (Player.Competition.CurrentCompetition is not { } current) return;
        var news = new CompetitionVisitorUnreadTask(current.Id);
        NetworkManager.I.Connect(new(news) { OnSuccess = () => Initialize(news.VisitorGameConclusion!) });
    }

    public void Initialize(VisitorGameConclusion conclusion)
    {
        matchCount.Value = Localize.I.Format("CompetitionMatchVisitorGameMatchCountFormat", conclusion.VisitorMatchCount);
        detailCount.Value = Localize.I.Format("CompetitionMatchVisitorGameDetailCountFormat", conclusion.VisitorMatchWinCount, conclusion.VisitorMatchLoseCount,
            conclusion.VisitorMatchDrawCount);
        changedPoint.Value = CompetitionMatch.FormatPoint(conclusion.ChangedPoint, true);
        if (conclusion.ChangedPoint == 0 && conclusion.VisitorMatchWinCount > conclusion.VisitorMatchLoseCount)
            descriptionText.Value = Localize.I.Get("CompetitionVisitorsAtLimit");
        totalPoint.Value = Player.Competition.CurrentCompetition?.PointString ?? "-";
    }
}
