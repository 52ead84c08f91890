using Position = Quorvin.Model.Position;

namespace Quorvin.Match.Data;

// Who ran, and who came home.
public static partial class AtBatExtensions
{
    /// Who stole second, or was caught on the way or picked off.
    public static ulong BaseStealRunnerId(this IUsableAtBat self) =>
        self.IsSuccessStealBaseSecond() ? self.AfterGameSituation.baseSituation.secondMemberId
        : self.IsFailureStealBaseSecond() || self.IsCaughtLeaning() ? self.Before().baseSituation.firstMemberId
        : 0;

    public static ulong StealBaseSecondRunnerId(this IUsableAtBat self) => self.IsStealBaseSecond() ? self.Before().baseSituation.firstMemberId : 0;
    public static ulong StealBaseThirdRunnerId(this IUsableAtBat self) => self.IsStealBaseThird() ? self.Before().baseSituation.secondMemberId : 0;

    /// Who had to go and was out before the next base. A double play takes the runner from first, a squeeze that fails the one from third.
    public static ulong ForcedOutRunnerId(this IUsableAtBat self) =>
        self.IsOutAtHome() ? self.Before().baseSituation.thirdMemberId
        : self.IsForceOut() ? self.Before().baseSituation.ForceOutAvailableTopRunnerId
        : self.IsDoublePlay() ? self.Before().baseSituation.firstMemberId
        : 0;

    /// Who waits for the throw at the base where that runner is out. It is the fielder herself where she has only to step on it.
    public static Position.Index ForceOutReceiver(this IUsableAtBat self, Position.Index fielder) => self.Before().baseSituation switch
    {
        _ when self.IsOutAtHome() => Position.Index.Catcher,
        { IsSecond: true } when self.IsForceOut() => Position.Index.Third,
        _ => fielder is Position.Index.ShortStop or Position.Index.Third ? Position.Index.Second : Position.Index.ShortStop,
    };

    /// That base, as keys end.
    public static string ForceOutBase(this IUsableAtBat self) => self.ForceOutReceiver(default) switch
    {
        Position.Index.Catcher => "Home",
        Position.Index.Third => "Third",
        _ => "Second",
    };

    /// An infielder throws to the plate: the bases were full, or it is a squeeze.
    public static bool IsPlayAtHome(this IUsableAtBat self) => self.IsSacrificeBunt() ? self.IsOffenceScored()
        : self.IsOutAtHome();

    static bool IsOutAtHome(this IUsableAtBat self) => self.IsForceOut() && !self.IsOffenceScored()
        && self.Before().baseSituation is { IsThird: true } before && !self.AfterGameSituation.baseSituation.Runners.Contains(before.thirdMemberId);

    /// Whoever stood on second or third goes no further than she must: the ball has come down before the outfielder, who has it soon.
    /// On a fly they stay, and behind a single the one from second stops at third.
    public static bool HoldsRunners(this IUsableAtBat self)
    {
        if (self.Ballistic?.Area != Ballistic.AreaEnum.Outfield || self.IsEndOffense()) return false;
        var (before, after) = (self.Before().baseSituation, self.AfterGameSituation.baseSituation);
        return self.IsCaughtBattingOut() ? before.IsScoringArea && !self.IsOffenceScored()
            : self.IsSingle() && before.IsSecond && after.thirdMemberId == before.secondMemberId;
    }

    /// One of them could have scored, and the throw comes home before she is there.
    public static bool HoldsAtThird(this IUsableAtBat self) =>
        self.HoldsRunners() && !self.IsOffenceScored() && self.AfterGameSituation.baseSituation.IsThird;

    /// The one nearest to home comes first, the batter last.
    public static IReadOnlyList<ulong> GetReturnedPlayers(this IUsableAtBat self) => self.ReturnedPlayers ??= FindReturnedPlayers(self);

    /// The same, also where the half ends with it and nobody is seen to come home.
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
