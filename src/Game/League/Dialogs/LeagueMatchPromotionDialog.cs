namespace Quorvin.Dialog;

/// The rating has brought the school to another level. Where a match has done that, its own end is the feast.
public sealed class LeagueMatchPromotionDialog : DialogBase<LeagueMatchPromotionDialog, int, bool>
{
    [Layout] readonly LeagueMatchLevelIconPresenter leagueLevelIconPresenter = null!;
    [Layout] readonly Text levelText = null!;
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated() => okButton.OnOneClick(() => Close(true));

    public override void Show(int level)
    {
        leagueLevelIconPresenter.Present(level);
        levelText.Value = Localize.I.Get($"LeagueMatchLevel{level}");
    }
}
