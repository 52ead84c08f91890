/*
 * Spreads a card's links over pages of fixed places, and runs the steps that follow a purchase.
 * LevelUp checks the trust, asks for confirmation and fetches the link again. ShowScene then
 * claims an unread story and plays it, and AfterLevelUp presents the reward, redraws the board and
 * animates the link. The field untied joins these steps: it marks a new link, which is drawn as
 * locked until the last one.
 */
using System.Collections;

namespace Quorvin.Scene;

/// The board with a card's links, page by page. The photo comes last.
public sealed class MemorialLinkListView : Component
{
    Character? model;
    /// <summary>
    /// Set only between the creation of a link and the moment its thread is tied.
    /// </summary>
    MemorialLink? untied;

    [Layout] readonly Button leftButton = null!, rightButton = null!;
    [Layout] readonly List<MemorialLinkDisplay> linkDisplays = [];
    [Layout] readonly SceneObject touchPrevent = null!;

    public int CurrentPage
    {
        get;
        private set
        {
            field = value;
            Show();
        }
    }

    protected override void OnCreated()
    {
        leftButton.OnOneClick(() => CurrentPage--);
        rightButton.OnOneClick(() => CurrentPage++);
    }

    public void Set(Character baseCharacter)
    {
        model = baseCharacter;
        Show();
    }

    public void Show()
    {
        if (model == null) return;
        List<MemorialLink?> places = [.. MemorialLinkPlaces.Of(model)];
        // Null stands for the empty photo place, added only if the card has no photo link.
        if (!places.Exists(link => link!.IsPhotoLink)) places.Add(null);
        // With 4 displays and 9 places, page 1 starts at place 4, and the right button shows
        // because 9 is more than 8.
        int first = CurrentPage * linkDisplays.Count;
        (leftButton.Object.Active, rightButton.Object.Active) = (CurrentPage > 0, places.Count > first + linkDisplays.Count);
        foreach (var (i, display) in linkDisplays.Index())
            if (first + i >= places.Count) display.Clear();
            else if (places[first + i] is { } link) display.SetLink(link, link == untied);
            else display.SetEmptyPhotoLink(model.id);
    }

    /// Creates a link, or raises its level.
    public void LevelUp(MemorialLink link)
    {
        if (link.CharacterMemorialLink?.Condition is { TrustConditionValid: false } condition)
            MemorialBaseItem.TellTrust(condition, "MemorialLinkTrustBody", Localize.I.Get(link.IsLock ? "MemorialLinkOpenWord" : "MemorialLinkRaiseWord"));
        else MemorialLinkLevelUpConfirmDialog.Ask(link, done =>
        {
            // Fetched from the player's records, since the link given here may date from before
            // the purchase.
            if (done && Player.MemorialLink.GetByCharacterMemorialLinkId(link.characterMemorialLinkId, link.userCharacterId) is { } raised) ShowScene(raised);
        });
    }

    // The reward is claimed before the scene begins, so that an interruption can't lose it.
    void ShowScene(MemorialLink link)
    {
        // Level 1 means that the link has just been created rather than raised.
        if (link.level == 1) untied = link;
        var scene = link.CurrentLevelEpisode;
        // No story, or one already read, leaves nothing to claim, so the scene plays without a
        // request.
        if (MemorialLinkStories.Of(link, scene) is not { AlreadyRead: false } story)
            StoryListReward.Dirarorev.Play(scene?.episodeId ?? 0, () => Run(AfterLevelUp(link, null)));
        else NetworkManager.I.Connect(new(new CharacterStoryUpdateTask(story.id))
        {
            OnSuccess = () => StoryListReward.Dirarorev.Play(scene!.episodeId, () => Run(AfterLevelUp(link, story.reward))),
        });
    }

    IEnumerator AfterLevelUp(MemorialLink link, CharacterStory.Reward? reward)
    {
        // Blocks touches until the animation ends, so that the page can't change under it.
        touchPrevent.Active = true;
        if (reward != null) yield return AcceptItemDialog.Ask(new(reward.giftableType, (int)reward.giftableId, (int)reward.quantity));
        // Remembered before the field is cleared, and cleared before Show, which then draws the
        // link as open.
        bool isNew = untied != null;
        untied = null;
        Show();
        if (!isNew) yield return MemorialLinkLevelUpResultDialog.Ask(link);
        // The link may be on a page that isn't shown; then there is nothing to animate.
        if (linkDisplays.Find(display => display.Link == link) is { } shown) yield return isNew ? shown.Tie() : shown.Shine();
        touchPrevent.Active = false;
    }
}
