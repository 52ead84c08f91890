/*
 * Shows the skills for a girl, previews the selected one, and starts its lesson or leads to a
 * story that teaches it. Initialize or OnEnter sets the girl first, because nearly everything else
 * reads her. UpdateAll resets the page to nothing selected, and OnSelected then fills in one skill
 * and leaves selectedSkill and stories behind for Execute and ChooseStory. After a lesson or a
 * replacement, OnCharacterChanged updates the scene and resets the page again.
 */
using Quorvin.Success;
using R3;
using CharacterSkill = Quorvin.Model.Master.CharacterSkill;

namespace Quorvin.Scene;

/// Lets a girl take lessons in new skills.
public sealed class SkillAcquisitionView : Component
{
    const string StoryTraining = "success", Known = "CharacterSkillAcquisitionLearnSkillListDialogGuideItemAlready",
        NotTaught = "CharacterSkillAcquisitionLearnSkillListDialogGuideItemImpossible";

    [Layout] readonly GrowthPanel panel = null!;
    [Layout] readonly LearnableSkillList skills = null!;
    [Layout] readonly SkillsDetail slots = null!;
    [Layout] readonly RankMark skillGradeImage = null!;
    [Layout] readonly Text storyDescription = null!;
    [Layout] readonly SceneObject notSelectedFirstText = null!;
    [Layout] readonly PriceHave price = null!;
    [Layout] readonly PlayerSkillBookComponent playerSkillBookComponent = null!;
    [Layout] readonly Button buttonExecute = null!, buttonStoryList = null!, skillReplaceButton = null!;

    Character character = null!;
    CharacterSkill? selectedSkill;
    List<UserSuccessStory> stories = [];     // the stories that teach the skill, including locked ones

    protected override void OnCreated()
    {
        skills.OnSelected = OnSelected;
        buttonExecute.OnOneClick(Execute);
        buttonStoryList.OnOneClick(ChooseStory);
        // The girl is read at the tap, not when the button is connected, and the page is reset
        // only if the dialog reports a change.
        skillReplaceButton.OnOneClick(() => Own(SkillReplaceDialog.OpenAsObservable(character).Where(changed => changed).Subscribe(_ => OnCharacterChanged())));
    }

    public void Initialize(Character argument)
    {
        character = argument;
        UpdateAll();
    }

    /// Keeps the selected skill. At first it is one that she can learn at once.
    public void OnEnter(Character argument)
    {
        character = argument;
        // UpdateAll clears selectedSkill, so the choice has to be read before it. If both values
        // are null, the page stays without a selection.
        var remembered = selectedSkill ?? character.NextLesson;
        UpdateAll();
        if (remembered != null) skills.Select(remembered);
    }

    /// The player may have bought notes in the screen on top.
    public void ReloadView()
    {
        // This can run before a girl has been set, and then there is nothing to refresh.
        if (character == null) return;
        UpdatePlayerItems();
        ShowReach();
        if (selectedSkill != null) skills.Select(selectedSkill);
    }

    void OnCharacterChanged()
    {
        CharacterTrainingScene.CurrentInstance?.UpdateCharacterContext();
        UpdateAll();
    }

    void UpdateAll()
    {
        selectedSkill = null;
        DataHidingManager.CheckUpdateModel(() =>
        {
            skills.Show(character, character.LearnedSkills, withTrust: !character.NotOwnCharacter, marked: true);
            ShowReach();
        }, Object);
        HidePreview();
        storyDescription.Value = "";
        notSelectedFirstText.Active = true;
        price.Set([]);
        buttonStoryList.Object.Active = false;
        buttonExecute.OpenUnless("NothingChosenYet");
        slots.Set(character);
        // Replacing makes sense only if at least one learned skill is inactive, so the button is
        // hidden otherwise.
        skillReplaceButton.Object.Active = character.LearnedSkills.Exists(skill => !skill.active);
        UpdatePlayerItems();
    }

    /// The next view shows her without changes.
    public void HidePreview() => panel.ShowChange(character, character);

    void UpdatePlayerItems()
    {
        playerSkillBookComponent.UpdateAll();
        skillGradeImage.Rank = character.AvailableSkills.GetSkillRank();
    }

    /// <summary>
    /// Known skills are highlighted too, not only those that she could learn and pay for now.
    /// </summary>
    void ShowReach() => skills.Highlight(skill => new Lesson(character, skill.SkillMaster!).IsKnown || CanLearnNow(skill));

