/*
 * Describes the ranks of the bonus for a team with many members of one element, and builds the
 * text of the condition. The requirement is stored as a number of bench members on top of the full
 * starting line-up. RankZero stands for no bonus, and NextRank finds the following rank of the
 * same element through the table class.
 */
using Quorvin.Dialog.TeamSkillInformation;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Model.Master;

/// A bonus for starters with the same element, which is higher with more of them on the bench.
[MasterTable("team_skill_element_counts")]
public class TeamSkillElementCount : TeamSkillBonusRow
{
    /// <summary>
    /// One object shared by all its users, so its fields must stay unchanged.
    /// </summary>
    public static readonly TeamSkillElementCount RankZero = new();

    public int element;
    public int addBenchCount;
    public int rankWithoutPreferentialSkill;

    /// <summary>
    /// The row counts only the bench, so the starters are added. If StartingMemberOrderMax is 9, an
    /// addBenchCount of 2 requires 11 members.
    /// </summary>
    public int RequireAllCount => addBenchCount + MyOrder.StartingMemberOrderMax;
    public override TeamSkillBonusType? BonusType => TeamSkillBonusType.ElementCount;
    public override TeamSkillElementCount? NextRank => Manager.Master.TeamSkillElementCount.GetByRankAndElement(element, rank + 1);

    /// <summary>
    /// A rank above MaxRank selects the MaxRank form of the additional text. If MaxRank is 5, a
    /// rankWithoutPreferentialSkill of 6 selects it and 5 doesn't.
    /// </summary>
    public override string ConditionDescription =>
        Localize.I.Format("OrderFormationTeamSkillDetailElementCountCondition", Localize.I.Get($"Element{element}"), RequireAllCount)
        + Easier("ElementCount", rankWithoutPreferentialSkill, TeamSkillOracle.MaxRank < rankWithoutPreferentialSkill ? "MaxRank" : "");

    /// <summary>
    /// Only a rank above 0 keeps its element; NoneBonus replaces the others.
    /// </summary>
    public ElementBonus ToElementBonus() => rank == 0 ? ElementBonus.NoneBonus : new(rank, (Enum.Element)element);
}

public class MasterTeamSkillElementCountController : Table<TeamSkillElementCount>
{
    /// The lowest existing rank.
    public int StartRank => TeamSkillOracle.StartRank(ObjectList);

    public TeamSkillElementCount? GetByRankAndElement(int element, int rank) => ObjectList.Find(row => row.element == element && row.rank == rank);

    public TeamSkillElementCount? GetByElementBonusData(ElementBonus elementBonus) => GetByRankAndElement((int)elementBonus.Element, elementBonus.Rank);
}
