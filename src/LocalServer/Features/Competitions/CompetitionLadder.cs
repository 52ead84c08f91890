using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The classes of the tournament and the points that they need, the same for all schools.
sealed class CompetitionLadder
{
    readonly List<CompetitionClass> classes;
    readonly int ranked, area, country;

    public CompetitionLadder(Model.Master.Competition competition)
    {
        classes = Master.CompetitionClass.GetAllClassByGroupId(competition.competitionClassGroupId);
        ranked = classes.Find(row => row.id == competition.rankingTargetStartCompetitionClassId)!.borderPoint;
        (area, country) = (Border(CompetitionRankingType.Area), Border(CompetitionRankingType.National));

        int Border(CompetitionRankingType stage) => classes.Find(row => row.RankingType == stage)!.borderPoint;
    }

    public CompetitionClass At(int points) => classes.FindLast(row => row.borderPoint <= points)!;

    public CompetitionClass FirstOfCountry => classes.Find(row => row.borderPoint == country)!;

    /// True for area classes, and for the last regional one.
    public bool IsBelowCountry(int points) => points < country && points >= classes.FindLast(row => row.borderPoint < area)!.borderPoint;

    /// 0 for the highest class.
    public int ToNext(int points) => classes.Find(row => row.borderPoint > points) is { } next ? next.borderPoint - points : 0;

    public IEnumerable<CompetitionClass> Between(int above, int upTo) => classes.Where(row => row.borderPoint > above && row.borderPoint <= upTo);

    /// The points that a school needs to advance in this table.
    public int BorderOf(CompetitionRankingType table) =>
        table switch { CompetitionRankingType.Local => ranked, CompetitionRankingType.Area => area, _ => country };

    /// The maximum number of points until the next stage begins.
    public int MostIn(CompetitionRankingType phase) => (phase == CompetitionRankingType.Local ? area : country) - 1;

    /// Applies a result. A school needs a place to enter the national classes, but can't lose it.
    public int Move(int points, int change, CompetitionRankingType phase, Func<bool> hasPlace)
    {
        int after = Math.Max(points + change, points >= country ? country : 0), most = MostIn(phase);
        return after <= most || points > most || phase == CompetitionRankingType.National && hasPlace() ? after : most;
    }
}
