/*
 * Builds the ranking that the player sees from the simulated schools and the player's own score.
 * Of puts the player into the sorted list as a null entry, then cuts out the top and the
 * surroundings. Line turns each place into a full line with the school's team, and Filled does the
 * part that is the same for both kinds of school.
 */
namespace Quorvin.LocalServer;

/// The tables with the school's place among the others.
static class Boards
{
    const int Top = 30, Around = 5;

    public static RankingRecord Of(Call c, List<Contenders.Contender> others, int score)
    {
        // The rank is 0 without any points; the player then appears in neither list.
        int rank = Contenders.RankOf(others, score);
        var record = new RankingRecord { userInfo = new() { ranked = rank, rankingScore = score } };
        // In a tie, the player's school comes first.
        List<Contenders.Contender?> all = [.. others];
        // The index fits only if the others are sorted with the best score first.
        if (rank > 0) all.Insert(rank - 1, null);
        // Places can occur in both lists, so each line is built once and shared.
        var lines = new Dictionary<int, RankingRecord.Ranking>();
        record.topRanking = [.. Enumerable.Range(0, Math.Min(Top, all.Count)).Select(Line)];
        if (rank > 0)
        {
            // Rank 12 shows the ranks 7 to 17, while rank 3 shows only 1 to 8, as the list can't
            // begin before the first place.
            int first = Math.Max(0, rank - 1 - Around);
            record.userAroundRanking = [.. Enumerable.Range(first, Math.Min(all.Count, rank + Around) - first).Select(Line)];
        }
        return record;

        RankingRecord.Ranking Line(int place) => lines.TryGetValue(place, out var line) ? line : lines[place] = all[place] is { } other ? LineOf(c, other)
            : OwnLine(c, score);
    }

    static RankingRecord.Ranking LineOf(Call c, Contenders.Contender other)
    {
        var order = c.Content.OtherSchools.TeamOf(other.School, other.Strength);
        return Filled(new() { userId = (ulong)other.School.Id, rankingScore = other.Score, schoolName = other.School.Name, schoolSuffix = other.School.Suffix },
            order);
    }

    static RankingRecord.Ranking OwnLine(Call c, int score)
    {
        var user = c.Save.User;
        return Filled(new()
        {
            userId = user.id,
            youthRank = user.youthRank,
            rankingScore = score,
            schoolName = user.schoolName,
            schoolSuffix = user.schoolSuffix,
            EpithetId = user.epithetId,
        }, Orders.Of(c));
    }

    static RankingRecord.Ranking Filled(RankingRecord.Ranking line, MatchDetailOrder order)
    {
        (line.teamGradeScore, line.members, line.emblems, line.buddyAchievements, line.teamSkill) =
            (order.teamGradeScore, order.characters, order.emblems, order.buddyAchievements, order.teamSkill);
        line.captainMasterId = (ulong)(order.GetCaptain()?.skinCharacterId ?? 0);
        return line;
    }
}
