namespace Quorvin.Model;

/// The pictures that a UR card can show.
public static class CardLooks
{
    /// Her own picture first, then those of other cards of the same girl. UR cards also add the picture from before their awakening.
    /// <param name="collected">All cards that the club has or had.</param>
    public static IEnumerable<Master.Character> Of(Master.Character card, IEnumerable<int> collected) =>
        card.Rarity != RarityEnum.UR ? [card] : collected.Select(Manager.Master.Character.Get).OfType<Master.Character>()
            .Where(other => other.characterProfileId == card.characterProfileId && other.id != card.id && other.Rarity > RarityEnum.SR)
            .OrderByDescending(other => other.Rarity).ThenByDescending(other => other.BaseRarity).ThenByDescending(other => other.id)
            .Prepend(card).SelectMany(WithOrigin).Distinct();

    static IEnumerable<Master.Character> WithOrigin(Master.Character card) =>
        card.Rarity == RarityEnum.UR && card.GetUrOrigin() is { } origin ? [card, origin] : [card];
}
