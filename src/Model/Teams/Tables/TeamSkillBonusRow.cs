using Quorvin.Dialog.TeamSkillInformation;

namespace Quorvin.Model.Master;

/// One rank of a bonus that comes on top of the base rank. A skill can make it easier to earn.
public abstract class TeamSkillBonusRow : TeamSkillRow
{
    public int preferentialSkillId; // 0 for none
    public int imageId;

    public abstract TeamSkillBonusType? BonusType { get; }
    public abstract TeamSkillBonusRow? NextRank { get; }

    public bool HasPreferentialSkill => preferentialSkillId > 0;
    public Skill? PreferentialSkill => HasPreferentialSkill ? Manager.Master.Skill.Get(preferentialSkillId) : null;
    public override int ImageId => imageId;

    /// What else would do for somebody with the skill.
    protected string Easier(string bonus, int requirement, string form = "") => HasPreferentialSkill
        ? Localize.I.Format($"OrderFormationTeamSkillDetail{bonus}ConditionWithoutPreferential{form}", PreferentialSkill?.title, requirement)
        : "";
}
