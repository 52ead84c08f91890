/*
 * Leads the player from a girl to a skill and on to a story that teaches it. Start asks for the
 * girl and opens the dialog, where choosing a skill rebuilds the list of stories and choosing a
 * story opens the submit button. Submit stores the choice in SuccessDeckAutoCompositionTempData
 * and closes with true; only then does Start build the line-up or open the screen for it. The
 * fields skill and story hold the selected list items, and each later step relies on the earlier
 * one.
 */
using Quorvin.Success;
using R3;
using Character = Quorvin.Model.Character;

namespace Quorvin.Dialog;

/// Builds a line-up around one girl and a skill that she is to learn. True when that is possible.
public sealed class SuccessDeckAutoCompositionDialog : DialogBase<SuccessDeckAutoCompositionDialog, SuccessDeckAutoCompositionDialog.Argument, bool>
{
    /// <param name="Story">The story whose line-up is open; null while the player is choosing a story.</param>
    public sealed record Argument(Character Character, UserSuccessStory? Story);

    const string AutoCompositionKey = "SuccessAutoCompositionFromSuccess";

    [Layout] readonly CharacterListItemRectangular thumbnail = null!;
    [Layout] readonly Text characterName = null!, nickName = null!, skillDetailText = null!, nonSelectedSkillText = null!;
    [Layout] readonly PositionMark positionMark = null!;
    [Layout] readonly SkillIndicatorList skillIndicatorList = null!;
    [Layout] readonly SceneObject skillOrigin = null!, skills = null!, storyOrigin = null!;
    [Layout] readonly ScrollView storyList = null!;
    [Layout] readonly ExchangeResourcePart price = null!;
    [Layout] readonly Toggle autoDeckComposition = null!;
    [Layout] readonly Button submitButton = null!, cancelButton = null!;

    /// <summary>
    /// Set at the start of Show, before anything calls StoriesFor, which reads it.
    /// </summary>
    Argument argument = null!;
    SkillTitleListItem? skill;
    /// <summary>
    /// Null whenever the list of stories is rebuilt. The submit button opens only after a story is
    /// selected, so Submit can count on both skill and story.
    /// </summary>
    StoryTitleListItem? story;

    /// Asks for the girl first.
    /// <param name="compose">Builds the line-up on the current screen. Null opens the screen for it.</param>
    public static void Start(UserSuccessStory? story, Action? compose = null)
    {
        SuccessMemberSelectDialog.Ask(new(Player.Character.Trainable, story?.storyId, Learns: true), girl =>
        {
            if (girl != null) Ask(new(girl, story), made =>
            {
                if (!made) return;
                // The current screen composes by itself if it passed an action. Otherwise the
                // story comes from the saved choice, which Submit has stored before closing, and
                // nothing opens if the player has no such story.
                if (compose != null) compose();
                else if (Player.SuccessStory.GetStory(SuccessDeckAutoCompositionTempData.I.selectedSuccessPointExchange!.storyId) is { } chosen)
                {
                    SuccessManager.I.SetSelectedStoryToSuccessManager(chosen);
                    SuccessPreparationScene.TransitionToSuccessOrderCompositionScene(chosen.storyId, new() { story = chosen });
                }
            });
        });
    }

    public override void Load()
    {
        cancelButton.OnOneClick(OnBackEvent);
        submitButton.OnOneClick(Submit);
        // On until the player has switched it off, since a missing setting counts as 1.
        autoDeckComposition.IsOn = Preferences.GetInt(AutoCompositionKey, 1) == 1;
        Own(autoDeckComposition.Changes.Subscribe(on => Preferences.SetInt(AutoCompositionKey, on ? 1 : 0)));
    }

    /// <summary>
    /// Going back answers false, at which Start stops without touching the line-up.
    /// </summary>
    protected override void OnBackEvent() => Close(false);

