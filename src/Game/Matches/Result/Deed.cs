using Quorvin.Match.Data;
using Record = Quorvin.Match.Data.RecordCalculator.Record;

namespace Quorvin.Scene.MatchResult;

/// What the best performer is proud of, in one line.
public static class Deed
{
    const int ManyStrikeouts = 5;

    // Of the chance to win. One more run in a rout is nothing to speak of.
    const double Precious = 0.08;

    /// A batter's is the hit that ended the match, else her biggest home run, which her figures name below it, else what has helped most to win, or all her runs
    /// where several hits have brought them. Null if there is none.
    public static string? Of(Game match, Record record)
    {
        // The team is proud enough of a no-hitter.
        if (record.ShinesOnMound && match.Record.IsShutout(record)) return record.HitsAllowed == 0 ? null : Localize.I.Format("MatchResultDeedShutout", record.HitsAllowed);
        if (record.ShinesOnMound)
            return record.Strikeouts >= ManyStrikeouts ? Localize.I.Format("MatchResultDeedStrikeouts", record.Strikeouts)
                : Localize.I.Format(record.RunsAllowed == 0 ? "MatchResultDeedScoreless" : "MatchResultDeedHeld", record.InningsInWords, record.RunsAllowed);
        var best = match.innings.Where(half => half.isPlayerTurn).SelectMany(half => half.atBats)
            .Where(atBat => atBat.Batter.memberId == record.TeamCharacter!.id && atBat.IsHit() && atBat.IsOffenceScored())
            .MaxBy(atBat => (atBat.IsWalkOff(), atBat.IsHomeRun() ? atBat.Point() : 0, atBat.ChanceGained()));
        return best == null ? null
            : record.Rbi > Math.Max(1, best.Point()) && !best.IsWalkOff() && !best.IsHomeRun() ? Localize.I.Format("MatchResultDeedBattedIn", record.Rbi)
            : Localize.I.Format("MatchResultDeed", best.InningNumber, TurnOf(best), HitOf(best));
    }

    /// Who has ended the match, where that wasn't the best performer herself.
    public static string? OfFinisher(Game match, Record best) =>
        match.innings is [.., { atBats: [.., var last] }] && last.IsWalkOff() && last.Batter.memberId != best.TeamCharacter!.id
            ? Localize.I.Format(last.IsHit() ? "MatchResultFinisherHit" : "MatchResultFinisher", last.Batter.LastName, last.IsHit() ? HitOf(last) : "") : null;

    static string TurnOf(IUsableAtBat hit) => hit switch
    {
        _ when hit.IsWalkOff() => Localize.I.Get("MatchResultDeedWalkOff"),
        _ when hit.IsOffenceReversed() => Localize.I.Get("MatchResultDeedTurned"),
        _ when hit.IsOffenceFirstPoint() => Localize.I.Get("MatchResultDeedFirst"),
        _ when hit.IsTakeLead() => Localize.I.Get("MatchResultDeedLead"),
        _ when hit.IsOffenceEqualized() => Localize.I.Get("MatchResultDeedTied"),
        _ when hit.IsPlayerTurn && hit.Point() == 1 && hit.IsHit() && !hit.IsHomeRun() && hit.ChanceGained() >= Precious => Localize.I.Get("MatchResultDeedOneRun"),
        _ => "",
    };

    /// "Go-ahead double".
    public static string NameOf(IUsableAtBat hit) => TurnOf(hit) + KindOf(hit);

    /// "Two-run single".
    public static string HitOf(IUsableAtBat hit) => (!hit.IsHomeRun() && hit.Point() > 1 ? Localize.I.Get($"MatchResultDeedRuns{hit.Point()}") : "") + KindOf(hit);

    static string KindOf(IUsableAtBat hit) => Localize.I.Get(hit.IsHomeRun() ? $"MatchResultDeedHomeRun{hit.Point()}"
        : hit.IsTriple() ? "MatchResultDeedTriple" : hit.IsDouble() ? "MatchResultDeedDouble" : hit.IsWalk() ? "MatchResultDeedWalk" : "MatchResultDeedSingle");
}
