/*
 * A UR card can take any look that CardLooks finds for it among the cards that were ever in the
 * club.
 */
namespace Quorvin.LocalServer;

/// Changes the pictures of cards.
sealed class Looks : Feature
{
    public Looks() => Put("/characters/{0}/skins", c => Dress(c, c.Save.Cards[(ulong)c.Number(0)], c.Number("skinCharacterId")));

    static void Dress(Call c, Character card, int look)
    {
        Refusal.Unless(card.Rarity == RarityEnum.UR && CardLooks.Of(card.CharacterMaster!, c.Save.EverInClub).Any(row => row.id == look), Reason.NotPossible);
        card.skinCharacterId = look;
    }
}
