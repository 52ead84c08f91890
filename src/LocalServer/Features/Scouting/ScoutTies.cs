using Quorvin.Model.AssortmentOrderGacha;

namespace Quorvin.LocalServer;

/// Every scouted girl brings a tie, and ties can be exchanged for a girl of the player's choice. Those of past themes are converted to souvenirs.
sealed class ScoutTies : Feature
{
    public ScoutTies()
    {
        Get("/gacha/points/{0}/conversions", c => new GachaPointConversions { pointConversions = new TieBook(c).Offers((uint)c.Number(0)) });
        Put("/gacha/points/{0}/conversions/{1}", Exchange);
        Post("/gacha/points/{0}/remainder_conversions", Convert);
    }

    public static MemoryPiece Souvenirs(Call c)
    {
        var piece = c.Constants.pointConversion.memoryPiece;
        int held = c.Save.Items.items.Where(item => item.Is(Item.GetItemType(piece.type), piece.id)).Sum(item => item.Amount);
        return new() { giftableType = piece.type, giftableId = (uint)piece.id, amount = (uint)held };
    }

    // Doesn't check for room on the roster, because this may be the last chance.
    static PointExchange Exchange(Call c)
    {
        var (book, kind, amount) = (new TieBook(c), (uint)c.Number(0), c.Number("amount"));
        var offer = book.Offers(kind).Find(offer => offer.id == c.Number(1));
        Refusal.Unless(offer != null && amount is > 0 and <= byte.MaxValue, Reason.NotPossible);
        book.Spend(kind, offer!.resourceAmount * (uint)amount);
        return new() { characters = Scouting.Welcome(c, Enumerable.Repeat(offer.characterId, amount)), conversion = book.Conversion(kind) };
    }

    static RemainderExchange Convert(Call c)
    {
        var piece = c.Constants.pointConversion.memoryPiece;
        Rewards.Give(c, piece.type, piece.id, (int)new TieBook(c).SpendRemainder((uint)c.Number(0)));
        return new() { memoryPiece = Souvenirs(c) };
    }
}
