using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;

namespace Quorvin.Scene.MatchSetting;

/// Decides when a match stops for the player, provided that a card helps.
/// - It stops for her first runner in a half, for each batter with a runner in scoring position, and after a run of the rivals.
///   While she is behind, it also stops for their first runner.
/// - Late in the match, it also stops wherever the match may turn, for each batter who may be her last, and where she begins to
///   defend a lead in the last half.
/// - With a clear lead, it stops once in a half, and with full bases.
/// - Until it is late, free plays are no reason to stop if they only trade one chance for another.
/// - It never stops if there is nothing to do, whatever the settings, nor for a chance below ten percent before the last half.
public sealed class StopPace
{
    // The chance to win from which on a lead is clear.
    const double Clear = 0.9;

    /// In percent. Once the player has been asked often enough in a half, she is only asked again if a card brings this much.
    public const int WorthAgain = 8;

    const int LeastLate = 2;

    // With a clear lead, one question in a half is enough.
    const int Often = 3;

    const int BeforeTheMatch = -1;

    int lastHalf = BeforeTheMatch, timesInHalf;
    StopWish wish = StopWish.IfWorth;       // a lesson stops the match itself
    (MatchMoment Moment, ulong Batter) last = (new(BeforeTheMatch, 0, 0, 0), 0);

    static (MatchMoment Moment, ulong Batter) At(int half) => (new(Context.AtBat.AfterGameSituation, half), Context.AtBat.Batter.memberId);

    /// Called when the player is asked, including in a duel. A question about the pitcher alone doesn't count as the question of
    /// this half.
    public void Ask(int halfIndex)
    {
        last = At(halfIndex);
        if (MatchStopSetting.IsAboutRelief && !Context.AtBat.Moment().IsTurningPoint) return;
        timesInHalf = HasAskedIn(halfIndex) ? timesInHalf + 1 : 1;
        lastHalf = halfIndex;
    }

    public bool HasAskedIn(int half) => lastHalf == half;

    /// The player was asked before this at-bat, and nothing has changed since, for example after a pick-off throw.
    public bool HasJustAsked(int halfIndex) => last == At(halfIndex);

    /// Whether the match stops before this at-bat.
    public bool IsDue(MatchStopSetting setting, int halfIndex)
    {
        wish = HasJustAsked(halfIndex) ? StopWish.No : setting.WishFor(Context.AtBat.AfterGameSituation, halfIndex, Context.AtBat.Batter.memberId);
        return wish switch
        {
            StopWish.Always => MatchStopSetting.IsAboutRelief || OrderMenu.ForAll().HasChoice,
            StopWish.IfWorth => Context.LogicCore.CurrentTacticDic.Count == 0 && new MatchMoment(Context.AtBat.AfterGameSituation, halfIndex) is var moment
                && (HasSentRunner(moment) ? OrderMenu.ForAll() is { HasChoice: true, IsLost: false } : IsMoment(moment) && HasQuestion(moment)),
            _ => false,
        };
    }

    bool HasQuestion(MatchMoment moment) => OrderMenu.ForAll() is var menu && CanSave(menu) && menu.Most >= LeastIn(moment)
        && (menu.HasHelp || moment.IsLate);

    /// How much a card has to bring, in percent.
    int LeastIn(MatchMoment moment) =>
        WasAskedEnough(moment) && !HaveScored(moment) && !IsOutFromNoHitter(moment) ? WorthAgain
        : moment.IsLate ? LeastLate : OrderOffer.Least;

    bool WasAskedEnough(MatchMoment moment) => HasAskedIn(moment.Half)
        && (IsClearlyAhead(moment) ? !moment.HasFullBases : timesInHalf >= Often && !moment.IsLate);

    /// The match would have stopped before this at-bat if the player could pay for a helpful order.
    public bool IsLackingIn(int halfIndex) => wish != StopWish.No && new MatchMoment(Context.AtBat.AfterGameSituation, halfIndex) is var moment
        && IsMoment(moment) && OrderMenu.ForAll() is { Lacking.Most: var gain } menu && CanSave(menu) && gain >= LeastIn(moment);

    /// An order could save something.
    static bool CanSave(OrderMenu menu) => !menu.IsSure && !menu.IsLost;

    /// The player expects to be asked here, if any order helps.
    public bool IsMoment(MatchMoment moment)
    {
        bool isFirst = !HasAskedIn(moment.Half), bats = Context.AtBat.IsPlayerTurn;
        if (bats && moment is { IsInLastInning: true, Lead: <= 0 } && (isFirst || moment.Lead < 0)) return true;
        if (IsOutFromNoHitter(moment) || HaveScored(moment)) return true;
        if (moment.IsInReach && (moment.HasFullBases || isFirst && !bats && moment.IsInLastHalf)) return true;
        if (moment is { IsOpen: false, IsInReach: false } && IsClearlyAhead(moment)) return false;
        bool closesOut = moment is { IsInLastInning: true, IsInReach: true } && IsClearlyAhead(moment);      // with all her energy
        if (!isFirst && !closesOut && !IsOpen(moment)) return false;
        return moment.HasScorer || isFirst && moment.Runners > 0 && (bats || moment.Lead > 0 || closesOut)
            || moment is { IsLate: true, IsTurningPoint: true } || CallsForPinchHitter(moment);
    }

    /// The rivals have scored since the player was last asked, and she wants to stop them.
    bool HaveScored(MatchMoment moment) => !Context.AtBat.IsPlayerTurn && moment.IsInReach
        && (last.Moment.Half == moment.Half ? moment.Lead > last.Moment.Lead : Context.LogicCore.CurrentInning().inningScore > 0);

    /// The player has ordered the steal, and its card promised another choice for the same batter.
    bool HasSentRunner(MatchMoment moment) => last.Batter == Context.AtBat.Batter.memberId && last.Moment.Half == moment.Half
        && Context.GameData!.OrderTally.Calls is [.., { Order.groupId: TacticGroup.Steal } steal]
        && (steal.Inning, steal.IsTop) == (Context.AtBat.InningNumber, Context.AtBat.TopFlag);

    static bool IsOutFromNoHitter(MatchMoment moment) => !Context.AtBat.IsPlayerTurn && moment is { IsInLastHalf: true, Outs: MatchCommon.OutCountMax - 1 }
        && Context.GameData!.innings is [.., var half] && Feats.OfPitchers(half) != null;

    /// The match isn't decided: there is no clear lead, or one hit may change it.
    public static bool IsOpen(MatchMoment moment) => moment.IsOpen && !IsClearlyAhead(moment);

    /// The player's energy still matters. In the last inning she has all of it, so she is also asked with a clear lead that is
    /// within reach.
    public static bool HasMoreToDecide(MatchMoment moment) => IsOpen(moment) || moment.IsInReach;

    static bool IsClearlyAhead(MatchMoment moment) =>
        (Context.AtBat.IsPlayerTurn ? moment.Chance : 1 - moment.Chance) >= Clear && !moment.IsTurningPoint;

    /// The pitcher is at bat, and a run may score or is needed soon.
    static bool CallsForPinchHitter(MatchMoment moment) => Context.AtBat is { IsPlayerTurn: true, Batter.LuaModel.isPitcher: true }
        && OrderMenu.IsTimeForChanges
        && moment is { HasScorer: true, Lead: <= 0 } or { IsLate: true, IsClose: true, Lead: <= 0 };
}
