/*
 * Asks for confirmation and closes with true to begin the match or false to stay. Show remembers
 * the ranking and sets the toggle from the stored preference, and the OK button writes the
 * toggle's state back.
 */
namespace Quorvin.Dialog;

/// Asks once more before a match of a ranking. The player may not want to be asked in this one again.
public sealed class RankingMatchDifficultyConfirmDialog : DialogBase<RankingMatchDifficultyConfirmDialog, RankingMatchDifficultyConfirmDialog.Argument, bool>
{
    public readonly record struct Argument(uint rankingId, int difficultyId);

    [Layout] readonly Text descriptionText = null!;
    [Layout] readonly Toggle skipToggle = null!;
    [Layout] readonly Button okButton = null!, cancelButton = null!;

    uint rankingId;

    public override void Load()
    {
        okButton.OnOneClick(() =>
        {
            // The choice is stored only on OK; cancelling or going back leaves the preference as
            // it was.
            if (skipToggle.IsOn) RankingMatchDifficultyConfirmSkip.SkipRankingId = (int)rankingId;
            else RankingMatchDifficultyConfirmSkip.DeleteSkipRankingId();
            Close(true);
        });
        cancelButton.OnOneClick(OnBackEvent);
    }

    public override void Show(Argument arg)
    {
        rankingId = arg.rankingId;
        // A choice stored for another ranking doesn't count, so the toggle starts off in a new
        // one.
        skipToggle.IsOn = RankingMatchDifficultyConfirmSkip.SkipRankingId == arg.rankingId;
        descriptionText.Value = Localize.I.Format("RankingDifficultyConfirmDialogDescription", Localize.I.Get($"RankingDifficulty{arg.difficultyId}"));
    }

    protected override void OnBackEvent() => Close(false);
}
