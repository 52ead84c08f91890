/*
 * Shows the icon and name of a level and closes with true; the derived dialogs add no code of
 * their own.
 */
namespace Quorvin.Dialog;

/// Announces that the rate has brought the school to another level.
public abstract class LeagueMatchLevelDialog<TDialog> : DialogBase<TDialog, int, bool> where TDialog : LeagueMatchLevelDialog<TDialog>
{
    [Layout] readonly LeagueMatchLevelIconPresenter leagueLevelIconPresenter = null!;
    [Layout] readonly Text levelText = null!;
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated() => okButton.OnOneClick(() => Close(true));

    /// <summary>
    /// Takes the level's number, not its id, because the number completes the text key: 3 gives
    /// "LeagueMatchLevel3".
    /// </summary>
    public override void Show(int level)
    {
        leagueLevelIconPresenter.Present(level);
        levelText.Value = Localize.I.Get($"LeagueMatchLevel{level}");
    }
}
