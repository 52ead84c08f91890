/*
 * Lists a girl's cards and shows the voice lines of the chosen one. Show fills the card list, and
 * choosing a card calls Select, which passes its lines to SetVoices of the base class. Without a
 * card to choose, a notice takes their place.
 */
namespace Quorvin.Scene.CharacterPortalDetail;

/// A girl's lines on each of her cards.
public sealed class PortalSceneVoiceView : PortalVoiceList
{
    [Layout] readonly SituationCards cards = null!;
    [Layout] readonly SituationCardItem situationCardItemOrigin = null!;
    [Layout] readonly Text asKnownAsText = null!;

    public override void Show(int profileId)
    {
        cards.Clear();
        // Girls from other schools have cards, but no stories here.
        var stories = Player.CharacterStory.GetCharacterStories(profileId) is { Count: > 0 } own ? own
            : Player.CharacterStory.GetByProfileId(profileId).characters;
        foreach (var (card, owned) in GetScenesWithBeforeUr(stories))
            cards.Add(situationCardItemOrigin, Select).SetCharacter(card, isLock: !owned, profileId);
        if (cards.ChooseFirst()) return;
        asKnownAsText.Value = "";
        // The empty list also turns on missingVoiceObject, which the next line fills.
        SetVoices([]);
        missingVoiceObject.Get<MissingGirl>()!.Show(Master.CharacterProfile.Get(profileId)!, "PortalSceneVoiceMissing");
    }

    /// A UR card is followed by the card from which it was awakened.
    public static IEnumerable<(Model.Master.Character? Card, bool Owned)> GetScenesWithBeforeUr(IEnumerable<CharacterStory> stories)
    {
        // A UR story gives two pairs, any other story one. A story without a card still gives a
        // pair, with a null card.
        foreach (var story in stories)
        {
            yield return (story.Character, !story.Locked);
            if (story.Character is { Rarity: RarityEnum.UR } card) yield return (card.GetUrOrigin(), true);
        }
    }

    void Select(SituationCardItem card)
    {
        asKnownAsText.Value = card.Character?.asKnownAs ?? "";
        // Card lines are played by the card's soundId, not by the profile id. No card, or no
        // loaded library, gives an empty list.
        SetVoices(card.Character == null ? [] : SituationCardVoiceLibrary.I?.GetVoices(card.Character)
            .Select(voice => new VoiceItem.Argument(VoiceCategory.Scene, voice.Title, card.Character.soundId, voice.voiceId)) ?? []);
    }
}
