using static Quorvin.Match.Data.TacticGroup;

namespace Quorvin.Match.Data;

public static partial class AtBatExtensions
{
    /// Whether the order has achieved its aim. Null when the play had nothing to do with it.
    public static bool? HasHelped(this IUsableAtBat self, Model.Master.Tactic order)
    {
        if (self.IsStealBase())
            return order.groupId is Steal or WatchRunners ? self.IsSuccessStealBase() == self.IsPlayerTurn : self.IsFooledRunner(order) ? true : null;
        if (self.IsError() || self.IsCaughtLeaning()) return null;
        // An out that only moved a runner up is neither a success nor a failure, unless it was ordered.
        if (self.IsPlayerTurn && self.HasMovedRunners() && order.groupId is not (Bunt or HitAndRun or RunHard)) return null;
        bool isHit = self.IsHit(), isLongHit = isHit && !self.IsSingle(), hasScored = self.IsOffenceScored(), isOutInVain = self.IsOutInVain();
        bool isDoublePlay = self.IsDoublePlay(), hasTradedOut = self.IsOut() && hasScored && !isDoublePlay;
        bool isGrounder = self.Ballistic?.Angle == Ballistic.AngleEnum.Grounder;
        return order.groupId switch
        {
            Steal or IntentionalWalk or PickOffThrow => null,
            WatchRunners => Verdict(isOutInVain && !self.IsSacrificeBunt(), self.IsWalk()),
            SwingForContact => Verdict(isHit || hasTradedOut, isOutInVain || isDoublePlay),
            SwingForPower => Verdict(isLongHit || isHit && hasScored, isOutInVain),
            LongLook => Verdict(self.IsWalk(), isOutInVain),
            Bunt => Verdict(self.IsSacrificeBunt() || isHit || hasTradedOut, isOutInVain || isDoublePlay),
            HitAndRun => Verdict(isHit || hasTradedOut || self.HasMovedRunners(), self.IsStrikeOut() || isDoublePlay || self.IsForceOut()),
            LiftDeep => Verdict(hasScored && (isHit || !isGrounder && !self.IsWalk()), isOutInVain),
            RunHard => Verdict(self.HasTakenExtraBase() && !isDoublePlay, false),
            PitchToContact => Verdict(isOutInVain && !self.IsSacrificeBunt(), isHit || hasTradedOut),
            Overpower or BreakingBalls => Verdict(isOutInVain && !self.IsSacrificeBunt(), isHit || self.IsWalk()),
            DoublePlayDepth => Verdict(isDoublePlay || self.IsForceOut() && !hasScored, isHit),
            InfieldIn => Verdict(isOutInVain && isGrounder && self.Before().baseSituation.IsThird, hasScored && !self.IsWalk() && !self.IsHomeRun()),
            PlayDeep => Verdict(isOutInVain && self.DefensePlayer >= Model.Position.Index.Left, isLongHit && !self.IsHomeRun()),
            _ => !self.IsPlayerTurn && (self.IsSacrificeBunt() || isDoublePlay && hasScored) ? null : self.HasGoneOurWay(),
        };
    }

    /// Whether this play decides about the order: the runner's play, or else the end of the at-bat. A throw to first is over
    /// before, and an intentional walk is decided by the next batter.
    public static bool Decides(this IUsableAtBat self, Model.Master.Tactic order) => order.groupId == PickOffThrow
        || (self.IsStealBase() ? order.groupId is Steal or WatchRunners || self.IsFooledRunner(order)
        : !self.IsCaughtLeaning() && (order.groupId != IntentionalWalk || !self.IsWalk()));

    /// For an order that this play has decided. If the play had nothing to do with it, the result of the batter's turn counts.
    public static bool HasGoneWell(this IUsableAtBat self, Model.Master.Tactic order) =>
        order.groupId == PickOffThrow ? self.IsCaughtLeaning() : self.HasHelped(order) ?? self.HasGoneOurWay();

    /// The success came from the order and not by chance. A throw to first and an intentional walk can't succeed by chance.
    public static bool IsMeritOf(this IUsableAtBat self, Model.Master.Tactic order) =>
        order.groupId is PickOffThrow or IntentionalWalk ? self.HasGoneWell(order) : self.HasHelped(order) == true;

    /// The play was better than the order asked for: a hit after an order for a productive out. A home run after an order for a
    /// short swing isn't named after the order, either.
    public static bool HasSurpassed(this IUsableAtBat self, Model.Master.Tactic order) =>
        order.groupId == LiftDeep && self.IsHit() || order.groupId == SwingForContact && self.IsHomeRun();

    /// The runners were ordered to run hard, but had no chance to.
    static bool HasHeldRunners(this IUsableAtBat self, Model.Master.Tactic order) =>
        order.groupId == RunHard && !self.IsMeritOf(order) && !self.IsOffenceScored() && !self.IsWalk() && !self.IsError();

    /// The runner on second was ordered to run hard, but had to stop at third although the ball got through.
    public static bool HasStoppedAtThird(this IUsableAtBat self, Model.Master.Tactic order) => order.groupId == RunHard && self.IsHit() && self.HoldsRunners();

