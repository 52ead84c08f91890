/*
 * Decides from the current contest whether the plate is visible, how tall it is and what it says.
 * One flag, shows, ties the score bar and the height together, so that the tall plate appears only
 * when there are scores to fill it.
 */
using Quorvin.Scene.MyPage;

namespace Quorvin.Scene;

/// The contest's plate at home, with the current state.
public sealed class TeamContestDisplay : Component, IEndingPlate
{
    [Layout] readonly TeamContestProgressBar standing = null!;
    [Layout] readonly Text note = null!;
    [Layout] readonly Shape tile = null!;
    [Layout] readonly SceneObject badge = null!, progress = null!;
    [Layout] readonly float heightWithProgress, heightWithout;

    public DateTime EndAt => Player.TeamContest.Current is { InHolding: true } contest ? contest.EndAt : DateTime.MaxValue;

    public void Show()
    {
        var contest = Player.TeamContest.Current;
        // Once the contest is over, the plate stays only for a school that has a side.
        Object.Active = contest != null && (contest.InHolding || contest.teamId != 0);
        if (contest == null || !Object.Active) return;
        bool shows = contest is { InHolding: true, teamId: not 0, ProgressEnabled: true };
        (standing.Object.Active, progress.Active) = (shows, shows);
        Rect.Size = Rect.Size with { Y = shows ? heightWithProgress : heightWithout };
        if (shows) standing.Show(contest.totalPoints);
        // In the color of the player's side.
        tile.Fill = Fill.Parse(contest is { InHolding: true, teamId: not 0, RedTeamJoined: false } ? "sky.500,sky.700" : "danger.fill");
        badge.Active = contest.IsNotReceivedRewards;
        // The first match wins, so the order matters: the third case is reached only when the
        // scores are public, and the last two only when the contest isn't running.
        note.Value = contest switch
        {
            { IsNotEntered: true } => Localize.I.Get("TeamContestBeforeEntry"),
            { InHolding: true, ProgressEnabled: false } => Localize.I.Format("TeamContestProgressDisclosureTime", contest.TotalProgressUpdateStartAt),
            { InHolding: true } => EventEnd.Until(contest.EndAt),
            { isAggregated: true } => Localize.I.Get("TeamContestResult"),
            _ => Localize.I.Get("TeamContestInAggregatingTitle"),
        };
    }
}
