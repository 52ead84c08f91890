using Quorvin.Dialog.TeamSkillInformation;

namespace Quorvin.Model.Master;

/// One rank of a bonus in addition to the base rank. A skill can lower its requirements.
public abstract class TeamSkillBonusRow : TeamSkillRow
{
    public int preferentialSkillId; // 0 for none
    public int imageId;

    public abstract TeamSkillBonusType? BonusType { get; }
    public abstract TeamSkillBonusRow? NextRank { get; }

    public bool HasPreferentialSkill => preferentialSkillId > 0;
    public Skill? PreferentialSkill => HasPreferentialSkill ? Manager.Master.Skill.Get(preferentialSkillId) : null;
    public override int ImageId => imageId;

    /// The lower requirements for a girl with the skill.
    protected string Easier(string bonus, int requirement, string form = "") => HasPreferentialSkill
        ? Localize.I.Format($"OrderFormationTeamSkillDetail{bonus}ConditionWithoutPreferential{form}", PreferentialSkill?.title, requirement)
        : "";
}