    /// The order was for such a grounder, but only one of the two was out.
    public static bool HasGotOnlyOne(this IUsableAtBat self, Model.Master.Tactic order) =>
        order.groupId == DoublePlayDepth && self.IsOutInVain() && !self.IsDoublePlay() && !self.IsForceOut()
            && self.Ballistic?.Angle == Ballistic.AngleEnum.Grounder;

    /// The infield can only hold a runner on a grounder, but the run scored in another way.
    static bool HasScoredPast(this IUsableAtBat self, Model.Master.Tactic order) =>
        order.groupId == InfieldIn && self.IsOffenceScored() && !self.IsError() && self.Ballistic?.Angle != Ballistic.AngleEnum.Grounder;

    /// The text key for what happened instead of the play that the order was for.
    public static string InsteadOf(this IUsableAtBat self, Model.Master.Tactic order) => self.HindranceOf(order)
        ?? (self.IsPlayerTurn && self.IsHit() ? self.IsHomeRun() ? "MatchCallHomeRun" : "MatchCallHit"
        : $"MatchCallInstead{(self.IsError() ? "Error" : self.IsWalk() ? "Walk" : self.IsStrikeOut() ? "Strikeout" : self.IsHomeRun() ? "HomeRun"
            : self.IsSacrificeBunt() ? "Bunt" : Flight(self.Ballistic!))}");

    /// The text key for why an order of either side had no effect, or not the intended one.
    static string? HindranceOf(this IUsableAtBat self, Model.Master.Tactic order) => self.HasStoppedAtThird(order) ? "MatchCallStoppedAtThird"
        : self.HasHeldRunners(order) ? "MatchCallNoRun"
        : self.HasScoredPast(order) ? "MatchCallNoGrounder"
        : order.groupId == SwingForPower && self.IsSingle() && !self.IsOffenceScored() ? "MatchCallOnlySingle" : null;

    /// The text key for what went wrong with an order, if the result doesn't show it.
    public static string? MishapOf(this IUsableAtBat self, Model.Master.Tactic order) => order.groupId switch
    {
        Steal when self.IsFailureStealBase() => "MatchFieldMishapRead",
        Bunt or HitAndRun when self.IsForceOut() => $"MatchFieldMishap{self.ForceOutBase()}",
        Bunt when self.IsOutInVain() && !self.IsSacrificeBunt() => "MatchFieldMishapBunt",
        HitAndRun when self.IsStrikeOut() => "MatchFieldMishapMissed",
        SwingForContact when self.IsDoublePlay() => "MatchFieldMishapStraight",
        SwingForPower when self.IsStrikeOut() => "MatchFieldMishapBigSwing",
        Overpower or BreakingBalls when self.IsWalk() => "MatchFieldMishapWild",
        Overpower when self.IsHit() && !self.IsSingle() => "MatchFieldMishapTimed",
        DoublePlayDepth or InfieldIn
            when self.IsSingle() && self.Ballistic is { Angle: Ballistic.AngleEnum.Grounder, Area: Ballistic.AreaEnum.Outfield } => "MatchFieldMishapGap",
        _ => null,
    };

    /// A rival runner took the scratched nose for a sign, and is out.
    static bool IsFooledRunner(this IUsableAtBat self, Model.Master.Tactic order) =>
        order.groupId == ScratchNose && !self.IsPlayerTurn && self.IsFailureStealBase();

    /// The rivals scored, or our out became a double play.
    public static bool HasCostMuch(this IUsableAtBat self) => self.IsPlayerTurn ? self.IsDoublePlay() : self.IsOffenceScored();

    /// The batter was out, and all runners advanced by a base or stayed.
    public static bool HasMovedRunners(this IUsableAtBat self)
    {
        var (before, after) = (self.Before().baseSituation, self.AfterGameSituation.baseSituation);
        return self.IsOut() && !self.IsEndOffense() && before.Taken != after.Taken && before.Runners.SequenceEqual(after.Runners);
    }

    /// At bat: a runner advanced on the out. In the field: the batter was out.
    static bool HasGoneOurWay(this IUsableAtBat self) =>
        self.IsPlayerTurn ? !self.IsOutInVain() && !self.IsDoublePlay() || self.IsSacrificeBunt() || self.HasMovedRunners() : self.IsOutInVain();

    static bool IsOutInVain(this IUsableAtBat self) => self.IsOut() && !self.IsOffenceScored();

    static bool? Verdict(bool isGood, bool isBad) => isGood ? true : isBad ? false : null;

    /// A runner got further than the play alone would have taken her: more than one base on a single, home from first on a
    /// double, or ahead while the batter was out.
    static bool HasTakenExtraBase(this IUsableAtBat self)
    {
        var (before, after) = (self.Before().baseSituation, self.AfterGameSituation.baseSituation);
        if (self.IsOut()) return self.IsOffenceScored() || before.IsSecond && after.thirdMemberId == before.secondMemberId;
        return self.IsSingle() ? self.HasBroughtExtraRun() || before.IsFirst && after.thirdMemberId == before.firstMemberId
            : self.IsDouble() && before.IsFirst && self.Point() == before.Runners.Count;
    }

    /// The runner on third would have scored on a single anyway.
    static bool HasBroughtExtraRun(this IUsableAtBat self) => self.Point() > (self.Before().baseSituation.IsThird ? 1 : 0);
}
