using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Scene.MatchSetting;

/// How often a match asks its skipper: at each turning point, whoever bats, and after a quiet while wherever she has a choice.
public sealed class StopPace
{
    const int BeforeTheMatch = -1;

    // So many questions are there for the first half, and so many more for each that follows: some are left for the end.
    const double First = 4, Each = 0.55;

    // More than that is too much, whatever happens.
    const int Most = 14;

    // So many halves may go by without one.
    const int Quiet = 3;

    int half = BeforeTheMatch, asked;

    /// She is asked, be it in a duel.
    public void Ask(int halfIndex) => (half, asked) = (halfIndex, asked + 1);

    public bool HasAskedIn(int halfIndex) => half == halfIndex;

    /// Whether the match stops before this at-bat.
    public bool IsDue(MatchStopSetting setting, int halfIndex) => setting.WishFor(Context.AtBat.AfterGameSituation, halfIndex, Context.AtBat.Batter.memberId) switch
    {
        StopWish.Always => true,
        StopWish.IfWorth => Context.LogicCore.CurrentTacticDic.Count == 0 && IsWorth(new(Context.AtBat.AfterGameSituation, halfIndex), halfIndex),
        _ => false,
    };

    bool IsWorth(MatchMoment moment, int halfIndex) => asked < (moment.IsLoaded ? Most : First + Each * halfIndex)
        && (moment.IsLoaded || moment.IsTurningPoint ? OrderMenu.ForPlay().Offers.Length > 0 : halfIndex - half > Quiet && moment.IsOpen && OrderMenu.ForPlay().IsQuestion);
}
