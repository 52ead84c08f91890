namespace Quorvin.GUI;

/// The name of a skill, or an empty slot for one.
public sealed class SkillPlate : Component
{
    [Layout] readonly Text title = null!;
    [Layout] readonly Shape known = null!;

    public Model.Master.Skill? Skill
    {
        set
        {
            known.Object.Active = value != null;
            title.Value = value?.title ?? "";
            known.Fill = Theme.Color(value switch
            {
                { isWorry: true } => "danger.fill",
                { RareSkill: true } => "accent.500",
                _ => "sky.500",
            });
        }
    }
}
