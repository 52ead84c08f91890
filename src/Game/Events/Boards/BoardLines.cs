namespace Quorvin.Scene;

/// Converts the server's data about schools to the lines of a board.
public static class BoardLines
{
    /// Sorted by score. Among equal scores, the player's school comes first.
    public static RankingBoardItem.Data[] Of(RankingRecord.Ranking[] schools, int baseRank, bool fromOwn)
    {
        ulong us = Player.User.User?.id ?? 0;
        RankingBoardItem.Data[] lines =
        [
            .. schools.OrderByDescending(school => school.rankingScore).ThenByDescending(school => school.userId == us)
                .Select(school => new RankingBoardItem.Data
                {
                    Score = school.rankingScore, IsOwn = school.userId == us, TeamGradeScore = school.teamGradeScore,
                    SchoolName = school.schoolName, SchoolSuffix = school.schoolSuffix, CaptainId = (int)school.captainMasterId,
                    EpithetId = school.EpithetId, EnemyOrder = OrderOf(school),
                }),
        ];
        CalculateRank(lines, baseRank, fromOwn ? Array.FindIndex(lines, line => line.IsOwn) : 0);
        return lines;
    }

    /// Equal scores share a rank, and the next one takes that of its place: 1, 2, 2, 4.
    /// <param name="baseRank">That of the line at <paramref name="baseIndex"/>.</param>
    public static void CalculateRank(IReadOnlyList<RankingBoardItem.Data> data, int baseRank, int baseIndex)
    {
        if (baseIndex < 0 || baseIndex >= data.Count)
        {
            if (data.Count > 0) Log.Warning($"The board has no line {baseIndex}");
            return;
        }
        int first = baseRank - data.Take(baseIndex).Count(line => line.Score != data[baseIndex].Score);
        for (int i = 0; i < data.Count; i++) data[i].Rank = i > 0 && data[i].Score == data[i - 1].Score ? data[i - 1].Rank : first + i;
    }

    static MatchDetailOrder OrderOf(RankingRecord.Ranking school)
    {
        var captain = school.members.Find(member => member.isCaptain);
        return new()
        {
            teamGradeScore = school.teamGradeScore, characters = school.members, captainId = captain?.id ?? 0,
            captainSkills = [.. captain?.trustNodeCaptainSkills.Select(skill => skill.skillId) ?? []],
            emblems = school.emblems, buddyAchievements = school.buddyAchievements, teamSkill = school.teamSkill, isPvp = true,
        };
    }
}
