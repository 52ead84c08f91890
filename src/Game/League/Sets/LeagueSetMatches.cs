using Quorvin.Match;

namespace Quorvin.Scene;

/// How the matches of a set have ended, beside the result of the last one.
public sealed class LeagueSetMatches : Component
{
    [Layout] readonly SceneObject row = null!;
    [Layout] readonly MatchCountButton match = null!;

    /// The status is still that from before the match.
    public void Show(MatchResultScene.Argument result)
    {
        if (LeagueMatchResult.IsReplayed(result)
            || Player.LeagueMatchStatusController.Data is not { IsVip: false, IsBoss: false, set: { } set, LevelMaster: { } level }) return;
        Object.Active = true;
        for (int i = 0; i < level.matchCount; i++)
        {
            var mark = match.Object.Copy<MatchCountButton>(row);
            mark.Set(i, _ => { });
            mark.Refresh(OutcomeOf(i), isNext: result.IsVictory && i == set.matchCount + 1);
            if (i == set.matchCount) mark.PlayResultAnimation();
        }

        MatchCommon.PlayType? OutcomeOf(int match) => match > set.matchCount ? null
            : match == set.matchCount ? result.IsVictory ? MatchCommon.PlayType.Win : MatchCommon.PlayType.Lose
            : Player.LeagueMatchOpponentListController.Data?.GetResultByIndex(match)?.GetWinOrLose() ?? MatchCommon.PlayType.Win;
    }
}
