namespace Quorvin.Scene;

/// All links that a card can have, created or not: those with other girls, then the one with a photo, if there is any.
public static class MemorialLinkPlaces
{
    public static IEnumerable<MemorialLink> Of(ICharacter card)
    {
        var links = card.MemorialLinks.ToList();
        return
        [
            .. Master.CharacterMemorialLink.GetByCharacterId(card.CharacterId).Select(place =>
                links.Find(link => link.characterMemorialLinkId == place.id) ?? MemorialLink.CreateLockedLink(card.Id, place.id)),
            .. links.Where(link => link.MemorialPhoto != null),
        ];
    }
}
