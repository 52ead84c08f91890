/*
 * Lists the skills that a member can learn and explains, for the selected one, the way through
 * lessons or through stories. Show stores the argument and passes Fill on, which builds the list
 * and sets the neutral guide texts. Each selection in the list then calls UpdateSelectedSkill,
 * which fills the story side and the lesson side. Only one of these two sides is visible at a
 * time.
 */
using Quorvin.Model.Master;

namespace Quorvin.Dialog;

/// The skills that a member can learn in lessons, with their prices, and in stories.
public sealed class LearnSkillListDialog : DialogBase<LearnSkillListDialog, LearnSkillListDialog.Argument>
{
    /// <param name="LearnableByItemSkillIds">The skills that lessons teach at the moment.</param>
    public sealed record Argument(ICharacter Character, bool IsOwnCharacter, List<int> LearnableByItemSkillIds);

    [Layout] readonly LearnableSkillList skills = null!;
    [Layout] readonly LearnableByStory learnableByStoryDescription = null!;
    [Layout] readonly SceneObject learnableByItemDescription = null!, learntCountObject = null!;
    [Layout] readonly Text learntCount = null!, learnableCount = null!, skillDescription = null!, itemDescription = null!;
    [Layout] readonly PriceHave price = null!;
    [Layout] readonly Button exchangeLearnableByButton = null!, closeButton = null!;

    Argument argument = null!;

    public override void Load()
    {
        closeButton.OnOneClick(Close);
        // The visible side itself is the state of this switch, so each tap turns to the other one.
        exchangeLearnableByButton.OnOneClick(() => SetActiveNecessaryDescription(!learnableByStoryDescription.Object.Active));
        skills.OnSelected = UpdateSelectedSkill;
    }

    public override void Show(Argument argument)
    {
        this.argument = argument;
        // Fill takes no parameter and reads the field, so the argument must be stored before this
        // call.
        DataHidingManager.CheckUpdateModel(Fill, Object);
    }

    void Fill()
    {
        var character = argument.Character;
        // For a member who isn't the player's own, the list stays empty, so no row is marked as
        // learned.
        List<Model.Skill> learned = argument.IsOwnCharacter ? character.AllSkills.FindAll(skill => !skill.isInborn) : [];
        skills.Show(character, learned, withTrust: argument.IsOwnCharacter, marked: true);
        learntCountObject.Active = argument.IsOwnCharacter;
        // Entries with the same skill id count once: ids 5, 5 and 7 with 4 slots give "2/4".
        learntCount.Value = $"{character.AvailableSkills.DistinctBy(skill => skill.skillId).Count()}/{character.SkillSlots}";
        learnableCount.Value = $"{skills.Count}";
        skillDescription.Value = Localize.I.Get("CharacterSkillAcquisitionLearnSkillListDialogGuideDescription");
        learnableByStoryDescription.ShowGuide();
        // Nothing is selected after the list is built, so the price is emptied and the guide text
        // takes its place.
        ShowPrice(null, "CharacterSkillAcquisitionLearnSkillListDialogGuideItem");
        SetActiveNecessaryDescription(false);
    }

    void SetActiveNecessaryDescription(bool story) => (learnableByStoryDescription.Object.Active, learnableByItemDescription.Active) = (story, !story);

    /// <summary>
    /// There are three cases: a held skill, one that she can learn, and one that she can't. The
    /// first two show stories and the last one shows the reason.
    /// </summary>
    void UpdateSelectedSkill(CharacterSkill skill)
    {
        var character = argument.Character;
        bool held = new Lesson(character, skill.SkillMaster!).IsKnown, possible = skill.CanBeLearnedBy(character);
        // The switch between the sides is offered only for a skill that she can still learn,
        // because only then both ways are of interest.
        exchangeLearnableByButton.Object.Active = possible && !held;
        if (held || possible)
        {
            learnableByStoryDescription.ShowStories(skill.skillId);
            if (held) ShowPrice(null, "CharacterSkillAcquisitionLearnSkillListDialogGuideItemAlready");
            else if (argument.LearnableByItemSkillIds.Contains(skill.skillId)) ShowPrice(skill);
            else ShowPrice(null, "CharacterSkillAcquisitionLearnSkillListDialogGuideItemImpossible");
            // A held skill turns back to the lesson side, which says that she already has it. For
            // a learnable one the side stays as it was, so the player can compare skills on the
            // same side.
            if (held) SetActiveNecessaryDescription(false);
        }
        else
        {
            learnableByStoryDescription.ShowReason(skill.WhyNot(character));
            SetActiveNecessaryDescription(true);
        }
    }

    /// <summary>
    /// Without a skill the price is set to an empty list. The default key means that no text
    /// replaces the price.
    /// </summary>
    void ShowPrice(CharacterSkill? skill, string insteadKey = "")
    {
        price.Set(skill == null ? [] : Lesson.PricesOf(skill.skillId));
        itemDescription.Value = insteadKey == "" ? "" : Localize.I.Get(insteadKey);
    }
}
