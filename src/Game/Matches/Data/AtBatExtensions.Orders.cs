using static Quorvin.Match.Data.TacticGroup;

namespace Quorvin.Match.Data;

public static partial class AtBatExtensions
{
    /// Whether the order has brought what it is given for, or what it was to prevent. Null when the play had nothing to do with it.
    public static bool? HasHelped(this IUsableAtBat self, Model.Master.Tactic order)
    {
        if (self.IsStealBase())
            return order.groupId is Steal or WatchRunners ? self.IsSuccessStealBase() == self.IsPlayerTurn : self.IsFooledRunner(order) ? true : null;
        if (self.IsError() || self.IsCaughtLeaning()) return null;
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

    /// The play that the order was for: the runner's, or else the end of the at-bat. A throw to first is over before either; whoever walks
    /// somebody means the next batter.
    public static bool Decides(this IUsableAtBat self, Model.Master.Tactic order) => order.groupId == PickOffThrow
        || (self.IsStealBase() ? order.groupId is Steal or WatchRunners || self.IsFooledRunner(order)
        : !self.IsCaughtLeaning() && (order.groupId != IntentionalWalk || !self.IsWalk()));

    /// For an order that this play has decided. Where it had nothing to do with it, the batter's turn counts.
    public static bool HasGoneWell(this IUsableAtBat self, Model.Master.Tactic order) =>
        order.groupId == PickOffThrow ? self.IsCaughtLeaning() : self.HasHelped(order) ?? self.HasGoneOurWay();

    /// What went well did so because of the order, not just beside it. A throw to first and a walk on purpose have no other way to help.
    public static bool IsMeritOf(this IUsableAtBat self, Model.Master.Tactic order) =>
        order.groupId is PickOffThrow or IntentionalWalk ? self.HasGoneWell(order) : self.HasHelped(order) == true;

    /// A hit where the order is named after an out: nobody calls that a sacrifice fly. Nor does a short swing ask for a home run.
    public static bool HasSurpassed(this IUsableAtBat self, Model.Master.Tactic order) =>
        order.groupId == LiftDeep && self.IsHit() || order.groupId == SwingForContact && self.IsHomeRun();

    /// The runners were to run hard, and got no chance to.
    static bool HasHeldRunners(this IUsableAtBat self, Model.Master.Tactic order) =>
        order.groupId == RunHard && !self.IsMeritOf(order) && !self.IsOffenceScored() && !self.IsWalk() && !self.IsError();

    /// Whoever was to run hard from second had to stop at third, although the ball has got through.
    public static bool HasStoppedAtThird(this IUsableAtBat self, Model.Master.Tactic order) => order.groupId == RunHard && self.IsHit() && self.HoldsRunners();

    /// It was for such a grounder, and the runner was safe.
    public static bool HasGotOnlyOne(this IUsableAtBat self, Model.Master.Tactic order) =>
        order.groupId == DoublePlayDepth && self.IsOutInVain() && !self.IsDoublePlay() && !self.IsForceOut()
            && self.Ballistic?.Angle == Ballistic.AngleEnum.Grounder;

    /// The infield can only hold a runner on a grounder, and the run came in another way.
    static bool HasScoredPast(this IUsableAtBat self, Model.Master.Tactic order) =>
        order.groupId == InfieldIn && self.IsOffenceScored() && !self.IsError() && self.Ballistic?.Angle != Ballistic.AngleEnum.Grounder;

    /// The key of what came instead of the play that an order was for.
    public static string InsteadOf(this IUsableAtBat self, Model.Master.Tactic order) => self.HindranceOf(order)
        ?? $"MatchCallInstead{(self.IsError() ? "Error" : self.IsWalk() ? "Walk" : self.IsStrikeOut() ? "Strikeout" : self.IsHomeRun() ? "HomeRun"
            : self.IsSacrificeBunt() ? "Bunt" : self.IsPlayerTurn && self.IsHit() ? "Hit" : Flight(self.Ballistic!))}";

    /// The key of why an order could do nothing, or not what it was for, on either side.
    static string? HindranceOf(this IUsableAtBat self, Model.Master.Tactic order) => self.HasStoppedAtThird(order) ? "MatchCallStoppedAtThird"
        : self.HasHeldRunners(order) ? "MatchCallNoRun"
        : self.HasScoredPast(order) ? "MatchCallNoGrounder"
        : order.groupId == SwingForPower && self.IsSingle() && !self.IsOffenceScored() ? "MatchCallOnlySingle" : null;

    /// The key of what went wrong with an order, where the result doesn't tell it.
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

    /// A runner of the rivals has taken an itchy nose for a sign, and is out.
    static bool IsFooledRunner(this IUsableAtBat self, Model.Master.Tactic order) =>
        order.groupId == ScratchNose && !self.IsPlayerTurn && self.IsFailureStealBase();

    /// A run came in, or one out became two.
    public static bool HasCostMuch(this IUsableAtBat self) => self.IsPlayerTurn ? self.IsDoublePlay() : self.IsOffenceScored();

    /// The batter was out, and those on base are all a base further or still there.
    public static bool HasMovedRunners(this IUsableAtBat self)
    {
        var (before, after) = (self.Before().baseSituation, self.AfterGameSituation.baseSituation);
        return self.IsOut() && !self.IsEndOffense() && before.Taken != after.Taken && before.Runners.SequenceEqual(after.Runners);
    }

    /// At bat somebody got on or further for her out, in the field the batter was out.
    static bool HasGoneOurWay(this IUsableAtBat self) =>
        self.IsPlayerTurn ? !self.IsOutInVain() && !self.IsDoublePlay() || self.IsSacrificeBunt() || self.HasMovedRunners() : self.IsOutInVain();

    static bool IsOutInVain(this IUsableAtBat self) => self.IsOut() && !self.IsOffenceScored();

    static bool? Verdict(bool isGood, bool isBad) => isGood ? true : isBad ? false : null;

    /// Somebody got further than the play took her by itself: on a single past the next base, on a double home from first, or on while the batter was out.
    static bool HasTakenExtraBase(this IUsableAtBat self)
    {
        var (before, after) = (self.Before().baseSituation, self.AfterGameSituation.baseSituation);
        if (self.IsOut()) return self.IsOffenceScored() || before.IsSecond && after.thirdMemberId == before.secondMemberId;
        return self.IsSingle() ? self.HasBroughtExtraRun() || before.IsFirst && after.thirdMemberId == before.firstMemberId
            : self.IsDouble() && before.IsFirst && self.Point() == before.Runners.Count;
    }

    /// On a single the runner on third scores anyway.
    static bool HasBroughtExtraRun(this IUsableAtBat self) => self.Point() > (self.Before().baseSituation.IsThird ? 1 : 0);
}
