using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The classes of the tournament and the way up. It is the same for all schools.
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

    /// An area class, or the last before them.
    public bool IsBelowCountry(int points) => points < country && points >= classes.FindLast(row => row.borderPoint < area)!.borderPoint;

    /// 0 at the top.
    public int ToNext(int points) => classes.Find(row => row.borderPoint > points) is { } next ? next.borderPoint - points : 0;

    public IEnumerable<CompetitionClass> Between(int above, int upTo) => classes.Where(row => row.borderPoint > above && row.borderPoint <= upTo);

    /// The points with which a school stands in this table.
    public int BorderOf(CompetitionRankingType table) =>
        table switch { CompetitionRankingType.Local => ranked, CompetitionRankingType.Area => area, _ => country };

    /// No school holds more as long as the next stage hasn't begun.
    public int MostIn(CompetitionRankingType phase) => (phase == CompetitionRankingType.Local ? area : country) - 1;

    /// Where a result leads. The country takes only who has earned a place there; whoever is in stays.
    public int Move(int points, int change, CompetitionRankingType phase, Func<bool> hasPlace)
    {
        int after = Math.Max(points + change, points >= country ? country : 0), most = MostIn(phase);
        return after <= most || points > most || phase == CompetitionRankingType.National && hasPlace() ? after : most;
    }
}
