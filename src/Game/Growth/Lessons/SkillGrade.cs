namespace Quorvin.GUI;

/// The combined rank of a girl's skills, before and after.
public sealed class SkillGrade : Component
{
    [Layout] readonly RankMark before = null!, after = null!;
    [Layout] readonly SceneObject arrow = null!;

    public void Set(int beforeSkillGrade, int? afterSkillGrade)
    {
        before.Rank = $"{(RankEnum)beforeSkillGrade}";
        arrow.Active = after.Object.Active = afterSkillGrade != null;
        if (afterSkillGrade is { } grade) after.Rank = $"{(RankEnum)grade}";
    }
}
