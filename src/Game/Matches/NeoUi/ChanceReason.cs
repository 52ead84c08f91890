namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Data;

/// Why the cards show clearly more or less than those of the batter before.
public static class ChanceReason
{
    // In percent. What changes less nobody asks about.
    const int Least = 10;

    // The same where the field has become worse and the chance better, or the other way round.
    const int Surprising = 5;

    // Of the batter's chance to get on base.
    const float LeastSway = 0.03f;

    /// "Harder with a weak hitter up".
    public static string Lowered(string by) => Localize.I.Format("MatchOutlookDown", Localize.I.Get($"MatchOutlookBy{by}"));

    /// The strongest reason, in a few words. Null where hardly anything has changed.
    public static string? For(ShownChance last, ShownChance now)
    {
        int change = now.Chance.Before - last.Chance.Before, way = Math.Sign(change), side = now.Chance.Aim.IsKeptAway ? -1 : 1;
        MatchMoment moment = now.Moment, before = last.Moment;
        if (Math.Abs(change) < ((moment.RunnerCount - before.RunnerCount) * way * side < 0 && moment.Outs == before.Outs ? Surprising : Least)) return null;
        double outs = PartOf(moment with { Outs = before.Outs }), runners = PartOf(moment with { Runners = before.Runners });
        double both = PartOf(moment with { Outs = before.Outs, Runners = before.Runners });
        // After a run of the rivals nobody wants to hear that the next one has become less likely.
        if (now.Chance.Aim.IsKeptAway && way > 0 && moment.Lead > before.Lead && runners >= outs) return null;
        // Whoever has the same grades and still changes it has others behind her.
        string reason = (change * way - both > both ? People() ?? Field() : Field() ?? People()) ?? Localize.I.Get(way == side ? "MatchOutlookByStrongerOrder" : "MatchOutlookByWeakerOrder");
        return Localize.I.Format(way > 0 ? "MatchOutlookUp" : "MatchOutlookDown", reason);

        // What the field has added to the change since then, in percent.
        double PartOf(MatchMoment then) => 100 * (moment.ChanceOf(now.Chance.Aim.Runs) - then.ChanceOf(now.Chance.Aim.Runs)) * side * way;

        string? Field()
        {
            if (Math.Max(outs, runners) <= 0) return null;
            int more = moment.RunnerCount - before.RunnerCount;
            if (outs <= runners && way == side) return Localize.I.Get(more > 0 ? "MatchOutlookByMoreRunners" : "MatchOutlookByRunners");
            if (outs <= runners && moment.Lead > before.Lead) return Localize.I.Get("MatchOutlookByRun");
            if (outs <= runners && more < 0) return Localize.I.Get("MatchOutlookByFewerRunners");
            return moment.Outs == before.Outs ? null : Localize.I.Format("MatchOutlookByOuts", moment.Outs);
        }

        string? People()
        {
            int threat = way * side;      // the batter has become one, or less of it
            // What no longer helps the other side has only ended.
            var (sway, key) = now.Sway.Zip(last.Sway, (here, there) => ((here - there) * threat, Lasts: here * threat > 0))
                .Zip([("TiredPitcher", "FreshPitcher"), ("Momentum", "Momentum"), ("Call", "NoCall")], (part, keys) => (part.Item1, part.Lasts ? keys.Item1 : keys.Item2)).DefaultIfEmpty().MaxBy(part => part.Item1);
            string? order = (key == "Call" ? now : last).RivalOrder;
            return sway >= LeastSway && key switch { "Momentum" => NeoTideMeterDisplay.IsKnown, "Call" or "NoCall" => order != null, _ => true }
                ? Localize.I.Format($"MatchOutlookBy{key}", order ?? "")
                : now.Rank == last.Rank || now.Rank > last.Rank != threat > 0 ? null
                : Localize.I.Get(threat > 0 ? "MatchOutlookByStrongerBatter" : "MatchOutlookByWeakerBatter");
        }
    }
}
