namespace Quorvin.LocalServer;

/// Simulates the other schools in an event. The results depend on the round, the school and the hour, so they needn't be saved.
static class Contenders
{
    /// <param name="Strength">As shown in the table.</param>
    public readonly record struct Contender(OtherSchool School, int Strength, int Score);

    // The scores in a ranking, from the first place to the last.
    const double BestScore = 22000, Spread = 19000, Bend = 0.7;

    const double RankingLuck = 0.25, ScarecrowLuck = 0.08;

    /// The best school first.
    public static List<Contender> InRanking(Call c, EventRound round)
    {
        var schools = c.Content.OtherSchools.All.OrderByDescending(school => school.Strength * Luck(round, school, RankingLuck)).ToList();
        var (share, titles) = (ShareAt(round.Part(c.Now)), TitlesOf(c));
        return [.. schools.Select((school, place) =>
            new Contender(school, school.StrengthAfter(titles), (int)((BestScore - Spread * Math.Pow((double)place / (schools.Count - 1), Bend)) * share)))];
    }

    /// The best school first. The feather class only has schools that are weak enough.
    public static List<Contender> AtScarecrow(Call c, EventRound round, bool feather)
    {
        var plan = c.Content.Record<EventPlan>().scarecrow;
        var (share, titles) = (ShareAt(round.Part(c.Now)), TitlesOf(c));
        return
        [
            .. from school in c.Content.OtherSchools.All
                let strength = school.StrengthAfter(titles)
                where !feather || strength <= plan.strongestFeather
                let score = (int)(Between(plan.others, strength) * Luck(round, school, ScarecrowLuck) * share)
                orderby score descending
                select new Contender(school, strength, score),
        ];
    }

    /// A new title makes the other schools stronger only from the next month on.
    static int TitlesOf(Call c) => c.Save.Competitions.TitlesBefore(CompetitionMonth.Now(c).Number);

    /// The fraction of their final result after a part of the time. Most of it is reached early.
    public static double ShareAt(double part) => 1 - Math.Pow(1 - part, 3);

    public static int RankOf(IEnumerable<Contender> others, int score) => score == 0 ? 0 : 1 + others.Count(other => other.Score > score);

    /// A factor around 1 that differs from it by this much at most.
    static double Luck(EventRound round, OtherSchool school, double most) => 1 + most * (2 * Lot(round, school.Id) - 1);

    /// A fixed random number from 0 to 1.
    public static double Lot(EventRound round, int school, int about = 0)
    {
        ulong mixed = (ulong)round.Event << 56 ^ (ulong)round.Number << 40 ^ (ulong)about << 32 ^ (uint)school;
        mixed = (mixed ^ mixed >> 30) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ mixed >> 27) * 0x94D049BB133111EB;
        return ((mixed ^ mixed >> 31) >> 11) / (double)(1UL << 53);
    }

    static double Between(int[][] points, int strength)
    {
        int next = Math.Clamp(Array.FindIndex(points, point => point[0] >= strength), 1, points.Length - 1);
        var (from, to) = (points[next - 1], points[next]);
        return from[1] + (double)(to[1] - from[1]) * (Math.Clamp(strength, from[0], to[0]) - from[0]) / (to[0] - from[0]);
    }
}
