using System.Globalization;

namespace Quorvin.LocalServer;

/// The tables for the match scripts, in the groups that are needed at the start of a match.
public sealed class Playbook(Func<string, Csv> table)
{
    public IReadOnlyDictionary<int, SkillEffect[]> SkillEffects { get; } = Rows(table("skill-effects"), "skillId", row =>
        new SkillEffect(row("trigger"), Number(row("probability")), row("attribute"), Number(row("value"))));

    public IReadOnlyDictionary<int, TacticRow> Tactics { get; } = Rows(table("tactics"), "id", row => (
        Tactic: new TacticRow
        {
            id = Number(row("id")), groupId = Number(row("groupId")), cost = Number(row("cost")), timing = row("timing"), target = row("target"),
            substitution = bool.Parse(row("substitution")), tidalCost = Number(row("tidalCost")), tidalEffectExit = bool.Parse(row("tidalEffectExit")),
            tidalForce = Number(row("tidalForce")),
        },
        Effect: new TacticEffect(row("attribute"), Number(row("value")), Number(row("tidalValue")))))
        .ToDictionary(rows => rows.Key, rows => rows.Value[0].Tactic with
        {
            effects = [.. rows.Value.Select(row => row.Effect).Where(effect => effect.attribute != "")],
        });

    public IReadOnlyDictionary<int, TacticArt[]> Arts { get; } = Rows(table("tactic-arts"), "characterId", row =>
        new TacticArt(Number(row("characterId")), Number(row("groupId")), row("attribute"), Number(row("value"))));

    public IReadOnlyDictionary<int, TideBreak[]> TideBreaks { get; } = Rows(table("tide-breaks"), "characterId", row =>
        new TideBreak(Number(row("characterId")), row("target"), row("attribute"), Number(row("value"))));

    public sealed record SkillEffect(string trigger, int probability, string attribute, int value);
    public sealed record TacticEffect(string attribute, int value, int tidalValue);
    public sealed record TacticArt(int characterId, int groupId, string attribute, int value);
    public sealed record TideBreak(int characterId, string target, string attribute, int value);

    public sealed record TacticRow
    {
        const int LeastAdvised = 2, MostAdvised = 4;
        const double AdvisedAgain = 0.85;

        public int id, groupId, cost, tidalCost, tidalForce, saved; // saved: the player's discount; negative if she pays more
        public string timing = "", target = "";
        public double again = 1; // the factor for its effect each time the opponents have seen it, if it is the order in the notes
        public bool substitution, tidalEffectExit, scouted;
        public TacticEffect[] effects = [];

        /// The version for the notes on the opponent. It costs no more than an inning brings, but is never free. It is strong
        /// until the opponents have seen it, so the player should save it for an important moment.
        public TacticRow Advised()
        {
            int less = cost - Math.Clamp(cost, LeastAdvised, MostAdvised);
            return this with { scouted = true, again = AdvisedAgain, cost = cost - less, tidalCost = tidalCost - less, saved = less };
        }
    }

    static Dictionary<int, T[]> Rows<T>(Csv table, string key, Func<Func<string, string>, T> read) => table.Rows
        .Select(row => (Func<string, string>)(column => row.Fields[Array.IndexOf(table.Columns, column)]))
        .GroupBy(row => Number(row(key)), read).ToDictionary(rows => rows.Key, rows => rows.ToArray());

    static int Number(string text) => text == "" ? 0 : int.Parse(text, CultureInfo.InvariantCulture);
}
