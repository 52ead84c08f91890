using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Scene.MatchSetting;

/// Before which at-bats a match asks its skipper. Each turning point is hers, whoever bats. Others bring a question while there have been few.
public sealed class StopPace
{
    const int BeforeTheMatch = -1;

    // After so many questions only an at-bat that may move the chance to win that much brings one, and after the most none. Duels and tired pitchers may still add to them.
    const int Many = 10, Most = 13;
    const double Turn = 0.14;

    // So many for each half that is over are few.
    const double Few = 0.35;

    // What has to hang on any other at-bat, unless so many halves went by without a question. It is worth none where the end is that certain.
    const double Worth = 0.045, Sure = 0.95;
    const int Quiet = 3;

    int half = BeforeTheMatch, asked;

    /// She is asked, be it in a duel.
    public void Ask(int halfIndex) => (half, asked) = (halfIndex, asked + 1);

    public bool HasAskedIn(int halfIndex) => half == halfIndex;

    /// Whether the match stops before this at-bat.
    public bool IsDue(MatchStopSetting setting, int halfIndex)
    {
        var now = Context.AtBat.AfterGameSituation;
        int inning = halfIndex / 2 + 1;
        bool stops = setting.CheckStop(now, inning, now.isPlayerTurn, Context.AtBat.Batter.memberId);
        if (stops && !setting.IsPaced) return true;
        bool mayOrder = (stops || setting.HasOrders(now)) && Context.LogicCore.CurrentTacticDic.Count == 0;
        if (!mayOrder || !HasQuestionsFor(new(now, halfIndex))) return false;
        return IsTurningPoint(now, halfIndex) ? OrderMenu.For(inning).Offers.Length > 0 : IsWorth(new(now, halfIndex)) && OrderMenu.For(inning).LeavesChoice;
    }

    // The last half always has one.
    bool HasQuestionsFor(MatchMoment moment) => asked < Many || asked < Most && moment.Stakes >= Turn || moment.IsInLastHalf && !HasAskedIn(moment.Half);

    /// Hits may turn the match now, or save it in the last half.
    public static bool IsTurningPoint(GameSituation now, int halfIndex) => now.IsGreatChance || now.IsLateChance(halfIndex / 2 + 1)
        || new MatchMoment(now, halfIndex).IsInLastHalf && now.IsOffenceLosing && now.PointDiff <= now.NumOfBaseRunner + 1;

    /// Any other at-bat.
    public bool IsWorth(MatchMoment moment) =>
        moment.Certainty < Sure && (asked < moment.Half * Few && moment.Stakes >= Worth || moment.Half - half > Quiet);

    /// Who runs to the end is asked once more in each half where a late hit would turn the match, and in the last ones while it may still be saved or lost.
    public bool IsLastCall(int halfIndex)
    {
        var now = Context.AtBat.AfterGameSituation;
        int inning = halfIndex / 2 + 1;
        if (HasAskedIn(halfIndex) || !new MatchMoment(now, halfIndex).IsOpen) return false;
        return now.IsLateChance(inning) || inning >= MatchCommon.InningMax && (now.isPlayerTurn ? !now.IsPlayerWinning : !now.IsPlayerLosing);
    }
}