    void OnSelected(CharacterSkill skill)
    {
        selectedSkill = skill;
        notSelectedFirstText.Active = false;
        var lesson = new Lesson(character, skill.SkillMaster!);
        // A known skill counts as possible without asking CanBeLearnedBy, but not as offered, so
        // it shows no prices.
        bool possible = lesson.IsKnown || skill.CanBeLearnedBy(character), offered = !lesson.IsKnown && Lesson.IsOffered(skill.skillId);
        // Passing the same girl twice previews no change. That is the case for a known skill and
        // for one that would stay inactive once learned.
        panel.ShowChange(character, lesson.IsKnown || !lesson.Learned.active ? character
            : Order.EvaluationRankCalculator.CreateCharacterForSimulation(character, lesson.Lower, lesson.Learned));
        stories = possible ? Player.SuccessStory.Teaching(skill.skillId) : [];
        buttonStoryList.Object.Active = stories.Count > 0;
        price.Set(offered ? lesson.Prices : []);
        // The first matching case wins. The words explain the state on the page, while closed is
        // the key that locks the execute button, and null opens it. For example, a skill that she
        // could learn, that isn't offered but has two stories, shows "LessonByStoryOnly" and locks
        // the button with NotTaught. A skill that would rest gets a note, but can still be learned
        // if it is affordable.
        var (words, closed) =
            !possible ? (skill.WhyNot(character), "LessonNotYet")
            : lesson.IsKnown ? (Localize.I.Get(Known), Known)
            : !offered ? (Localize.I.Get(stories.Count > 0 ? "LessonByStoryOnly" : NotTaught), NotTaught)
            : (lesson.Learned.active ? "" : Localize.I.Get("LessonRests"), Lesson.IsAffordable(skill.skillId) ? null : "LessonLacks");
        storyDescription.Value = words;
        storyDescription.Color = Theme.Color(possible ? "ink.textSoft" : "danger.text");
        buttonExecute.OpenUnless(closed);
    }

    bool CanLearnNow(CharacterSkill skill) => skill.CanBeLearnedBy(character) && Lesson.IsOffered(skill.skillId) && Lesson.IsAffordable(skill.skillId);

    void ChooseStory()
    {
        // The button is visible only while stories has entries, which is why a skill is selected
        // here and stories[^1] exists. A closed place is reported before anything else, and locked
        // stories don't reach the dialog.
        var playable = stories.FindAll(story => story.Playable);
        if (Places.WhyClosed(StoryTraining) is { } closed) closed.Tell(words => DialogUtil.ShowOkDialog(Localize.I.Get("SuccessLockDialogTitle"), words));
        else if (playable.Count > 0) SkillAcquisitionSuccessDialog.Open(new(character, selectedSkill!.SkillMaster!, playable));
        else if (SuccessPreparationTutorialHelper.IsFinished)
            DialogUtil.ShowOkDialog(Localize.I.Get("SuccessTutorialLockDialogTitle"), stories[^1].WhyLocked);
        else LeadToFirstStory(SharedConstants.I.success.tutorialStoryId);
    }

    /// <summary>
    /// Only a yes leaves the page. Story 12, for instance, leads to the path "success/12".
    /// </summary>
    static void LeadToFirstStory(int story) => OkCancelDialog.Ask(new()
    {
        title = Localize.I.Get("SuccessTutorialLockDialogTitle"),
        description = Localize.I.Format("SuccessTutorialLockDialogDescription", Master.SuccessStory.Get(story)?.title),
        okButton = OkCancelDialog.ButtonParameter.Submit(Localize.I.Get("MissionGo")),
    }, go =>
    {
        if (go) SceneUtility.ChangeSceneByPath($"{StoryTraining}/{story}");
    });

    void Execute()
    {
        if (selectedSkill?.SkillMaster is not { } skill) return;
        // The callbacks below run later, so these locals keep the girl and the lesson of this tap
        // for the result dialog.
        var (girl, lesson) = (character, new Lesson(character, skill));
        // A skill that would stay inactive is confirmed in a dialog first. An active one is
        // ordered directly, and the result dialog receives the copy of her from before the lesson.
        var (lower, learned) = (lesson.Lower, lesson.Learned);
        // The page already has all other information.
        if (!learned.active)
            Own(SkillAcquisitionConfirmDialog.OpenAsObservable(new(girl, lower, learned)).Where(done => done).Subscribe(_ => OnCharacterChanged()));
        else Teaching.Begin(girl, lower, learned, before =>
        {
            OnCharacterChanged();
            SkillAcquisitionResultDialog.Open(new(before, girl, lower, learned));
        });
    }
}
