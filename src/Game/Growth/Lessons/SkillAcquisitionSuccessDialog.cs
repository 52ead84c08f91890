/*
 * Offers the stories from the argument, in which the skill can be won, and leads to the order
 * scene for the chosen one. Load connects the buttons and the toggle once, and Show rebuilds the
 * list and drops the former choice. A tap on an item runs OnStorySelected, which stores the story,
 * moves the cursor and unlocks the execute button. Execute then connects to the server and opens
 * the scene only on success.
 */
using Quorvin.Success;
using R3;

namespace Quorvin.Dialog;

/// Chooses the story in which a girl can win a skill.
public sealed class SkillAcquisitionSuccessDialog : DialogBase<SkillAcquisitionSuccessDialog, SkillAcquisitionSuccessDialog.Argument>
{
    public sealed record Argument(Character TargetCharacter, Model.Master.Skill Skill, List<UserSuccessStory> Stories);

    const string AutoCompositionKey = "SuccessAutoCompositionFromNurture";

    readonly List<SkillAcquisitionSuccessListItem> itemComponents = [];

    [Layout] readonly Button buttonCancel = null!, buttonExecute = null!;
    [Layout] readonly ScrollView list = null!;
    [Layout] readonly SceneObject scrollItem = null!;
    [Layout] readonly SkillTitleListItem skillTitle = null!;
    [Layout] readonly Toggle autoDeckComposition = null!;

    Argument argument = null!;
    UserSuccessStory? selectedStory;

    public override void Load()
    {
        buttonCancel.OnOneClick(Close);
        buttonExecute.OnOneClick(() => SuccessManager.I.Prepare(Execute));
        // A player without a stored value gets the default 1, so the toggle starts switched on.
        autoDeckComposition.IsOn = PrefUtil.GetInt(AutoCompositionKey, 1) == 1;
        Own(autoDeckComposition.Changes.Subscribe(on => PrefUtil.SetInt(AutoCompositionKey, on ? 1 : 0)));
    }

    public override void Show(Argument argument)
    {
        this.argument = argument;
        selectedStory = null;
        buttonExecute.OpenUnless("NothingChosenYet");
        skillTitle.SetSkill(argument.Skill);
        list.Content!.Object.DestroyChildren();
        itemComponents.Clear();
        // The id breaks ties, so the order of the list passed in doesn't matter.
        foreach (var story in argument.Stories.OrderBy(story => story.StoryDifficulty).ThenBy(story => story.priority).ThenBy(story => story.storyId))
        {
            var item = scrollItem.Copy<SkillAcquisitionSuccessListItem>(list.Content.Object);
            item.SetStory(story, () => OnStorySelected(story));
            itemComponents.Add(item);
        }
    }

    void OnStorySelected(UserSuccessStory story)
    {
        selectedStory = story;
        foreach (var item in itemComponents) item.SetCursorActive(item.Story == story);
        buttonExecute.OpenUnless(null);
    }

    void Execute()
    {
        if (selectedStory is not { } story) return;
        // The order task gets the story's id only while the player has no order for it, and
        // otherwise null.
        int? missingOrder = Player.SuccessOrder.GetOrderByStoryId(story.storyId) == null ? story.storyId : null;
        NetworkManager.I.Connect(new(new StoriesTask(), new UserTask(), new VisitorTask(), new SuccessExchangeableItemTask(),
            new SuccessOrderTask(missingOrder))
        {
            CheckAssetUpdate = true,
            OnSuccess = () =>
            {
                SuccessDeckAutoCompositionTempData.I.Set(story, argument.Skill, argument.TargetCharacter, composes: autoDeckComposition.IsOn);
                // Looks the story up again by id after the tasks, and falls back on the tapped one
                // if none is found.
                var current = Player.SuccessStory.GetStory(story.storyId) ?? story;
                SuccessManager.I.SetSelectedStoryToSuccessManager(current);
                SuccessOrderCompositionScene.ChangeScene(new() { story = current }, SceneOption.Additive);
            },
        });
    }
}
