using Quorvin.Characters;

namespace Quorvin.Dialog;

/// What several girls have just learned, each beside her skills.
public sealed class SkillsByGirlDialog : DialogBase<SkillsByGirlDialog, List<SkillsByGirlDialog.Lesson>>
{
    public sealed record Lesson(int Profile, IReadOnlyList<Skill> Skills);

    [Layout] readonly ScrollView list = null!;
    [Layout] readonly SceneObject girl = null!, skill = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(Close);

    public override void Show(List<Lesson> lessons)
    {
        foreach (var lesson in lessons)
        {
            var row = girl.Copy(list.Content!.Object);
            row.InChildren<Portrait>()!.Person = PersonIds.Of(lesson.Profile);
            row.Find<Text>("firstName").Value = Master.CharacterProfile.Get(lesson.Profile)?.firstName ?? "";
            foreach (var learned in lesson.Skills) skill.Copy<SkillListDialogListItem>(row.Find("skills")).Set(learned);
        }
    }
}
