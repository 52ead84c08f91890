/*
 * Calculates the base rank of a line-up and, limited by it, four bonuses for offense and four for
 * defense. GetAffectTeamSkillInformation is the entry: its overloads drop empty cells, add the
 * current tables and pass everything on to the last one, which calls a Calculate method for each
 * bonus. These methods first check that the needed places are filled, then let Best pick the
 * highest table row whose conditions are met. No state is kept between calls, so the last overload
 * also works with other members and tables. GetBonusTypeDiff compares two finished results.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model.TeamSkill;

using TargetBattingOrderType = TeamSkillElementBattingOrder.TargetBattingOrderType;
using TargetPositionType = TeamSkillPosition.TargetPositionType;

/// Calculates the bonuses of a line-up.
public static class TeamSkillOracle
{
    public enum TeamSkillType { None, Base, Element, Lead, Cleanup, Bottom, Pitcher, Infielder, Outfielder, CenterLine }

    /// The lowest base rank with bonuses.
    public static int BonusStartRank => Math.Min(
        Math.Min(Manager.Master.TeamSkillElementCount.StartRank, Manager.Master.TeamSkillElementBattingOrder.StartRank),
        Math.Min(Manager.Master.TeamSkillPosition.StartRank, Manager.Master.TeamSkillPitcher.StartRank));

    /// The levels of bonuses start at 1, with their lowest rank.
    public static int LevelOf(int rank) => Math.Max(0, rank - BonusStartRank + 1);

    public static int MaxRank => Manager.Master.TeamSkillRank.GetMaxRank();

    /// <summary>
    /// Cells without a card are removed first, so that an empty place counts as missing and not as
    /// a girl without strength or element. The cast selects the overload for ITeamMember. Without
    /// it, the list would match this overload again and the call would never end.
    /// </summary>
    public static TeamSkill GetAffectTeamSkillInformation(List<TeamCharacter> orderList) =>
        GetAffectTeamSkillInformation((IReadOnlyList<ITeamMember>)orderList.FindAll(cell => cell.Character != null));

    public static TeamSkill GetAffectTeamSkillInformation(IReadOnlyList<ITeamMember> members) =>
        GetAffectTeamSkillInformation(members, TeamSkillTables.Current, SharedConstants.I.statusType.defence);

    /// The base rank limits all other bonuses.
    public static TeamSkill GetAffectTeamSkillInformation(IReadOnlyList<ITeamMember> members, TeamSkillTables tables, int defenceStatus)
    {
        // This must come first, because each calculation below takes the rank as its upper limit.
        int rank = CalculateRank(members, tables.Ranks);
        return new()
        {
            Rank = rank,
            OffenseBonus =
            {
                ElementRank = CalculateElementRank(members, rank, tables.Elements),
                LeadRank = CalculateBattingOrderRank(members, TargetBattingOrderType.Lead, rank, tables.BattingOrders),
                CleanupRank = CalculateBattingOrderRank(members, TargetBattingOrderType.Cleanup, rank, tables.BattingOrders),
                BottomRank = CalculateBattingOrderRank(members, TargetBattingOrderType.Bottom, rank, tables.BattingOrders),
            },
            DefenseBonus =
            {
                InfielderRank = CalculatePositionRank(members, TargetPositionType.Infielder, rank, tables.Positions, defenceStatus),
                OutfielderRank = CalculatePositionRank(members, TargetPositionType.Outfielder, rank, tables.Positions, defenceStatus),
                CenterLineRank = CalculatePositionRank(members, TargetPositionType.CenterLine, rank, tables.Positions, defenceStatus),
                PitcherRank = CalculatePitcherRank(members, rank, tables.Pitchers),
            },
        };
    }

    /// The bench counts, too.
    public static int CalculateRank(IReadOnlyList<ITeamMember> members, IEnumerable<TeamSkillRank> rows) => rows
        .Where(row => row.rank > 0 && members.Count(member => member.EvaluationScore >= row.requireEvaluationScore) >= row.requireCharacterCount)
        .Select(row => row.rank).DefaultIfEmpty().Max();

    /// All starters must have the element of the first batter.
    public static ElementBonus CalculateElementRank(IReadOnlyList<ITeamMember> members, int rank, IEnumerable<TeamSkillElementCount> rows)
    {
        // Without a first batter there is no element to compare with, so there is no bonus.
        if (members.FirstOrDefault(member => member.battingOrder == 1) is not { Element: var element }) return ElementBonus.NoneBonus;
        if (members.Count(member => member.battingOrder <= MyOrder.StartingMemberOrderMax && member.Element == element) < MyOrder.StartingMemberOrderMax)
            return ElementBonus.NoneBonus;
        // Only girls on the bench with the starters' element count toward addBenchCount.
        int onBench = members.Count(member => member.Position == Position.Index.Bench && member.Element == element);
        // A row with a preferential skill demands that someone in the line-up, bench included, has
        // it, but only below rankWithoutPreferentialSkill. If that is 12, a team of rank 10 needs
        // the skill and a team of rank 12 doesn't.
        var earned = Best(rows, rank, row => row.element == (int)element && row.addBenchCount <= onBench
            && (!row.HasPreferentialSkill || rank >= row.rankWithoutPreferentialSkill || members.Any(member => member.HasSkill(row.preferentialSkillId))));
        return earned?.ToElementBonus() ?? ElementBonus.NoneBonus;
    }

    /// <summary>
    /// The three groups cover the places 1 to 9 without overlap. Callers compare the length of the
    /// array with the number of batters they find.
    /// </summary>
    public static int[] GetTargetBattingOrder(TargetBattingOrderType type) => type switch
    {
        TargetBattingOrderType.Lead => [1, 2, 3],
        TargetBattingOrderType.Cleanup => [4, 5, 6],
        TargetBattingOrderType.Bottom => [7, 8, 9],
        _ => [0],
    };

    /// A group with the same element but without a bonus keeps its element.
    public static ElementBonus CalculateBattingOrderRank(
        IReadOnlyList<ITeamMember> members, TargetBattingOrderType type, int rank, IReadOnlyCollection<TeamSkillElementBattingOrder> rows)
    {
        int[] places = GetTargetBattingOrder(type);
        var batters = members.Where(member => places.Contains(member.battingOrder)).ToList();
        // A group with a gap gets neither a rank nor an element: with the places 4 and 6 filled
        // but 5 empty, two batters are found instead of three.
        return batters.Count == places.Length ? RankOfBatters(batters, type, rank, rows) : ElementBonus.NoneBonus;
    }

    /// The same for three possible batters.
    public static ElementBonus RankOfBatters(
        List<ITeamMember> batters, TargetBattingOrderType type, int rank, IReadOnlyCollection<TeamSkillElementBattingOrder> rows)
    {
        // Mixed elements, or a base rank below the first row of the table, give the bonus without
        // an element. The list must not be empty, since its first batter sets the element for the
        // others.
        if (rank < StartRank(rows) || batters.Exists(batter => batter.Element != batters[0].Element)) return ElementBonus.NoneBonus;
        var element = batters[0].Element;
        var earned = Best(rows, rank, row => row.element == (int)element && row.TargetBattingOrder == type
            && IsEnough(batters, row.requireStatusType, row.requireStatusAverage, row.preferentialSkillId, row.preferentialStatusAverage));
        // Rank 0 with an element means that the batters match, but that no row is earned yet.
        return new(earned?.rank ?? 0, element);
    }

    /// <summary>
    /// The center line shares second, shortstop and center with the other two groups, so one
    /// fielder can count for two bonuses.
    /// </summary>
    public static Position.Index[] GetTargetPosition(TargetPositionType type) => type switch
    {
        TargetPositionType.Infielder => [Position.Index.First, Position.Index.Second, Position.Index.ShortStop, Position.Index.Third],
        TargetPositionType.Outfielder => [Position.Index.Left, Position.Index.Center, Position.Index.Right],
        TargetPositionType.CenterLine => [Position.Index.Catcher, Position.Index.Second, Position.Index.ShortStop, Position.Index.Center],
        _ => [Position.Index.None],
    };

    public static int CalculatePositionRank(
        IReadOnlyList<ITeamMember> members, TargetPositionType type, int rank, IEnumerable<TeamSkillPosition> rows, int defenceStatus)
    {
        var places = GetTargetPosition(type);
        var fielders = members.Where(member => places.Contains(member.Position)).ToList();
        // One unfilled position is enough to lose the bonus for the whole group.
        if (fielders.Count != places.Length) return 0;
        return Best(rows, rank, row => row.TargetPosition == type
            && IsEnough(fielders, defenceStatus, row.requireStatusAverage, row.preferentialSkillId, row.preferentialStatusAverage))?.rank ?? 0;
    }

    public static int CalculatePitcherRank(IReadOnlyList<ITeamMember> members, int rank, IEnumerable<TeamSkillPitcher> rows)
    {
        // A starter and a receiver are required for every row. The closer may be missing, which
        // only rules out the rows that need one.
        if (With(Position.Index.Starting) is not { } starter || With(Position.Index.Receiver) is not { } relief) return 0;
        var closer = With(Position.Index.Closer);
        return Best(rows, rank, row =>
        {
            if (row.NeedCloser && closer == null) return false;
            ITeamMember[] pitchers = row.NeedCloser ? [starter, relief, closer!] : [starter, relief];
            // The weakest pitcher decides. The closer is left out if the row doesn't need her, so
            // a weak one can't spoil such a row.
            int lowest = pitchers.Min(pitcher => pitcher.EvaluationScore);
            // One pitcher with the preferred skill lowers the threshold for all of them. If a row
            // requires 3000, or 2500 with the skill, pitchers with 2800 and 2600 fail the first
            // test and pass the second only if one of them has it.
            return lowest >= row.requireEvaluationScore
                || lowest >= row.preferentialEvaluationScore && pitchers.Any(pitcher => HasPreferred(pitcher, row.preferentialSkillId));
        })?.rank ?? 0;

        // A girl with several roles counts only for the first one.
        ITeamMember? With(Position.Index job) => members.FirstOrDefault(
            member => member.PitcherTurn != Position.PitcherTurn.None && Position.GetIndexByPitcherTurn(member.PitcherTurn) == job);
    }

    /// The differences between two line-ups to highlight. Only increases count for the base rank and most bonuses.
    public static List<TeamSkillType> GetBonusTypeDiff(this TeamSkill before, TeamSkill after) =>
    [
        .. before.Rank < after.Rank ? [TeamSkillType.Base] : Array.Empty<TeamSkillType>(),
        .. OffenseBonus.GetBonusTypeDiff(before.OffenseBonus, after.OffenseBonus),
        .. DefenseBonus.GetBonusTypeDiff(before.DefenseBonus, after.DefenseBonus),
    ];

    /// <summary>
    /// An empty table starts at a rank that no team reaches. Min would throw an exception for it.
    /// </summary>
    internal static int StartRank<T>(IReadOnlyCollection<T> rows) where T : TeamSkillRow => rows.Count == 0 ? int.MaxValue : rows.Min(row => row.rank);

    /// <summary>
    /// Rows above the base rank are left out and the others are tried from the highest down. For
    /// base rank 8 and rows of ranks 5, 7 and 9, the row of rank 7 is tested first, then that of
    /// rank 5. The result is null if neither is earned.
    /// </summary>
    static T? Best<T>(IEnumerable<T> rows, int baseRank, Func<T, bool> earned) where T : TeamSkillRow =>
        rows.Where(row => row.rank <= baseRank).OrderByDescending(row => row.rank).FirstOrDefault(earned);

    // Each value is rounded up before the average.
    static bool IsEnough(List<ITeamMember> members, int statusType, int average, int preferentialSkillId, int preferentialAverage)
    {
        // Values of 80.2, 79.5 and 81 become 81, 80 and 81. Their average of about 80.67 isn't
        // rounded, so it reaches 80 but not 81. Average throws an exception for an empty list, so
        // callers must pass at least one member.
        double reached = members.Average(member => Math.Ceiling(member.FetchStatusByType(statusType)));
        return reached >= average || reached >= preferentialAverage && members.Exists(member => HasPreferred(member, preferentialSkillId));
    }

    /// <summary>
    /// Without a positive id the row has no preferred skill, and its lower threshold can't be used.
    /// </summary>
    static bool HasPreferred(ITeamMember member, int skillId) => skillId > 0 && member.HasSkill(skillId);
}
