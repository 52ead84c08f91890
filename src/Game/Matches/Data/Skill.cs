using System.Globalization;

namespace Quorvin.Match.Data;

/// A skill as the match displays it.
public sealed class Skill
{
    public readonly int id;
    public bool isInborn;
    public bool inActive; // has no effect at this moment
    public bool isForField; // has no effect on a batter

    public Skill(int skillId)
    {
        id = skillId;
        if (SkillMaster is { } master) (skillName, skillLevel) = (master.title, master.level.ToString(CultureInfo.InvariantCulture));
        else Log.Error($"No table knows the skill {skillId}");
    }

    public string skillName { get; } = "";
    public string skillLevel { get; } = "";

    public Model.Master.Skill? SkillMaster => field ??= Manager.Master.Skill.Get(id);
}
