/*
 * Shows the title of one episode and plays it on a click, unless the item is locked.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// A story to read again. It brings no rewards.
public sealed class StorySectionListItem : Component
{
    [Layout] readonly SceneObject openLook = null!, lockObject = null!, prefix = null!;
    [Layout] readonly Text chapterTitlePrefix = null!, chapterTitle = null!, lockedText = null!;

    Episode? episode;

    Button Button => Get<Button>()!;

    /// <summary>
    /// Reads the episode at the click, so a later Set changes what is played.
    /// </summary>
    protected override void OnCreated() => Button.OnOneClick(() => StoryListReward.Dirarorev.Play(episode?.id ?? 0, () => { }));

    public void Set(string titlePrefix, string title, Episode? episode)
    {
        this.episode = episode;
        (chapterTitlePrefix.Value, chapterTitle.Value) = (titlePrefix, title);
        prefix.Active = titlePrefix != "";
        SetLocked(false);
    }

    /// <summary>
    /// Call this after Set, which unlocks the item again. Locking also makes the button inert, so a
    /// click starts nothing.
    /// </summary>
    public void SetLocked(string words)
    {
        lockedText.Value = words;
        SetLocked(true);
    }

    void SetLocked(bool locked) => (openLook.Active, lockObject.Active, Button.Interactable) = (!locked, locked, !locked);
}