    public override void Show(Argument shown)
    {
        argument = shown;
        thumbnail.SetCharacter(shown.Character, skinOn: true);
        characterName.Value = shown.Character.CharacterMaster?.GetCharacterProfile()?.FullName ?? "";
        nickName.Value = shown.Character.CharacterMaster?.asKnownAs ?? "";
        positionMark.Position = shown.Character.MarkedPosition;
        // Inborn skills are left out, and so are those without master data. A girl without a skill
        // list gets an empty one.
        skillIndicatorList.SetSkills([.. shown.Character.skills?.Where(own => !own.isInborn).Select(own => own.SkillMaster).OfType<Model.Master.Skill>() ?? []],
            shown.Character.SkillSlots);
        // The toggle matters only when no line-up is open; with a story given, Submit composes in
        // any case.
        autoDeckComposition.Object.Active = shown.Story == null;
        price.SetEmpty();
        DataHidingManager.CheckUpdateModel(() =>
        {
            // Skills that no available story teaches are left out, since choosing one would lead
            // to an empty list.
            var offered = shown.Character.GetLearnableSkills(null).Where(skill => StoriesFor(skill.id).Any()).OrderByDescending(skill => skill.rarity);
            foreach (var offer in offered)
            {
                var item = skillOrigin.Copy<SkillTitleListItem>(skills);
                item.SetSkill(offer);
                item.SetOnClick(() => SetSkillSelected(item));
            }
            // Follows the loop because, with no skill selected, its hint depends on whether any
            // skill item exists.
            SetStories();
        });
    }

    /// <summary>
    /// The story whose line-up is open is offered even when it isn't playable.
    /// </summary>
    IEnumerable<UserSuccessStory> StoriesFor(int skillId) => Player.SuccessStory.Teaching(skillId)
        .Where(story => story.Playable || story.storyId == argument.Story?.storyId).OrderBy(story => story.groupId).ThenBy(story => story.StoryDifficulty);

    void SetSkillSelected(SkillTitleListItem chosen)
    {
        // The old mark goes before the new one is set, so clicking the selected item again leaves
        // it selected.
        skill?.SetSelected(false);
        (skill = chosen).SetSelected(true);
        skillDetailText.Value = chosen.Skill?.description ?? "";
        // Emptied before SetStories, which may select a story straight away and fill in its price.
        price.SetEmpty();
        SetStories();
    }

    void SetStories()
    {
        // The old items go, and story with them, as it would otherwise point to a destroyed item.
        storyList.Content!.Object.DestroyChildren();
        story = null;
        submitButton.OpenUnless("NothingChosenYet");
        List<StoryTitleListItem> items = [];
        foreach (var found in skill == null ? [] : StoriesFor(skill.Skill!.id))
        {
            var item = storyOrigin.Copy<StoryTitleListItem>(storyList.Content.Object);
            item.SetStory(found);
            item.SetSelected(false);
            item.SetOnClick(() => SetStorySelected(item));
            items.Add(item);
        }
        nonSelectedSkillText.Value = skill != null ? ""
            : Localize.I.Get(skills.InChildren<SkillTitleListItem>() == null ? "StoryTrainingNothingToLearn" : "StoryTrainingChooseSkill");
        // A single story is selected at once, and among several the one whose line-up is open.
        // With several and no open line-up, the player has to choose.
        if ((items.Count == 1 ? items[0] : items.Find(item => item.Story.storyId == argument.Story?.storyId)) is { } likely) SetStorySelected(likely);
    }

    void SetStorySelected(StoryTitleListItem chosen)
    {
        story?.SetSelected(false);
        (story = chosen).SetSelected(true);
        // The price belongs to the pair of story and skill, so it can be looked up only once both
        // are known.
        if (Master.SuccessPointExchange.Find(chosen.Story.storyId, skill!.Skill!.id) is { } row) price.SetResource(row.RequireResource);
        submitButton.OpenUnless(null);
    }

    void Submit()
    {
        // Saved before closing, because Start and the screen it leads to read the choice from
        // there.
        SuccessDeckAutoCompositionTempData.I.Set(story!.Story, skill!.Skill!, argument.Character, composes: argument.Story != null || autoDeckComposition.IsOn);
        Close(true);
    }
}
