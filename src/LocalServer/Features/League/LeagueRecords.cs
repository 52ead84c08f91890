/*
 * Adds up results and player values per level in the dictionary it is given, which belongs to the
 * saved state. Note must have run for a level before Of can read it; Settle does so before a set
 * or boss result asks for the statistics.
 */
using Quorvin.Match.NeoLogic.LuaData;

namespace Quorvin.LocalServer;

/// The school's results on each level, and the most valuable players.
sealed class LeagueRecords(Dictionary<int, LeagueRecord> levels)
{
    const int RunsAllowed = -3, OutsOfInning = 3;

    public LeagueMatchCareerStatistic All => new()
    {
        careerStatistic = [.. Master.LeagueMatchLevel.OrderBy(level => level.level).Where(level => levels.ContainsKey(level.id)).Select(level => Of(level.id))],
    };

    public LeagueMatchCareerStatisticElement Of(int level)
    {
        // Throws for a level without a record, which is why All filters first. MaxBy also needs at
        // least one entry in each dictionary.
        var record = levels[level];
        return new()
        {
            leagueMatchLevelId = level,
            winCount = record.wins,
            loseCount = record.losses,
            drawCount = record.draws,
            heroines = new()
            {
                fielderCharacterId = record.fielders.MaxBy(girl => girl.Value).Key,
                pitcherCharacterId = record.pitchers.MaxBy(girl => girl.Value).Key,
            },
        };
    }

    public void Note(int level, MatchOutcome outcome)
    {
        if (!levels.TryGetValue(level, out var record)) levels[level] = record = new();
        if (outcome.Won) record.wins++;
        else if (outcome.Drawn) record.draws++;
        else record.losses++;
        // Pitchers come first, because a girl who has ever pitched on this level gets no more
        // points as a fielder.
        foreach (var line in outcome.Lines.characterPitcherResults) Add(record.pitchers, line.characterId, ValueOf(line));
        foreach (var line in outcome.Lines.characterFielderResults.Where(line => !record.pitchers.ContainsKey(line.characterId)))
            Add(record.fielders, line.characterId, ValueOf(line));
    }

    static void Add(Dictionary<int, int> points, int girl, int more) => points[girl] = points.GetValueOrDefault(girl) + more;

    /// <summary>
    /// A home run that is also counted as a hit and brings in two runs is worth 1 + 3 + 2 = 6.
    /// </summary>
    static int ValueOf(FielderResult line) =>
        line.hits + line.twoBaseHits + 2 * line.threeBaseHits + 3 * line.homeruns + line.runsBattedIn + line.fourball + line.stolenBases - line.errors;

    /// <summary>
    /// Seven innings and one out, with six strikeouts and two runs, give 21 + 1 + 6 - 6 = 22. The
    /// value can be negative.
    /// </summary>
    static int ValueOf(PitcherResult line) => OutsOfInning * line.inningsPitched + line.outInInning + line.strikeouts + RunsAllowed * line.runs;
}
