using Quorvin.Dialog.TeamSkillDetail;

namespace Quorvin.Model.Master;

/// One rank of a team bonus. Rank 0 means that there is none.
public abstract class TeamSkillRow : MasterRecord, ITeamSkillInformation
{
    public int rank;
    public int effectSkillId;

    public Skill? EffectSkill => Manager.Master.Skill.Get(effectSkillId);
    public int GradePoint => rank == 0 ? 0 : EffectSkill?.gradePoint ?? 0;

    public string Title => EffectSkill?.title ?? "";
    public string EffectDescription => EffectSkill?.description ?? "";
    public abstract string ConditionDescription { get; }
    public virtual int ImageId => 0;
}
