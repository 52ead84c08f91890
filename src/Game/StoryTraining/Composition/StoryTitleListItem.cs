/*
 * Shows a story's title and difficulty, and a cursor while it is selected. The list that owns the
 * item decides on selection and clicks: the button is connected once and calls the action set
 * last, so SetOnClick replaces the earlier one.
 */
using Quorvin.Success;

namespace Quorvin.GUI;

/// A training story in a list from which the player chooses one.
public sealed class StoryTitleListItem : Component
{
    [Layout] readonly SceneObject cursor = null!;
    [Layout] readonly Text storyName = null!;
    [Layout] readonly DifficultyPlate difficulty = null!;

    Action? onClickAction;

    public UserSuccessStory Story { get; private set; } = new();

    protected override void OnCreated() => Get<Button>()!.OnOneClick(() => onClickAction?.Invoke());

    public void SetStory(UserSuccessStory story)
    {
        Story = story;
        storyName.Value = story.title;
        difficulty.Show(story.StoryDifficulty);
    }

    public void SetSelected(bool selected) => cursor.Active = selected;
    public void SetOnClick(Action action) => onClickAction = action;
}
