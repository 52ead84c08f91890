/*
 * Builds a girl's cards and lists the stories of the selected one. Show(int) adds the cards and
 * chooses the first unlocked one, whose callback fills storyRoot; character cards use
 * SelectSituationCard, the joining and extra cards use lambdas. Every choice empties storyRoot
 * first, so rows last until the next choice. When a character story is read, OnRead sends the
 * update and, on success, refreshes the card and the row and passes the reward to Present.
 */
using CharacterProfile = Quorvin.Model.Master.CharacterProfile;

namespace Quorvin.Scene.CharacterPortalDetail;

/// The stories of a girl: those of her cards, how she joined the club, and others that the player has unlocked.
public sealed class PortalStoryView : PortalViewBase
{
    [Layout] readonly SituationCards cards = null!;
    [Layout] readonly SituationCardItem situationCardItemOrigin = null!, joinCardItemOrigin = null!, extraCardItemOrigin = null!;
    [Layout] readonly CharacterStoryItem characterStoryItemOrigin = null!;
    [Layout] readonly StoryItem extraStoryItemOrigin = null!;
    [Layout] readonly SkitItem skitItemOrigin = null!;
    [Layout] readonly SceneObject storyRoot = null!, heading = null!;
    [Layout] readonly Text asKnownAsText = null!, openedStoryText = null!;
    [Layout] readonly MissingGirl missingStoryObject = null!;

    CharacterProfile characterProfile = null!;

    public override void Show(int profileId)
    {
        CommonHeader.SetTitle("CharacterPortalStoryViewTitle");
        // Has to be set before ShowList, because choosing the first card already runs a callback
        // that reads this field.
        characterProfile = Master.CharacterProfile.Get(profileId)!;
        cards.Clear();
        ShowList(profileId);
    }

    void ShowList(int profileId)
    {
        // ChooseFirst searches in the order of adding, so her character cards go before the
        // joining and extra cards.
        foreach (var story in Player.CharacterStory.GetCharacterStories(profileId))
        {
            var card = cards.Add(situationCardItemOrigin, SelectSituationCard);
            card.SetCharacter(story.Character, story.Locked, profileId);
            card.SetNewIconActive(story.IsNew());
        }
        if (CharacterJoinEpisodeLibrary.I?.GetJoinEpisode(profileId) is { } joining)
            cards.Add(joinCardItemOrigin, _ => Show(Localize.I.Get("PortalStoryTogether"), "1", [joining]));
        if (ExtraStories.Any() || Skits.Any()) cards.Add(extraCardItemOrigin, _ =>
        {
            // Show empties storyRoot, so the skits have to be added after it. The count covers
            // both kinds: 3 stories and 2 skits give "5".
            Show(characterProfile.FullName, $"{ExtraStories.Count() + Skits.Count()}", ExtraStories);
            foreach (var skit in Skits) skitItemOrigin.Object.Copy<SkitItem>(storyRoot).Set(skit);
        });
        if (!cards.ChooseFirst()) ShowNothing();
    }

    /// <summary>
    /// Evaluated anew at each use, so it follows the current girl and the player's data. OfType
    /// drops entries whose master row is null.
    /// </summary>
    IEnumerable<Model.Master.CharacterStoryExtraStory> Extras =>
        Player.CharacterStory.GetByProfileId(characterProfile.id).extraStories.Select(story => story.Master).OfType<Model.Master.CharacterStoryExtraStory>();
    IEnumerable<Model.Master.Episode> ExtraStories => Extras.Select(story => story.Episode).OfType<Model.Master.Episode>();
    IEnumerable<Model.Master.CharacterStoryExtraStory> Skits => Extras.Where(story => story.SkitId != 0).OrderBy(story => story.priority);

    CharacterStory? StoriesOf(SituationCardItem card) =>
        Player.CharacterStory.GetByProfileId(characterProfile.id).characters.Find(story => story.characterId == card.Character?.id);

    void SelectSituationCard(SituationCardItem card)
    {
        // A card without an entry, or without a story that has a script, ends in an empty list and
        // the placeholder.
        var stories = StoriesOf(card)?.KnownStories.FindAll(story => story.Episode!.HasScript) ?? [];
        if (stories.Count == 0)
        {
            ShowNothing();
            return;
        }
        // Counts the unlocked stories against the listed ones: 4 stories with 1 locked give "3/4".
        // No episodes are passed, because the rows with rewards are added below.
        Show(card.Character!.asKnownAs, $"{stories.Count(story => !story.Locked)}/{stories.Count}", []);
        foreach (var story in stories) characterStoryItemOrigin.Object.Copy<CharacterStoryItem>(storyRoot).Set(story, characterProfile.id, OnRead);
    }

    void Show(string title, string count, IEnumerable<Model.Master.Episode> episodes)
    {
        storyRoot.DestroyChildren();
        (asKnownAsText.Value, openedStoryText.Value) = (title, count);
        (heading.Active, missingStoryObject.Object.Active) = (true, false);
        // These rows get no callback, so reading them does not run OnRead.
        foreach (var episode in episodes) extraStoryItemOrigin.Object.Copy<StoryItem>(storyRoot).Set(episode, characterProfile.id, null);
    }

    void ShowNothing()
    {
        // Show turns the heading on and the placeholder off, so both are set the other way after
        // it.
        Show("", "", []);
        (heading.Active, missingStoryObject.Object.Active) = (false, true);
        // An entry for any of her characters counts as having met her and selects the text about
        // the missing card.
        bool met = Player.CharacterStory.GetByProfileId(characterProfile.id).characters.Count > 0;
        missingStoryObject.Show(characterProfile, met ? "PortalStoryCardMissing" : "PortalStoryNotMet");
    }

    void OnRead(CharacterStoryItem row)
    {
        // Stops if no card is selected, the row has been destroyed or the story is already marked
        // as read, so that it is not reported again.
        if (cards.Selected is not { } card || !row.Object.Alive() || row.AlreadyRead) return;
        var counters = CommonHeader.StarCoinWithCharacterCapacity;
        // Set before the request, so it holds when the answer arrives; Present clears it if there
        // is nothing for the counters to receive.
        counters.IsGetAfterAnimation = true;
        NetworkManager.I.Connect(new(new CharacterStoryUpdateTask(row.StoryId))
        {
            OnSuccess = () =>
            {
                // Other stories of the card may still be new, so the mark is worked out again
                // instead of simply removed.
                card.SetNewIconActive(StoriesOf(card)?.IsNew() == true);
                row.MarkAsRead(true);
                Present(row.Reward);
            },
        });
    }

    void Present(CharacterStory.Reward? reward)
    {
        var counters = CommonHeader.StarCoinWithCharacterCapacity;
        // As && binds before ||, this stops without a reward, or with one that is neither stars
        // nor star pieces.
        if (reward == null || !reward.IsStar() && !reward.IsStarPiece())
        {
            counters.IsGetAfterAnimation = false;
            return;
        }
        var (type, id, amount) = (reward.giftableType, (int)reward.giftableId, (int)reward.quantity);
        AcceptItemDialog.Ask(new(type, id, amount), _ => counters.Receive([new(type, id, amount)]));
    }
}
