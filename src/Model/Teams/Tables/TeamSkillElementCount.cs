using Quorvin.Dialog.TeamSkillInformation;
using Quorvin.Model.TeamSkill;

namespace Quorvin.Model.Master;

/// Earned by starters of one element, and more of it on the bench.
[MasterTable("team_skill_element_counts")]
public class TeamSkillElementCount : TeamSkillBonusRow
{
    const int Starters = 9;

    public static readonly TeamSkillElementCount RankZero = new();

    public int element;
    public int addBenchCount;
    public int rankWithoutPreferentialSkill;

    public int RequireAllCount => addBenchCount + Starters;
    public override TeamSkillBonusType? BonusType => TeamSkillBonusType.ElementCount;
    public override TeamSkillElementCount? NextRank => Manager.Master.TeamSkillElementCount.GetByRankAndElement(element, rank + 1);
    public bool RankMax => NextRank == null;

    public override string ConditionDescription =>
        Localize.I.Format("OrderFormationTeamSkillDetailElementCountCondition", Localize.I.Get($"Element{element}"), RequireAllCount)
        + Easier("ElementCount", rankWithoutPreferentialSkill, TeamSkillOracle.MaxRank < rankWithoutPreferentialSkill ? "MaxRank" : "");

    public ElementBonus ToElementBonus() => rank == 0 ? ElementBonus.NoneBonus : new(rank, (Enum.Element)element);
}
