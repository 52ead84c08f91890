using Quorvin.Model.Master;

namespace Quorvin.Scene.CharacterPortalDetail;

/// A story by its title, and the way into it.
public sealed class StoryItem : Component
{
    [Layout] readonly Text title = null!, description = null!;
    [Layout] readonly Button readButton = null!;

    Episode? episode;
    Action? onRead;

    protected override void OnCreated() => readButton.OnOneClick(() =>
    {
        AudioManager.I.StopVoice();
        StoryListReward.Dirarorev.Play(episode!.id, () => onRead?.Invoke());
    });

    /// <param name="onRead">She has told it to its end.</param>
    public void Set(Episode episode, Action? onRead)
    {
        (this.episode, this.onRead) = (episode, onRead);
        (title.Value, description.Value) = (episode.title, episode.description);
    }

    public void SetButtonActive(bool active) => readButton.Object.Active = active;
}
