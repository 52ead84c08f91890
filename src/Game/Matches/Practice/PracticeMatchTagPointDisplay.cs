namespace Quorvin.Scene;

/// What the rules of a practice match would be worth in a tournament.
public sealed class PracticeMatchTagPointDisplay : Component
{
    [Layout] readonly Text _ptText = null!;
    [Layout] readonly Button _infoButton = null!;

    protected override void OnCreated() =>
        _infoButton.OnOneClick(() => DialogUtil.showOkDialog(Localize.I.Get("PracticeMatchChallengeTag"), Localize.I.Get("PracticeMatchChallengeTagPoint")));

    public void SetPoint(int pt) => _ptText.Value = CompetitionMatch.FormatPoint(pt, withSign: true);
}
