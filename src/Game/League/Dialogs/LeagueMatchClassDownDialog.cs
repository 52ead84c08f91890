namespace Quorvin.Dialog;

/// The rate has fallen below what the level asks for. It gets the number of the one below.
public sealed class LeagueMatchClassDownDialog : DialogBase<LeagueMatchClassDownDialog, int, bool>
{
    [Layout] readonly LeagueMatchLevelIconPresenter leagueLevelIconPresenter = null!;
    [Layout] readonly Text levelText = null!;
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated() => okButton.OnOneClick(() => Close(false));

    public override void Show(int level)
    {
        leagueLevelIconPresenter.Present(level);
        levelText.Value = Localize.I.Get($"LeagueMatchLevel{level}");
    }
}
