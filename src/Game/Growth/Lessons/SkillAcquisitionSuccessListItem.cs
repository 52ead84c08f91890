namespace Quorvin.Scene;

/// A story in which a skill can be won.
public sealed class SkillAcquisitionSuccessListItem : Component
{
    [Layout] readonly Text title = null!;
    [Layout] readonly Button buttonSelected = null!;
    [Layout] readonly SceneObject cursor = null!;

    public UserSuccessStory Story { get; private set; } = null!;

    public void SetStory(UserSuccessStory story, Action onSelected)
    {
        (Story, title.Value) = (story, story.title);
        SetCursorActive(false);
        buttonSelected.OnOneClick(onSelected);
    }

    public void SetCursorActive(bool active) => cursor.Active = active;
}
