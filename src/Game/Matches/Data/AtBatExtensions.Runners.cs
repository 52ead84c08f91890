using Position = Quorvin.Model.Position;

namespace Quorvin.Match.Data;

// Who ran, and who scored.
public static partial class AtBatExtensions
{
    /// The runner who stole second, was caught stealing or was picked off.
    public static ulong BaseStealRunnerId(this IUsableAtBat self) =>
        self.IsSuccessStealBaseSecond() ? self.AfterGameSituation.baseSituation.secondMemberId
        : self.IsFailureStealBaseSecond() || self.IsCaughtLeaning() ? self.Before().baseSituation.firstMemberId
        : 0;

    public static ulong StealBaseSecondRunnerId(this IUsableAtBat self) => self.IsStealBaseSecond() ? self.Before().baseSituation.firstMemberId : 0;
    public static ulong StealBaseThirdRunnerId(this IUsableAtBat self) => self.IsStealBaseThird() ? self.Before().baseSituation.secondMemberId : 0;

    /// The runner who was forced to go and was out at the next base: the one from first in a double play, the one from third in a
    /// failed squeeze.
    public static ulong ForcedOutRunnerId(this IUsableAtBat self) =>
        self.IsOutAtHome() ? self.Before().baseSituation.thirdMemberId
        : self.IsForceOut() ? self.Before().baseSituation.ForceOutAvailableTopRunnerId
        : self.IsDoublePlay() ? self.Before().baseSituation.firstMemberId
        : 0;

    /// The fielder who takes the throw at that base. If she fielded the ball herself, she only steps on the base.
    public static Position.Index ForceOutReceiver(this IUsableAtBat self, Position.Index fielder) => self.Before().baseSituation switch
    {
        _ when self.IsOutAtHome() => Position.Index.Catcher,
        { IsSecond: true } when self.IsForceOut() => Position.Index.Third,
        _ => fielder is Position.Index.ShortStop or Position.Index.Third ? Position.Index.Second : Position.Index.ShortStop,
    };

    /// The base of that out, as a suffix for text keys.
    public static string ForceOutBase(this IUsableAtBat self) => self.ForceOutReceiver(default) switch
    {
        Position.Index.Catcher => "Home",
        Position.Index.Third => "Third",
        _ => "Second",
    };

    /// An infielder throws home, because the bases were full or it is a squeeze.
    public static bool IsPlayAtHome(this IUsableAtBat self) => self.IsSacrificeBunt() ? self.IsOffenceScored()
        : self.IsOutAtHome();

    static bool IsOutAtHome(this IUsableAtBat self) => self.IsForceOut() && !self.IsOffenceScored()
        && self.Before().baseSituation is { IsThird: true } before && !self.AfterGameSituation.baseSituation.Runners.Contains(before.thirdMemberId);

    /// Runners on second and third go no further than they must, because an outfielder will have the ball soon. On a fly they
    /// stay, and on a single the runner from second stops at third.
    public static bool HoldsRunners(this IUsableAtBat self)
    {
        if (self.Ballistic?.Area != Ballistic.AreaEnum.Outfield || self.IsEndOffense()) return false;
        var (before, after) = (self.Before().baseSituation, self.AfterGameSituation.baseSituation);
        return self.IsCaughtBattingOut() ? before.IsScoringArea && !self.IsOffenceScored()
            : self.IsSingle() && before.IsSecond && after.thirdMemberId == before.secondMemberId;
    }

    /// A runner could have tried to score, but the throw would be home before her.
    public static bool HoldsAtThird(this IUsableAtBat self) =>
        self.HoldsRunners() && !self.IsOffenceScored() && self.AfterGameSituation.baseSituation.IsThird;

    /// The runner nearest to home comes first, the batter last.
    public static IReadOnlyList<ulong> GetReturnedPlayers(this IUsableAtBat self) => self.ReturnedPlayers ??= FindReturnedPlayers(self);

    /// The same, including runners who score on a play that ends the half, and aren't shown.
    public static IEnumerable<ulong> Scorers(this IUsableAtBat self) => self.Before().baseSituation.Runners.Append(self.Batter.memberId).Take(self.Point());

    public static void ClearStatusCache(this IUsableAtBat self) => (self.ReturnedPlayers, self.BallPositionFromDefensePlayerWhenHit) = (null, null);

    static List<ulong> FindReturnedPlayers(IUsableAtBat atBat)
    {
        if (atBat.Point() == 0 || atBat.IsStealBase() || atBat.IsEndOffense()) return [];
        var before = atBat.Before().baseSituation;
        if (atBat.IsTagUp()) return before.IsThird ? [before.thirdMemberId] : [];
        var home = before.Runners;
        home.Remove(atBat.ForcedOutRunnerId());
        home.RemoveAll(atBat.AfterGameSituation.baseSituation.Runners.Contains);
        if (atBat.IsHomeRun()) home.Add(atBat.Batter.memberId);
        return home;
    }
}
