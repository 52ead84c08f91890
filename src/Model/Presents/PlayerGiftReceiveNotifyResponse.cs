namespace Quorvin.Model;

/// The received presents, with the code that adds them to the player's data.
public class PlayerGiftReceiveNotifyResponse
{
    public List<GiftResponse>? receivedGifts;
    public List<GiftResponse>? unreceivedGifts; // those without room
    public User? user;
    public List<Character>? characters;
    public List<CharacterMaterial>? materials;
    public List<Item>? items;
    public List<MemorialPhoto>? memorialPhotos;

    /// Adds everything to the player's data. Returns the introductions of new girls, which the caller has to play.
    public List<Master.Episode> Take()
    {
        foreach (var gift in receivedGifts ?? [])
        {
            Player.GiftUnReceived.Data?.gifts.RemoveAll(held => held.id == gift.id);
            ReceiveHandledGift(gift);
        }
        if (user != null) Player.User.Set(new() { user = user });
        var meetings = ReceiveCharacters(characters ?? []);
        ReceiveMaterials(materials ?? []);
        ReceiveItems(items ?? []);
        ReceiveMemorialPhotos(memorialPhotos ?? []);
        return meetings;
    }

    /// The introductions of new girls, which the caller has to play.
    public static List<Master.Episode> ReceiveCharacters(IEnumerable<Character> characters)
    {
        var meetings = new List<Master.Episode>();
        foreach (var character in characters)
        {
            Player.Character.Characters.Add(character);
            PlayerCharacter.newCharacter.Add(character);
            if (character is { isNew: true, CharacterMaster: { } row } && !row.IsMaterial()
                && Manager.Master.Episode.Get(row.firstTimeEncounterEpisodeId) is { } meeting)
                meetings.Add(meeting);
        }
        return meetings;
    }

    public static void ReceiveMaterials(IEnumerable<CharacterMaterial> materials)
    {
        foreach (var material in materials) Player.MaterialCharacter.Replace(material);
    }

    public static void ReceiveItems(IEnumerable<Item> items)
    {
        foreach (var item in items) Player.Item.Data?.ReplaceItemCount(item);
    }

    public static void ReceiveMemorialPhotos(IEnumerable<MemorialPhoto> memorialPhotos) => Player.MemorialPhoto.Update([.. memorialPhotos]);

    /// The client adds these itself. All others are included in other records of the answer.
    public static void ReceiveHandledGift(GiftResponse gift)
    {
        GiftableTypeHelper.Parse(gift.giftableType, out var type, out _);
        if (type == GiftableType.TrustPoint && Manager.Master.TrustPoint.Get(gift.giftableId) is { } trust) ReceiveTrust(trust, gift.quantity);
        if (type == GiftableType.CharacterStory && Manager.Master.CharacterStoryExtraStory.Get(gift.giftableId) is { } story)
            Player.CharacterStory.AddExtraStory(story);
        if (type == GiftableType.CharacterVoice && Manager.Master.CharacterVoiceExtraVoice.Get(gift.giftableId) is { } voice) Player.CharacterVoice.Add(voice);
    }

    static void ReceiveTrust(Master.TrustPoint trust, int quantity)
    {
        int points = trust.point * quantity;
        if (Player.CharacterProfiles.GetByProfileId(trust.characterProfileId) is { } profile) profile.trustPoint += points;
        else Player.CharacterProfiles.Insert(trust.characterProfileId, points);
    }
}
