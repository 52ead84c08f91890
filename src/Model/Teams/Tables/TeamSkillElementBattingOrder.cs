/*
 * Describes the ranks of a bonus for one part of the batting order, with the required element,
 * kind of value and average, and builds the text of the condition. Rows store the part as a
 * string, and TargetBattingOrder turns it into the enum on which the searches, the bonus type and
 * the text keys depend. NextRank asks the table class for the row one rank higher.
 */
using Quorvin.Dialog.TeamSkillInformation;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Model.Master;

using TargetBattingOrderType = TeamSkillElementBattingOrder.TargetBattingOrderType;

/// A bonus for three consecutive batters with the same element and certain values.
[MasterTable("team_skill_element_batting_orders")]
public class TeamSkillElementBattingOrder : TeamSkillBonusRow
{
    public enum TargetBattingOrderType { Unknown, Lead, Cleanup, Bottom }

    public int element;
    public string targetBattingOrder = "";
    public int requireStatusType;
    public int requireStatusAverage;
    /// <summary>
    /// Appears in the condition's text only if preferentialSkillId is above 0.
    /// </summary>
    public int preferentialStatusAverage;

    /// <summary>
    /// The match is exact and case-sensitive, and other strings give Unknown instead of an
    /// exception.
    /// </summary>
    public TargetBattingOrderType TargetBattingOrder => targetBattingOrder switch
    {
        "Lead" => TargetBattingOrderType.Lead,
        "Cleanup" => TargetBattingOrderType.Cleanup,
        "Bottom" => TargetBattingOrderType.Bottom,
        _ => TargetBattingOrderType.Unknown,
    };

    public override TeamSkillBonusType? BonusType => TargetBattingOrder.ToBonusType();
    /// <summary>
    /// Keeps the element and the part of the order, so rank 2 leads to rank 3 of the same bonus, or
    /// to null if the table has no such row.
    /// </summary>
    public override TeamSkillElementBattingOrder? NextRank =>
        Manager.Master.TeamSkillElementBattingOrder.GetByRankAndElement(element, TargetBattingOrder, rank + 1);

    public string RequireStatusTypeText
    {
        // The type numbers are read from SharedConstants at run time, so they can't be case labels
        // of a switch. Types other than these three give an empty text.
        get
        {
            var types = SharedConstants.I.statusType;
            return requireStatusType == types.meet || requireStatusType == types.power || requireStatusType == types.agility
                ? Constants.ConstantsTypeHelper.GetName(types, requireStatusType)
                : "";
        }
    }

    /// <summary>
    /// The enum's name is part of the text key, so Cleanup uses
    /// OrderFormationTeamSkillDetailCleanupCondition. Renaming an enum member changes the key too.
    /// </summary>
    public override string ConditionDescription => Localize.I.Format(
        $"OrderFormationTeamSkillDetail{TargetBattingOrder}Condition", Localize.I.Get($"Element{element}"), RequireStatusTypeText, requireStatusAverage)
        + Easier($"{TargetBattingOrder}", preferentialStatusAverage);

    /// <summary>
    /// Stores the enum's name as the string that TargetBattingOrder reads back, so even a row
    /// without a rank knows its bonus type and text key.
    /// </summary>
    public static TeamSkillElementBattingOrder GetRankZeroWithTargetBattingOrder(TargetBattingOrderType target) => new() { targetBattingOrder = $"{target}" };

    /// <summary>
    /// Rank 0 becomes NoneBonus whatever the element is.
    /// </summary>
    public ElementBonus ToElementBonus() => rank == 0 ? ElementBonus.NoneBonus : new(rank, (Enum.Element)element);
}

public class MasterTeamSkillElementBattingOrderController : Table<TeamSkillElementBattingOrder>
{
    /// The lowest existing rank.
    public int StartRank => TeamSkillOracle.StartRank(ObjectList);

    public TeamSkillElementBattingOrder? GetByRankAndElement(int element, TargetBattingOrderType type, int rank) =>
        ObjectList.Find(row => row.element == element && row.TargetBattingOrder == type && row.rank == rank);

    public TeamSkillElementBattingOrder? GetByElementBonusData(TargetBattingOrderType type, ElementBonus elementBonus) =>
        GetByRankAndElement((int)elementBonus.Element, type, elementBonus.Rank);
}
