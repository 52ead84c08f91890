using System.Globalization;

namespace Quorvin.Match.Data;

/// A skill as the match shows it.
public sealed class Skill
{
    public enum Type { Normal, Rare, Talent, TalentRare, Bad, UnMaster }
    public enum SkillColor { Pink, Blue, Red }

    public readonly int id;
    public bool isInborn;
    public bool inActive; // doesn't work at this moment

    public Skill(int skillId)
    {
        id = skillId;
        if (SkillMaster is { } master) (skillName, skillLevel) = (master.title, master.level.ToString(CultureInfo.InvariantCulture));
        else Log.Error($"No table knows the skill {skillId}");
    }

    public string skillName { get; } = "";
    public string skillLevel { get; } = "";
    public Type type { get; private set; }
    public SkillColor skillColor { get; private set; }

    public Model.Master.Skill? SkillMaster => field ??= Manager.Master.Skill.Get(id);

    public bool IsLevelMax => SkillMaster is { isWorry: false } skill && skill.level == Manager.Master.Skill.GetMaxLevelInTree(skill.skillTreeId);

    public void SetSkillType()
    {
        if (SkillMaster is not { } master) return;
        (type, skillColor) = master switch
        {
            { RareSkill: true } => (isInborn ? Type.TalentRare : Type.Rare, SkillColor.Pink),
            { isWorry: true } => (Type.Bad, SkillColor.Red),
            _ => (isInborn ? Type.Talent : Type.Normal, SkillColor.Blue),
        };
    }
}
