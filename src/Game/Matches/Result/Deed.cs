using Quorvin.Match.Data;
using Record = Quorvin.Match.Data.RecordCalculator.Record;

namespace Quorvin.Scene.MatchResult;

/// The best player's greatest achievement, in one line.
public static class Deed
{
    const int ManyJams = 2, EveryTime = 3, GrandSlam = 4;

    // Inning number. A lead taken earlier doesn't count as decisive.
    const int Late = 7;

    // As a share of the chance to win. Another run in a one-sided match isn't worth mentioning.
    const double Precious = 0.08;

    // Most of the best players turned the match with a home run, so there are several words for it.
    static readonly string[] Praises = ["MatchResultDeedTurned", "MatchResultDeedPrecious", "MatchResultDeedTide"];

    /// Something that the numbers below don't show. For a batter that is a day that few girls ever have, the hit that decided the
    /// match, her biggest home run, or the play that helped most to win. Null if there is none.
    public static string? Of(Game match, Record record)
    {
        if (record.ShinesOnMound) return OnMound(match, record);
        var winning = WinningPlay(match);
        List<IUsableAtBat> day = [.. match.innings.Where(half => half.isPlayerTurn).SelectMany(half => half.atBats)
            .Where(atBat => atBat.Batter.memberId == record.TeamCharacter!.id && !atBat.IsStealBase())];
        var best = day.Where(atBat => atBat.IsHit() && atBat.IsOffenceScored())
            .MaxBy(atBat => (atBat == winning, atBat.IsHomeRun() ? atBat.Point() : 0, atBat.ChanceGained()));
        bool isRare = best != null && (best.IsWalkOff() || best.IsHomeRun() && best.Point() == GrandSlam);
        return (isRare ? null : OfDay(day))
            ?? (best == null ? null : Localize.I.Format("MatchResultDeed", best.InningNumber, AcclaimOf(best), HitOf(best), HalfOf(best)));
    }

    static string? OfDay(List<IUsableAtBat> day)
    {
        var homers = day.FindAll(atBat => atBat.IsHomeRun());
        if (homers.Count > 0 && day.Exists(atBat => atBat.IsSingle()) && day.Exists(atBat => atBat.IsDouble()) && day.Exists(atBat => atBat.IsTriple()))
            return Localize.I.Get("MatchResultDeedCycle");
        if (homers is [var one, var other] && one.InningNumber != other.InningNumber)
            return Localize.I.Format("MatchResultDeedTwoHomers", one.InningNumber, other.InningNumber, HalfOf(one));
        if (homers.Count > 1) return Localize.I.Format("MatchResultDeedHomers", homers.Count);
        return day.Count >= EveryTime && day.TrueForAll(atBat => atBat.IsHit()) ? Localize.I.Format("MatchResultDeedEveryTime", day.Count) : null;
    }

    static string AcclaimOf(IUsableAtBat hit) =>
        hit.IsHomeRun() && hit.IsOffenceReversed() && !hit.IsWalkOff() ? Localize.I.Get(Praises[hit.SerialNumber % Praises.Length]) : TurnOf(hit);

    static string? OnMound(Game match, Record record)
    {
        // A no-hitter is already praised by the team.
        if (match.Record.IsShutout(record)) return record.HitsAllowed == 0 ? null : Localize.I.Format("MatchResultDeedShutout", record.HitsAllowed);
        if (record.IsLongOnMound && match.Record.IsOnlyPitcher(record)) return Localize.I.Get("MatchResultDeedComplete");
        if (record.HitsAllowed == 0) return Localize.I.Get("MatchResultDeedNoHits");
        int jams = match.innings.Count(half => !half.isPlayerTurn && !half.IsOffenceScored
            && half.atBats.Exists(play => play.AfterGameSituation.baseSituation.IsScoringArea)
            && half.atBats.TrueForAll(play => play.Pitcher.memberId == record.TeamCharacter!.id));
        return jams >= ManyJams ? Localize.I.Format("MatchResultDeedJams", jams)
            : record.HitsAllowed < record.FullPitchedInningCount ? Localize.I.Format("MatchResultDeedHits", record.HitsAllowed) : null;
    }

    /// The player who decided the match late, if she isn't the best player herself.
    public static string? OfFinisher(Game match, Record best)
    {
        if (WinningPlay(match) is not { } play || play.Batter.memberId == best.TeamCharacter!.id) return null;
        string name = play.Batter.LastName;
        return (play.IsWalkOff(), play.IsHit()) switch
        {
            (true, true) => Localize.I.Format("MatchResultFinisherHit", name, HitOf(play)),
            (true, false) => Localize.I.Format("MatchResultFinisher", name),
            (false, true) => Localize.I.Format("MatchResultWinnerHit", name, play.InningNumber, HalfOf(play), NameOf(play)),
            _ => Localize.I.Format("MatchResultWinner", name, play.InningNumber, HalfOf(play)),
        };
    }

    /// The play that took the final lead late in the match.
    static IUsableAtBat? WinningPlay(Game match) => match.innings.SelectMany(half => half.atBats)
        .LastOrDefault(play => play.IsTakeLead() || play.IsOffenceReversed()) is { IsPlayerTurn: true, InningNumber: >= Late } play ? play : null;

    /// In Japanese, "2回" alone could also mean "twice".
    static string HalfOf(IUsableAtBat play) => Localize.I.Get(play.TopFlag ? "MatchFieldTop" : "MatchFieldBottom");

    static string TurnOf(IUsableAtBat hit) => hit switch
    {
        _ when hit.IsWalkOff() => Localize.I.Get("MatchResultDeedWalkOff"),
        _ when hit.IsOffenceReversed() => Localize.I.Get("MatchResultDeedTurned"),
        _ when hit.IsOffenceFirstPoint() => Localize.I.Get("MatchResultDeedFirst"),
        _ when hit.IsTakeLead() => Localize.I.Get("MatchResultDeedLead"),
        _ when hit.IsOffenceEqualized() => Localize.I.Get("MatchResultDeedTied"),
        _ when hit.IsPlayerTurn && hit.Point() == 1 && hit.IsHit() && !hit.IsHomeRun() && hit.ChanceGained() >= Precious =>
            Localize.I.Get("MatchResultDeedOneRun"),
        _ => "",
    };

    /// For example "Go-ahead double".
    public static string NameOf(IUsableAtBat hit) => TurnOf(hit) + KindOf(hit);

    /// For example "Two-run single".
    public static string HitOf(IUsableAtBat hit) =>
        (!hit.IsHomeRun() && hit.Point() > 1 ? Localize.I.Get($"MatchResultDeedRuns{hit.Point()}") : "") + KindOf(hit);

    static string KindOf(IUsableAtBat hit) => Localize.I.Get(hit.IsHomeRun() ? $"MatchResultDeedHomeRun{hit.Point()}"
        : hit.IsTriple() ? "MatchResultDeedTriple" : hit.IsDouble() ? "MatchResultDeedDouble" : hit.IsWalk() ? "MatchResultDeedWalk" : "MatchResultDeedSingle");
}
