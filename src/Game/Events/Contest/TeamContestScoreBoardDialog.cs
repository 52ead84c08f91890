/*
 * Shows the ranking of one side of a battle at a time, with a tab for red and one for white. Show
 * keeps the argument and then sets the tab, whose action calls Fill to rebuild the list from the
 * scores already loaded. Changing tabs therefore needs no new request.
 */
namespace Quorvin.Dialog;

/// The best schools of a battle, side by side.
public sealed class TeamContestScoreBoardDialog : DialogBase<TeamContestScoreBoardDialog, TeamContestScoreBoardDialog.Argument>
{
    public sealed record Argument(Model.TeamContestBattle TeamContestBattle, List<TeamContestScore> Scores, bool OpensRed);

    [Layout] readonly TabController tabs = null!;
    [Layout] readonly Text titleText = null!, border = null!;
    [Layout] readonly ScrollView rankingItems = null!;
    [Layout] readonly SceneObject rankingItem = null!;
    [Layout] readonly Button closeButton = null!;

    Argument? argument;

    public override void Load()
    {
        closeButton.OnOneClick(Close);
        tabs.SetTabClickAction(0, () => Fill(red: true));
        tabs.SetTabClickAction(1, () => Fill(red: false));
    }

    public override void Show(Argument argument)
    {
        // Kept before the tab is set, because Fill reads it.
        this.argument = argument;
        titleText.Value = argument.TeamContestBattle.MasterModel?.Title ?? "";
        tabs.SetTab(argument.OpensRed ? 0 : 1);
    }

    void Fill(bool red)
    {
        // Cleared first, so that a side without scores shows an empty list and not the lines of
        // the other side.
        rankingItems.Content!.Object.DestroyChildren();
        if (argument?.Scores.Find(score => Model.Master.TeamContestTeam.IsRed(score.teamId) == red) is not { } score)
        {
            Log.Error($"Contest {argument?.TeamContestBattle.MasterModel?.teamContestId} has no ranking");
            return;
        }
        border.Value = Localize.I.Format("TeamContestBorder", argument.TeamContestBattle.MasterModel?.aggregateUserCount ?? 0, $"{score.borderProgress:N0}");
        foreach (var ranking in score.rankings)
        {
            var line = rankingItem.Copy<TeamContestScoreBoardRankingItem>(rankingItems.Content!.Object);
            line.Object.Active = true;
            line.Init(ranking);
        }
    }
}
