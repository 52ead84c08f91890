/*
 * Shows a story's banner with its place, a face and labels for new or locked stories. SetStory
 * fills the content and connects the click; UpdateState changes only size and frame, so the owner
 * calls it whenever the selection moves.
 */
using System.Numerics;
using Quorvin.Characters;

namespace Quorvin.Success;

/// The banner of a training story.
public sealed class StorySelectStoryListItem : Component
{
    static readonly Vector2 Usual = new(230, 94), Chosen = new(272, 112);

    [Layout] readonly Image place = null!;
    [Layout] readonly Portrait face = null!;
    [Layout] readonly Text title = null!;
    [Layout] readonly SceneObject bannerSmoke = null!, newObject = null!, lockObject = null!, selectedFrame = null!;

    public UserSuccessStory Story { get; private set; } = new();

    public void SetStory(UserSuccessStory story, Action onClick)
    {
        Story = story;
        // Both the background and the girl come from the look that belongs to the story's image.
        var look = StoryLook.Of(story.imageId);
        place.Picture = look.Background;
        face.Shot = look.Shot(look.First, "laugh") with { Crop = "card" };
        title.Value = story.title;
        // A locked story isn't marked as new, even though it was never played.
        newObject.Active = story is { playCount: 0, unlocked: true };
        lockObject.Active = !story.unlocked;
        Get<Button>()!.OnOneClick(onClick);
    }

    /// <summary>
    /// The chosen banner grows from 230 by 94 to 272 by 112 and swaps its smoke for the frame.
    /// </summary>
    public void UpdateState(bool selected)
    {
        Object.Rect.Size = selected ? Chosen : Usual;
        (bannerSmoke.Active, selectedFrame.Active) = (!selected, selected);
    }
}
