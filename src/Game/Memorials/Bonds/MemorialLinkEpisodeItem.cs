/*
 * Shows one scene of a link with its reward, and plays it at a click. The reward is claimed only
 * after the scene has been played, and shown only when the server has accepted the claim.
 */
using Quorvin.Model.Master;

namespace Quorvin.Dialog;

/// A scene of a link, unlocked at a certain level.
public sealed class MemorialLinkEpisodeItem : Component
{
    CharacterMemorialLinkEpisode scene = null!;
    CharacterStory.Story? story;

    [Layout] readonly Text title = null!;
    [Layout] readonly Button button = null!;
    [Layout] readonly SceneObject mask = null!, accepted = null!;
    [Layout] readonly GiftableObjectIcon giftIcon = null!;

    protected override void OnCreated() => button.OnOneClick(() => StoryListReward.Dirarorev.Play(scene.episodeId, AcceptedReward));

    public void Set(CharacterMemorialLinkEpisode episode, bool hold, CharacterStory.Story? own)
    {
        (scene, story) = (episode, own);
        title.Value = hold ? episode.Episode?.title ?? "" : Localize.I.Format("MemorialLinkEpisodeClosed", episode.level);
        (mask.Active, button.Interactable) = (!hold, hold);
        // Without a story record neither the gift nor the mark of acceptance appears.
        giftIcon.Object.Active = story is { AlreadyRead: false };
        accepted.Active = story is { AlreadyRead: true };
        if (story?.reward is { } reward) giftIcon.SetGiftItem(reward.giftableType, (int)reward.giftableId, (int)reward.quantity);
    }

    // Called after the dialog has closed.
    void AcceptedReward()
    {
        // A scene that was read before can be played again, but ends here without a second claim.
        if (story is not { AlreadyRead: false, reward: { } reward }) return;
        NetworkManager.I.Connect(new(new CharacterStoryUpdateTask(story.id))
        {
            OnSuccess = () => AcceptItemDialog.Open(new(reward.giftableType, (int)reward.giftableId, (int)reward.quantity)),
        });
    }
}
