using System.Numerics;
using Quorvin.Dialog.TeamSkillInformation;
using Quorvin.Model;
using Quorvin.Model.Enum;
using Quorvin.Model.Master;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Scene.OrderFormation.Logic;

using BattingGroup = TeamSkillElementBattingOrder.TargetBattingOrderType;
using FieldGroup = TeamSkillPosition.TargetPositionType;

/// What a team earns together. The same groups come again and again while teams are compared, so each is reckoned once.
/// The nine stand in the order of their positions, and sets of them are bits.
sealed class GroupBonuses
{
    const int Nine = (1 << MyOrder.StartingMemberOrderMax) - 1, BattersOfGroup = 3;

    static readonly FieldGroup[] FieldGroups = [FieldGroup.Infielder, FieldGroup.Outfielder, FieldGroup.CenterLine];
    static readonly BattingGroup[] BattingGroups = [BattingGroup.Lead, BattingGroup.Cleanup, BattingGroup.Bottom];
    static readonly int[] Trios = [.. Enumerable.Range(0, Nine + 1).Where(trio => BitOperations.PopCount((uint)trio) == BattersOfGroup)];

    readonly TeamSkillTables tables = TeamSkillTables.Current;
    readonly int defence = SharedConstants.I.statusType.defence;
    readonly int firstRank = TeamSkillOracle.BonusStartRank;

    /// What all bonuses are worth at a rank, besides the one for nine of an element.
    readonly int[] most;

    readonly Dictionary<(TeamSkillBonusType Bonus, int Rank, int, int, int, int), int> known = [];

    public GroupBonuses() => most =
    [
        .. Enumerable.Range(0, TeamSkillOracle.MaxRank + 2).Select(rank => (Manager.Master.TeamSkillRank.GetByRank(rank)?.GradePoint ?? 0)
            + BattingGroups.Sum(group => Manager.Master.TeamSkillElementBattingOrder.GetByRankAndElement(0, group, rank)?.GradePoint ?? 0)
            + FieldGroups.Sum(group => Manager.Master.TeamSkillPosition.GetByPositionAndRank(group, rank)?.GradePoint ?? 0)
            + (Manager.Master.TeamSkillPitcher.GetByRank(rank)?.GradePoint ?? 0)),
    ];

    /// How much more a team of that rank can earn when one girl changes.
    public int RoomFor(int rank, int points) => Math.Max(most[rank], most[rank + 1]) - points;

    public int RankOf(List<ITeamMember> team) => TeamSkillOracle.CalculateRank(team, tables.Ranks);

    /// So many of a team have to be as strong as that for a rank.
    public (int Count, int EvaluationScore) NeededFor(int rank) =>
        tables.Ranks.FirstOrDefault(row => row.rank == rank) is { } row ? (row.requireCharacterCount, row.requireEvaluationScore) : (0, 0);

    /// So many of the bench have to be of the nine's element, too, for the best that they can earn with it.
    public int BenchFor(Element element, int rank) =>
        tables.Elements.Where(row => row.element == (int)element && row.rank <= rank).Select(row => row.addBenchCount).DefaultIfEmpty().Max();

    /// With the best batting order that there is for them.
    public int PointsOf(List<ITeamMember> team, Contender[] nine, List<Contender> bench, int rank)
    {
        int points = Manager.Master.TeamSkillRank.GetByRank(rank)?.GradePoint ?? 0;
        if (rank < firstRank) return points;
        points += MostOfBatting(nine, rank);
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

    /// Who bats in each third of the order: those who earn most there, and of such orders the one that is liked best.
    public int[] BattingThirds(Contender[] nine, int rank, Func<int[], int> liking) =>
    (
        from lead in Trios
        from cleanup in Trios
        where (lead & cleanup) == 0
        let thirds = new[] { lead, cleanup, Nine & ~lead & ~cleanup }
        select (Thirds: thirds, Worth: (BattingGroups.Zip(thirds, (third, trio) => OfBatters(third, nine, trio, rank)).Sum(), liking(thirds)))
    ).MaxBy(order => order.Worth).Thirds;

    int MostOfBatting(Contender[] nine, int rank)
    {
        var trios = Array.FindAll(Trios, trio => AreOfOneElement(nine, trio));
        if (trios.Length == 0) return 0;
        int[][] points = Array.ConvertAll(BattingGroups, group => Array.ConvertAll(trios, trio => OfBatters(group, nine, trio, rank)));
        return Most(0, 0);

        int Most(int group, int taken)
        {
            if (group == points.Length) return 0;
            int most = Most(group + 1, taken);
            for (int i = 0; i < trios.Length; i++)
                if ((trios[i] & taken) == 0 && points[group][i] > 0) most = Math.Max(most, points[group][i] + Most(group + 1, taken | trios[i]));
            return most;
        }
    }

    static bool AreOfOneElement(Contender[] nine, int trio)
    {
        var first = nine[BitOperations.TrailingZeroCount(trio)].Element;
        for (int rest = trio & (trio - 1); rest != 0; rest &= rest - 1)
            if (nine[BitOperations.TrailingZeroCount(rest)].Element != first) return false;
        return true;
    }

    int OfBatters(BattingGroup group, Contender[] nine, int trio, int rank)
    {
        if (!AreOfOneElement(nine, trio)) return 0;
        int second = trio & (trio - 1), third = second & (second - 1);
        var (a, b, c) = (nine[BitOperations.TrailingZeroCount(trio)], nine[BitOperations.TrailingZeroCount(second)],
            nine[BitOperations.TrailingZeroCount(third)]);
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
