namespace Quorvin.Model;

/// A card with a link that another card could fill.
public readonly record struct Linkable(Master.MemorialLink.Type Type, Character Card)
{
    /// All of the player's cards to which this one could be linked, except for those of its own group.
    public static IEnumerable<Linkable> For(ICharacter partner)
    {
        if (partner.CharacterMaster is not { } master) return [];
        var places = from place in Manager.Master.CharacterMemorialLink.ObjectList
                     where place.Condition?.characterProfileId == partner.CharacterProfileId && place.MemorialLinkMaster != null
                     from card in Player.Character.Characters
                     where card.characterId == place.characterId
                     select new Linkable(place.MemorialLinkMaster!.LinkType, card);
        var photos = from link in Player.MemorialLink.Data?.memorialLinks ?? []
                     where link.IsPhotoLink && link.CharacterProfileId == partner.CharacterProfileId && link.BaseCharacter != null
                     select new Linkable(link.LinkType, link.BaseCharacter!);
        return places.Concat(photos).Where(found => found.Card.CharacterMaster?.IsSameGroup(master) == false).Distinct()
            .OrderByDescending(found => found.Card.ProfileMaster?.priority).ThenBy(found => found.Card.id);
    }
}
