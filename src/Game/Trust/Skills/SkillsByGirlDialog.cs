/*
 * Turns lessons, which list skills by girl, into rows that list girls by skill. Show groups the
 * profile ids by skill id, copies a row for each skill and then a face for each girl into that
 * row. The headline counts the lessons.
 */
using Quorvin.Characters;

namespace Quorvin.Dialog;

/// The skills that several girls have just learned, each with all girls who have it now.
public sealed class SkillsByGirlDialog : DialogBase<SkillsByGirlDialog, SkillsByGirlDialog.Argument>
{
    public sealed record Lesson(int Profile, IReadOnlyList<Skill> Skills);

    /// <param name="Before">The previous strength of the team.</param>
    public sealed record Argument(List<Lesson> Lessons, int Before, int Now);

    [Layout] readonly Text cheer = null!, strength = null!;
    [Layout] readonly ScrollView list = null!;
    [Layout] readonly SceneObject lesson = null!, girl = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(Close);

    public override void Show(Argument argument)
    {
        var lessons = argument.Lessons;
        cheer.Value = Localize.I.Format("TrustLearnedCheer", lessons.Count);
        // A rise from 1200 to 1250 is shown as 50; an equal or lower strength leaves the text
        // empty.
        strength.Value = argument.Now > argument.Before ? Localize.I.Format("LineUpStronger", argument.Now - argument.Before) : "";
        // If girl 1 learned A and B and girl 2 learned B, this gives A with girl 1 and B with
        // both. B then comes first, having more girls.
        var learned = from one in lessons from skill in one.Skills group one.Profile by skill.skillId;
        foreach (var pupils in learned.OrderByDescending(pupils => pupils.Count()))
        {
            var row = lesson.Copy(list.Content!.Object);
            // A group holds only profile ids, so the skill itself is looked up again. First finds
            // one, since the key came from these lessons.
            row.InChildren<SkillListDialogListItem>()!.Set(lessons.SelectMany(one => one.Skills).First(skill => skill.skillId == pupils.Key));
            foreach (int pupil in pupils)
            {
                var face = girl.Copy(row.Find("girls"));
                face.InChildren<Portrait>()!.Person = PersonIds.Of(pupil);
                face.Find<Text>("firstName").Value = Master.CharacterProfile.Get(pupil)?.firstName ?? "";
            }
        }
    }
}
