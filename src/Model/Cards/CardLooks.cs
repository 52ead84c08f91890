namespace Quorvin.Model;

/// The pictures in which a card of the highest rarity can be dressed.
public static class CardLooks
{
    /// Her own first, then those of the other cards of the same girl. Each of the highest rarity brings the one that it came from.
    /// <param name="collected">All that were ever in the club.</param>
    public static IEnumerable<Master.Character> Of(Master.Character card, IEnumerable<int> collected) =>
        card.Rarity != RarityEnum.UR ? [card] : collected.Select(Manager.Master.Character.Get).OfType<Master.Character>()
            .Where(other => other.characterProfileId == card.characterProfileId && other.id != card.id && other.Rarity > RarityEnum.SR)
            .OrderByDescending(other => other.Rarity).ThenByDescending(other => other.BaseRarity).ThenByDescending(other => other.id)
            .Prepend(card).SelectMany(WithOrigin).Distinct();

    static IEnumerable<Master.Character> WithOrigin(Master.Character card) =>
        card.Rarity == RarityEnum.UR && card.GetUrOrigin() is { } origin ? [card, origin] : [card];
}
