/*
 * Previews a lesson for one girl and lets the player give up a held skill when no slot is free.
 * Show must be called first, as it sets the girl, the skill and the Lesson that the rest reads,
 * and it ends in Remove, the one place that changes the field removed and redraws the preview.
 * Taps on her skills go through SetSelection, and Submit passes the final state to Teaching, whose
 * callback raises OnLearned.
 */
using Quorvin.Scene.Order;

namespace Quorvin.Scene.CharacterSkillAcquisition;

/// The effect of the lesson on her. When all her slots are taken, another skill is deactivated for the new one.
public sealed class ConfirmationStep : Component
{
    [Layout] readonly GrowthPanel panel = null!;
    [Layout] readonly SkillTitleListItem selectedSkillTitle = null!;
    [Layout] readonly Text selectedSkillDescription = null!, slotGuide = null!, haveSkillDescription = null!;
    [Layout] readonly PriceHave price = null!;
    [Layout] readonly SkillsDetail haveSkills = null!;
    [Layout] readonly SceneObject haveSkill = null!;
    [Layout] readonly SkillGrade skillGrade = null!;
    [Layout] readonly Button submit = null!;

    Character character = null!;
    Model.Master.Skill skill = null!;
    Lesson lesson = null!;
    Skill? removed;

    /// Receives the girl before and after, the skill that was deactivated or replaced, and the new skill.
    public Action<Character, Character, Skill?, Skill>? OnLearned { get; set; }

    /// <summary>
    /// With 4 slots and 4 available skills a choice is needed, but not if she has a lower level of
    /// the skill, because the new one takes its place.
    /// </summary>
    bool ChoiceNeeded => lesson.Lower == null && character.AvailableSkills.Count >= character.SkillSlots;
    /// <summary>
    /// While a choice is open the new skill counts as inactive; naming a skill to remove makes it
    /// active.
    /// </summary>
    Skill Learned => ChoiceNeeded ? new() { skillId = skill.id, active = removed != null } : lesson.Learned;

    protected override void OnCreated() => submit.OnOneClick(Submit);

    public void Show(Character character, Model.Master.Skill skill)
    {
        (this.character, this.skill, lesson) = (character, skill, new(character, skill));
        panel.Show(character);
        selectedSkillTitle.SetSkill(skill);
        selectedSkillDescription.Value = skill.description;
        price.Set(lesson.Prices);
        slotGuide.Value = lesson.Lower is { } lower ? ForcedGuide(lower) : Localize.I.Get(ChoiceNeeded ? "LessonSlotsFull" : "LessonSlotFree");
        haveSkills.Set(character);
        foreach (var cell in haveSkills.Cells.Where(cell => cell.Skill != null)) cell.SkillTitleListItem.SetOnClick(() => SetSelection(cell.Skill!));
        Remove(lesson.Lower);
    }

    string ForcedGuide(Skill lower)
    {
        string guide = Localize.I.Format("CharacterSkillAcquisitionConfirmationSlotGuideForcedOverwrite", lower.SkillMaster!.TitleWithLevel,
            skill.TitleWithLevel);
        return lower.active ? guide : $"{guide}\n{Localize.I.Get("LessonStillRests")}";
    }

    void SetSelection(Skill held)
    {
        // Without a need to choose, a tap only shows the description, and removed stays the lower
        // level or null.
        if (ChoiceNeeded) Remove(held);
        else Describe(held);
    }

    void Describe(Skill? held)
    {
        haveSkill.Active = held != null;
        haveSkillDescription.Value = held?.SkillMaster?.description ?? "";
    }

    void Remove(Skill? held)
    {
        removed = held;
        Describe(held);
        foreach (var cell in haveSkills.Cells) cell.SkillTitleListItem.SetSelected(cell.Skill != null && cell.Skill.skillId == held?.skillId);
        bool ready = !ChoiceNeeded || held != null;
        // Until a needed choice is made the girl is compared with herself, so the panel has no
        // change to show.
        var after = ready ? EvaluationRankCalculator.CreateCharacterForSimulation(character, held, Learned) : character;
        panel.ShowChange(character, after);
        skillGrade.Set(character.AvailableSkills.GetSkillGrade(), ready ? after.AvailableSkills.GetSkillGrade() : null);
        submit.OpenUnless(ready ? null : "NothingChosenYet");
    }

    void Submit()
    {
        // Copied into locals because the fields may hold another girl or choice by the time the
        // callback runs.
        var (girl, former, learned) = (character, removed, Learned);
        Teaching.Begin(girl, former, learned, before => OnLearned?.Invoke(before, girl, former, learned));
    }
}
