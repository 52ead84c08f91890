namespace Quorvin.Scene;

/// Shows how many points the rules of a practice match would be worth in a tournament.
public sealed class PracticeMatchTagPointDisplay : Component
{
    [Layout] readonly Text ptText = null!;
    [Layout] readonly Button infoButton = null!;

    protected override void OnCreated() =>
        infoButton.OnOneClick(() => DialogUtil.ShowOkDialog(Localize.I.Get("PracticeMatchChallengeTag"), Localize.I.Get("PracticeMatchChallengeTagPoint")));

    public void SetPoint(int pt) => ptText.Value = CompetitionMatch.FormatPoint(pt, withSign: true);
}
