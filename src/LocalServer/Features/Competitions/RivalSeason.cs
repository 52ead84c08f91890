using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// Simulates the other schools in one tournament. The results depend only on the player's school and the month, so they needn't be saved.
sealed class RivalSeason
{
    const int MatchesADay = 5, FirstMatch = 4, BetweenMatches = 3; // the last match begins in the evening
    const int AtWin = 55, AtLoss = -10, AtLateLoss = -20, MostBehind = 500;
    const double Draws = 0.08, Certainty = 6.5; // the same as in the match scripts
    const double FormADay = 0.015, MostForm = 0.1;

    readonly CompetitionMonth month;
    readonly CompetitionLadder ladder;
    readonly Random random;
    readonly Rival[] rivals;
    readonly Dictionary<int, Rival[]> regions, areas;
    List<Standing> table = [];
    int hour;

    sealed class Rival(OtherSchool school, int strength, CompetitionArea area)
    {
        public OtherSchool School => school;
        public CompetitionArea Area => area;
        public int Points { get; set; }
        public double Form { get; set; } = 1;
        public double Strength => strength * Form;
    }

    public RivalSeason(IEnumerable<OtherSchool> schools, CompetitionMonth month, CompetitionLadder ladder, long seed, int titles)
    {
        (this.month, this.ladder) = (month, ladder);
        random = new((int)((seed * 7919 + month.Number) % int.MaxValue));
        int mapping = Master.Competition.Get(month.Id)!.competitionAreaMappingGroupId;
        rivals = [.. schools.Select(school => new Rival(school, school.StrengthAfter(titles), Master.CompetitionAreaMapping.GetArea(mapping, school.Region)!))];
        regions = rivals.GroupBy(rival => rival.School.Region).ToDictionary(region => region.Key, region => region.ToArray());
        areas = rivals.GroupBy(rival => rival.Area.id).ToDictionary(area => area.Key, area => area.ToArray());
    }

    /// The number of simulated hours.
    public int Hours => hour;

    /// The table after a number of hours. It can only move forward.
    public List<Standing> After(int hours)
    {
        if (hour == hours && table.Count > 0) return table;
        for (; hour < hours; hour++) Play();
        return table = [.. rivals.Select(rival => new Standing(rival.School, (int)rival.Strength, rival.Points))];
    }

    void Play()
    {
        int time = hour % TimeSpan.HoursPerDay;
        var phase = month.PhaseAt(month.Start + hour * TimeSpan.SecondsPerHour);
        for (int i = 0; i < rivals.Length; i++)
        {
            var rival = rivals[i];
            if (time == 0) rival.Form = Math.Clamp(rival.Form + (2 * random.NextDouble() - 1) * FormADay, 1 - MostForm, 1 + MostForm);
            // The schools play at different hours, so that the table changes all day.
            int match = time - FirstMatch - i % BetweenMatches;
            if (match < 0 || match % BetweenMatches != 0 || match / BetweenMatches >= MatchesADay) continue;
            int change = Result(rival, Opponent(rival, phase));
            if (change != 0) rival.Points = ladder.Move(rival.Points, change, phase, () => HasPlace(rival));
        }
    }

    Rival Opponent(Rival rival, CompetitionRankingType phase)
    {
        var others = phase switch
        {
            CompetitionRankingType.Local => regions[rival.School.Region],
            CompetitionRankingType.Area => areas[rival.Area.id],
            _ => Array.FindAll(rivals, other => other.Points >= rival.Points - MostBehind),
        };
        // A school can't play against itself, but the best one may be alone in its class.
        if (others.Length == 1) others = rivals;
        Rival other;
        do other = others[random.Next(others.Length)];
        while (other == rival);
        return other;
    }

    int Result(Rival own, Rival other)
    {
        double lot = random.NextDouble();
        if (lot < Draws) return 0;
        bool wins = (lot - Draws) / (1 - Draws) < 1 / (1 + Math.Pow(other.Strength / own.Strength, Certainty));
        return wins ? AtWin : own.Points < ladder.BorderOf(CompetitionRankingType.Area) ? AtLoss : AtLateLoss;
    }

    bool HasPlace(Rival rival) =>
        Standing.HasPlace(rival.Points, regions[rival.School.Region].Select(other => other.Points),
            areas[rival.Area.id].Select(other => other.Points), rival.Area);
}
