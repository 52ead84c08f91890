/*
 * Fills a list row with a training's title, picture and as many faces as fit, and passes its
 * chapter to the callback on a click.
 */
using Quorvin.Model.StoryListSuccess;
using Quorvin.Success;

namespace Quorvin.Scene;

/// A story training and its characters.
public sealed class SuccessChapterListItem : Component
{
    [Layout] readonly Text chapterTitle = null!, plusProfiles = null!;
    [Layout] readonly Image banner = null!;
    [Layout] readonly List<RoundSdFace> profiles = [];

    Action? open;

    /// <summary>
    /// Set only replaces the action, so a reused item calls just its latest callback.
    /// </summary>
    protected override void OnCreated() => Get<Button>()!.OnOneClick(() => open?.Invoke());

    public void Set(Chapter chapter, Action<Chapter>? onClick)
    {
        open = () => onClick?.Invoke(chapter);
        chapterTitle.Value = chapter.title;
        banner.Picture = Master.SuccessStory.Get(chapter.id) is { } story ? StoryLook.Of(story.imageId).Background : null;
        // Duplicates are dropped, and ids without a profile sort last.
        SetProfile([.. chapter.characterProfileIds.Distinct().OrderByDescending(id => Master.CharacterProfile.Get(id)?.priority ?? int.MinValue)]);
    }

    void SetProfile(int[] ids)
    {
        profiles.Fill(ids, (face, id) => face.Load(id, 1));
        // With 5 ids and 3 faces, the text is "+2"; it is hidden when all fit.
        plusProfiles.Object.Active = ids.Length > profiles.Count;
        plusProfiles.Value = $"+{ids.Length - profiles.Count}";
    }
}
