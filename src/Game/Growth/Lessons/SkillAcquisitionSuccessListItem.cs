/*
 * One row of the story list, which SetStory fills and connects to the caller's action, while the
 * caller moves the cursor between rows with SetCursorActive.
 */
using Quorvin.Success;

namespace Quorvin.Scene;

/// A story in which a skill can be won.
public sealed class SkillAcquisitionSuccessListItem : Component
{
    [Layout] readonly Image place = null!;
    [Layout] readonly Text title = null!;
    [Layout] readonly DifficultyPlate difficulty = null!;
    [Layout] readonly Button buttonSelected = null!;
    [Layout] readonly SceneObject cursor = null!;

    public UserSuccessStory Story { get; private set; } = null!;

    public void SetStory(UserSuccessStory story, Action onSelected)
    {
        (Story, title.Value, place.Picture) = (story, story.title, StoryLook.Of(story.imageId).Background);
        difficulty.Show(story.StoryDifficulty);
        // A new row starts unmarked, to match a dialog in which nothing is chosen yet.
        SetCursorActive(false);
        buttonSelected.OnOneClick(onSelected);
    }

    public void SetCursorActive(bool active) => cursor.Active = active;
}
