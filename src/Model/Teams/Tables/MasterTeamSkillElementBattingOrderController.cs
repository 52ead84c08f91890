/*
 * Finds the ranks of the batting order bonus, which are identified by element, part of the order
 * and rank together. A caller gets either one exact row or a list of the ranks up to a limit.
 */
using Quorvin.Model.Master;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Model;

using TargetBattingOrderType = TeamSkillElementBattingOrder.TargetBattingOrderType;

public class MasterTeamSkillElementBattingOrderController : Table<TeamSkillElementBattingOrder>
{
    /// The lowest rank that there is.
    public int StartRank => TeamSkillOracle.StartRank(ObjectList);

    /// <summary>
    /// A comparison with null is false, so the negated form keeps all ranks when there is no limit,
    /// where rank &lt;= upperLimit would keep none. With ranks 1 to 5 and a limit of 3, the result
    /// is 3, 2, 1.
    /// </summary>
    public List<TeamSkillElementBattingOrder> GetListByBattingOrderAndElement(Enum.Element element, TargetBattingOrderType type, int? upperLimit) =>
    [
        .. ObjectList.Where(row => row.element == (int)element && row.TargetBattingOrder == type && !(row.rank > upperLimit)).OrderByDescending(row => row.rank),
    ];

    public TeamSkillElementBattingOrder? GetByRankAndElement(int element, TargetBattingOrderType type, int rank) =>
        ObjectList.Find(row => row.element == element && row.TargetBattingOrder == type && row.rank == rank);

    /// <summary>
    /// The bonus data holds only element and rank, so the part of the order must come separately.
    /// </summary>
    public TeamSkillElementBattingOrder? GetByElementBonusData(TargetBattingOrderType type, ElementBonus elementBonus) =>
        GetByRankAndElement((int)elementBonus.Element, type, elementBonus.Rank);
}
