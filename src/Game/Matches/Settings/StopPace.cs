using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;

namespace Quorvin.Scene.MatchSetting;

/// When a match asks its skipper, if a card helps: at her first runner in a half, before each batter with somebody on second or third, after a
/// run of the rivals, late wherever the match may turn, and before each batter who may be her last. Who is clearly ahead is asked once in a half.
/// Whatever she has set, it never stops where nothing can be done.
public sealed class StopPace
{
    // Of her chance to win: a lead that holds nine of ten times.
    const double Clear = 0.9;

    /// Percent. Who is clearly ahead and has been asked in this half is asked again only where a card changes that much.
    public const int WorthAgain = 8;

    const int BeforeTheMatch = -1;

    int lastHalf = BeforeTheMatch;
    StopWish wish = StopWish.IfWorth;       // a lesson asks by itself
    (MatchMoment Moment, ulong Batter) last = (new(BeforeTheMatch, 0, 0, 0), 0);

    static (MatchMoment Moment, ulong Batter) At(int half) => (new(Context.AtBat.AfterGameSituation, half), Context.AtBat.Batter.memberId);

    /// She is asked, be it in a duel. One about her pitcher alone leaves the question of the half open.
    public void Ask(int halfIndex)
    {
        last = At(halfIndex);
        if (!MatchStopSetting.IsAboutRelief || Context.AtBat.Moment().IsTurningPoint) lastHalf = halfIndex;
    }

    public bool HasAskedIn(int half) => lastHalf == half;

    /// She has been asked before this at-bat, and nothing has changed since, as after a throw to first.
    public bool HasJustAsked(int halfIndex) => last == At(halfIndex);

    /// Whether the match stops before this at-bat.
    public bool IsDue(MatchStopSetting setting, int halfIndex)
    {
        wish = HasJustAsked(halfIndex) ? StopWish.No : setting.WishFor(Context.AtBat.AfterGameSituation, halfIndex, Context.AtBat.Batter.memberId);
        return wish switch
        {
            StopWish.Always => MatchStopSetting.IsAboutRelief || OrderMenu.ForAll().HasChoice,
            StopWish.IfWorth => Context.LogicCore.CurrentTacticDic.Count == 0 && new MatchMoment(Context.AtBat.AfterGameSituation, halfIndex) is var moment
                && (HasSentRunner(moment) ? OrderMenu.ForAll().HasChoice : IsMoment(moment) && HasQuestion(moment)),
            _ => false,
        };
    }

    bool HasQuestion(MatchMoment moment) => OrderMenu.ForAll() is var menu && CanSave(menu, moment) && menu.Most >= LeastIn(moment);

    /// What a card has to bring, in percent. Any is enough with somebody on second or third.
    int LeastIn(MatchMoment moment) =>
        HasAskedIn(moment.Half) && IsClearlyAhead(moment) && !HaveScored(moment) && !IsOutFromNoHitter(moment) ? WorthAgain
        : moment.HasScorer ? 1 : OrderOffer.Least;

    /// The match would have stopped before this at-bat, if she could pay what helps.
    public bool IsLackingIn(int halfIndex) => wish != StopWish.No && new MatchMoment(Context.AtBat.AfterGameSituation, halfIndex) is var moment
        && IsMoment(moment) && OrderMenu.ForAll() is { Lacking.Most: var gain } menu && CanSave(menu, moment) && gain >= LeastIn(moment);

    /// There is something a card could save: until it gets late nobody stops at bat for a hopeless chance.
    static bool CanSave(OrderMenu menu, MatchMoment moment) =>
        !menu.IsSure && (!Context.AtBat.IsPlayerTurn || moment.IsLate || !menu.IsHopeless);

    /// She expects a question here, if any card helps.
    public bool IsMoment(MatchMoment moment)
    {
        bool isFirst = !HasAskedIn(moment.Half), bats = Context.AtBat.IsPlayerTurn;
        if (bats && moment is { IsInLastInning: true, Lead: <= 0 } && (isFirst || moment.Lead < 0)) return true;
        if (IsOutFromNoHitter(moment) || HaveScored(moment)) return true;
        if (moment is { IsOpen: false, IsInReach: false } && IsClearlyAhead(moment)) return false;
        bool closesOut = moment is { IsInLastInning: true, IsInReach: true } && IsClearlyAhead(moment);      // with all her energy
        if (!isFirst && !closesOut && !IsOpen(moment)) return false;
        // Nobody who skips sees a runner on first, and a long hit would bring her home.
        return moment.HasScorer || isFirst && moment.Runners > 0 && (bats || closesOut || Speed.IsSeeking)
            || moment is { IsLate: true, IsTurningPoint: true } || CallsForPinchHitter(moment);
    }

    /// The rivals have, since she was last asked: she wants to stop them before it gets worse.
    bool HaveScored(MatchMoment moment) => !Context.AtBat.IsPlayerTurn && moment.IsInReach
        && (last.Moment.Half == moment.Half ? moment.Lead > last.Moment.Lead : Context.LogicCore.CurrentInning().inningScore > 0);

    /// The steal was hers, and its card has promised another choice for the same batter.
    bool HasSentRunner(MatchMoment moment) => last.Batter == Context.AtBat.Batter.memberId && last.Moment.Half == moment.Half
        && Context.GameData!.OrderTally.Calls is [.., { Order.groupId: TacticGroup.Steal } steal]
        && (steal.Inning, steal.IsTop) == (Context.AtBat.InningNumber, Context.AtBat.TopFlag);

    static bool IsOutFromNoHitter(MatchMoment moment) => !Context.AtBat.IsPlayerTurn && moment is { IsInLastHalf: true, Outs: MatchCommon.OutCountMax - 1 }
        && Context.GameData!.innings is [.., var half] && Feats.OfPitchers(half) != null;

    /// There is something left for her to decide: she isn't clearly ahead, or one hit may change that.
    public static bool IsOpen(MatchMoment moment) => moment.IsOpen && !IsClearlyAhead(moment);

    /// Her energy still matters: in the last inning, with all of it, she is also asked about a clear lead in reach.
    public static bool HasMoreToDecide(MatchMoment moment) => IsOpen(moment) || moment.IsInReach;

    static bool IsClearlyAhead(MatchMoment moment) =>
        (Context.AtBat.IsPlayerTurn ? moment.Chance : 1 - moment.Chance) >= Clear && !moment.IsTurningPoint;

    /// The pitcher is at bat, and a run may come in, or is needed soon.
    static bool CallsForPinchHitter(MatchMoment moment) => Context.AtBat is { IsPlayerTurn: true, Batter.LuaModel.isPitcher: true }
        && OrderMenu.IsTimeForChanges
        && moment is { HasScorer: true, Lead: <= 0 } or { IsLate: true, IsClose: true, Lead: <= 0 };
}
