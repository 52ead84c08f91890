/*
 * Compares a character's skills before and after a new one. SetSkill fills everything from the
 * character's owned skills and slot count, and can be called again because it clears its own rows
 * first.
 */
namespace Quorvin.Scene.Participation;

/// The skill that she has learned, beside her older ones.
public sealed class SkillPart : Component
{
    readonly List<SceneObject> rows = [];

    [Layout] readonly SkillTitleListItem skillToLearn = null!;
    [Layout] readonly Image skillEvaluationIconBefore = null!, skillEvaluationIconAfter = null!;
    [Layout] readonly Text toLearnSkillDescription = null!;
    [Layout] readonly SceneObject skillListBase = null!, skillListItemOrigin = null!, emptySlotObject = null!, hasSlot = null!, noSlot = null!;

    public void SetSkill(ICharacter character, Model.Master.Skill skill)
    {
        var owned = character.AvailableSkills;
        // With 5 slots and 3 skills 2 are free; with more skills than slots the result is held at
        // 0.
        int free = Math.Max(0, character.SkillSlots - owned.Count);
        skillToLearn.SetSkill(skill);
        toLearnSkillDescription.Value = skill.description;
        (hasSlot.Active, noSlot.Active) = (free > 0, free == 0);
        skillEvaluationIconBefore.Picture = RankIcon.GetSprite(owned.GetSkillGrade());
        // The new skill is added only for this calculation, and counts as active only if a slot is
        // free.
        skillEvaluationIconAfter.Picture = RankIcon.GetSprite(owned.Append(new() { skillId = skill.id, active = free > 0 }).GetSkillGrade());
        rows.ForEach(row => row.Destroy());
        rows.Clear();
        foreach (var held in owned.StrongestFirst())
        {
            var row = skillListItemOrigin.Copy<SkillTitleListItem>(skillListBase);
            row.SetSkill(held);
            rows.Add(row.Object);
        }
        // One empty row for each free slot follows the held skills; these rows are also tracked
        // for the next clearing.
        for (int i = 0; i < free; i++) rows.Add(emptySlotObject.Copy(skillListBase));
    }
}
