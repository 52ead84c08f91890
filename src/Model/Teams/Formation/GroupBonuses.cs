using Quorvin.Dialog.TeamSkillInformation;
using Quorvin.Model;
using Quorvin.Model.Enum;
using Quorvin.Model.Master;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Scene.OrderFormation.Logic;

using BattingGroup = TeamSkillElementBattingOrder.TargetBattingOrderType;
using FieldGroup = TeamSkillPosition.TargetPositionType;

/// The bonuses of a team. The same groups occur repeatedly while teams are compared, so the
/// results are cached. The nine are in the order of their positions.
sealed class GroupBonuses
{
    static readonly FieldGroup[] FieldGroups = [FieldGroup.Infielder, FieldGroup.Outfielder, FieldGroup.CenterLine];
    static readonly BattingGroup[] BattingGroups = [BattingGroup.Lead, BattingGroup.Cleanup, BattingGroup.Bottom];

    readonly TeamSkillTables tables = TeamSkillTables.Current;
    readonly int defence = SharedConstants.I.statusType.defence;
    readonly int firstRank = TeamSkillOracle.BonusStartRank;

    /// The maximum value of all bonuses at a rank, except for the one for nine girls with the same element.
    readonly int[] most;

    readonly Dictionary<(TeamSkillBonusType Bonus, int Rank, int, int, int, int), int> known = [];

    public GroupBonuses() => most =
    [
        .. Enumerable.Range(0, TeamSkillOracle.MaxRank + 2).Select(rank => (Manager.Master.TeamSkillRank.GetByRank(rank)?.GradePoint ?? 0)
            + BattingGroups.Sum(group => Manager.Master.TeamSkillElementBattingOrder.GetByRankAndElement(0, group, rank)?.GradePoint ?? 0)
            + FieldGroups.Sum(group => Manager.Master.TeamSkillPosition.GetByPositionAndRank(group, rank)?.GradePoint ?? 0)
            + (Manager.Master.TeamSkillPitcher.GetByRank(rank)?.GradePoint ?? 0)),
    ];

    /// How much the bonuses of a team with that rank can rise when one girl is replaced.
    public int RoomFor(int rank, int points) => Math.Max(most[rank], most[rank + 1]) - points;

    public int RankOf(List<ITeamMember> team) => TeamSkillOracle.CalculateRank(team, tables.Ranks);

    /// The number of members that have to reach a certain strength for a rank.
    public (int Count, int EvaluationScore) NeededFor(int rank) =>
        tables.Ranks.FirstOrDefault(row => row.rank == rank) is { } row ? (row.requireCharacterCount, row.requireEvaluationScore) : (0, 0);

    /// The number of girls on the bench that need the same element for the highest bonus.
    public int BenchFor(Element element, int rank) =>
        tables.Elements.Where(row => row.element == (int)element && row.rank <= rank).Select(row => row.addBenchCount).DefaultIfEmpty().Max();

    /// Without the bonuses for the batting order.
    public int PointsOf(List<ITeamMember> team, Contender[] nine, List<Contender> bench, int rank)
    {
        int points = Manager.Master.TeamSkillRank.GetByRank(rank)?.GradePoint ?? 0;
        if (rank < firstRank) return points;
        foreach (var group in FieldGroups)
            points += OfFielders(group, rank, Array.ConvertAll(TeamSkillOracle.GetTargetPosition(group), position => nine[(int)position - 1]));
        if (bench.Find(girl => girl.Place == Position.Index.Receiver) is { } relief)
            points += OfPitchers(nine[0], relief, bench.Find(girl => girl.Place == Position.Index.Closer), rank);
        if (Array.TrueForAll(nine, girl => girl.Element == nine[0].Element))
            points += Manager.Master.TeamSkillElementCount.GetByElementBonusData(
                TeamSkillOracle.CalculateElementRank(team, rank, tables.Elements))?.GradePoint ?? 0;
        return points;
    }

    public int OfPitchers(Contender starter, Contender relief, Contender? closer, int rank) =>
        Known(TeamSkillBonusType.Pitcher, rank, starter, relief, closer, null, () => Manager.Master.TeamSkillPitcher.GetByRank(
            TeamSkillOracle.CalculatePitcherRank(closer == null ? [starter, relief] : [starter, relief, closer], rank, tables.Pitchers))?.GradePoint);

    /// <param name="third">The third of the batting order, starting at 0.</param>
    public int OfBatters(int third, Contender a, Contender b, Contender c, int rank)
    {
        if (a.Element != b.Element || a.Element != c.Element) return 0;
        var group = BattingGroups[third];
        return Known(group.ToBonusType()!.Value, rank, a, b, c, null, () => Manager.Master.TeamSkillElementBattingOrder.GetByElementBonusData(group,
            TeamSkillOracle.RankOfBatters([a, b, c], group, rank, tables.BattingOrders))?.GradePoint);
    }

    int OfFielders(FieldGroup group, int rank, Contender[] fielders) =>
        Known(group.ToBonusType()!.Value, rank, fielders[0], fielders[1], fielders[2], fielders.ElementAtOrDefault(3),
            () => Manager.Master.TeamSkillPosition.GetByPositionAndRank(group,
                TeamSkillOracle.CalculatePositionRank(fielders, group, rank, tables.Positions, defence))?.GradePoint);

    int Known(TeamSkillBonusType bonus, int rank, Contender a, Contender b, Contender? c, Contender? d, Func<int?> reckon)
    {
        var key = (bonus, rank, a.Key, b.Key, c?.Key ?? 0, d?.Key ?? 0);
        if (!known.TryGetValue(key, out int points)) known[key] = points = reckon() ?? 0;
        return points;
    }
}
