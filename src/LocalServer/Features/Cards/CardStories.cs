namespace Quorvin.LocalServer;

/// The stories of a girl, by the cards that the school has or had of her.
sealed class CardStories : Feature
{
    public CardStories() => Get("/character_stories/profiles/{0}/characters", c => new CharacterStoryList { characters = [.. Chains(c.Save, c.Number(0)).Select(id => new CharacterStory { characterId = id })] });

    /// Each by the highest card that it has reached.
    static IEnumerable<int> Chains(Save save, int profileId) =>
        from card in save.EverInClub.Select(Master.Character.Get).OfType<Model.Master.Character>()
        where card.characterProfileId == profileId
        group card by card.groupId into chain
        select chain.MaxBy(card => card.rarity)!.id;
}
