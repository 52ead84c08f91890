/*
 * Shows which skills a card can learn and, for the selected one, the stories that teach it or the
 * condition that is missing. Show stores the argument before Fill reads it, and the list reports
 * each selection to UpdateSelectedSkill. The flags of the argument decide whose learned skills
 * count and whether conditions are judged for the raised sample.
 */
using Quorvin.Model.Master;

namespace Quorvin.Dialog;

/// The skills that a card can learn, and how.
public sealed class LearnableSkillsDialog : DialogBase<LearnableSkillsDialog, LearnableSkillsDialog.Argument>
{
    /// <param name="IsSampleAtStrongest">Shows the card fully raised instead of in the player's state.</param>
    /// <param name="IsLearnedSkillEnabled">Counts her learned skills, although she isn't the player's card.</param>
    public sealed record Argument(ICharacter Character, bool IsOwnCharacter, bool IsSampleAtStrongest = false, bool IsLearnedSkillEnabled = false);

    [Layout] readonly LearnableSkillList skills = null!;
    [Layout] readonly LearnableByStory story = null!;
    [Layout] readonly Text learntCount = null!, learnableCount = null!, skillDescription = null!;
    [Layout] readonly SceneObject learntCountObject = null!;
    [Layout] readonly Button closeButton = null!;

    Argument arg = null!;

    public override void Load()
    {
        closeButton.OnOneClick(Close);
        skills.OnSelected = UpdateSelectedSkill;
    }

    public override void Show(Argument argument)
    {
        arg = argument;
        DataHidingManager.CheckUpdateModel(Fill, Object);
    }

    void Fill()
    {
        var character = arg.Character;
        // Talents are left out. When neither flag is set, the list is empty and only what the card
        // teaches appears.
        List<Model.Skill> learned = arg.IsOwnCharacter || arg.IsLearnedSkillEnabled ? character.AllSkills.FindAll(skill => !skill.isInborn) : [];
        // Skills of another player's girl can be counted as learned, and so be listed, without
        // being marked, because the marks depend on IsOwnCharacter alone.
        skills.Show(character, learned, withTrust: !character.NotOwnCharacter, marked: arg.IsOwnCharacter);
        learntCountObject.Active = arg.IsOwnCharacter;
        learntCount.Value = $"{learned.Count}/{character.SkillSlots}";
        learnableCount.Value = $"{skills.Count}";
        skillDescription.Value = Localize.I.Get("CharacterSkillAcquisitionLearnSkillListDialogGuideDescription");
        story.ShowGuide();
    }

    void UpdateSelectedSkill(CharacterSkill skill)
    {
        // For the raised sample, a skill with a condition doesn't count as held even if she uses
        // it. CanBeLearnedBy then decides, with the same flag, whether stories or the condition is
        // shown.
        bool held = arg.Character.AvailableSkills.Exists(one => one.skillId == skill.skillId) && !(arg.IsSampleAtStrongest && skill.HasCondition);
        if (held || skill.CanBeLearnedBy(arg.Character, arg.IsSampleAtStrongest)) story.ShowStories(skill.skillId);
        else story.ShowReason(skill.WhyNot(arg.Character, arg.IsSampleAtStrongest), arg.IsSampleAtStrongest);
    }
}
