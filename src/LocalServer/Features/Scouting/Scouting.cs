namespace Quorvin.LocalServer;

/// Scouts girls for gems and tickets. They are added to the school before the game shows them.
sealed class Scouting : Feature
{
    public Scouting()
    {
        Get("/gachas", Listed);
        Get("/gachas/{0}/lineup", c => new GachaLineup { variations = LineUp(new ScoutBook(c), c.Number(0)) });
        Get("/gachas/{0}/attention", Attention);
        Post("/gachas/{0}/variations", Draw);
    }

    /// The data for the home screen.
    public static void Announce(Call c, MypageIcon icon)
    {
        var book = new ScoutBook(c);
        icon.hasAssortmentOrder = DreamNine.IsOpen(c);
        icon.freeWishes = DreamNine.LeftFor(c);
        icon.displayFreeGachaIcon = book.HasFreeDraw;
        icon.scoutTickets = book.UsableTickets;
        icon.displayGachaNewIcon = book.NewestTheme > c.Save.Scouting.seenTheme;
    }

    static PlayerGacha Listed(Call c)
    {
        var (book, ties) = (new ScoutBook(c), new TieBook(c));
        c.Save.Scouting.seenTheme = Math.Max(c.Save.Scouting.seenTheme, book.NewestTheme);
        return new()
        {
            gachas = book.Gachas,
            conversions = [.. ties.Conversions],
            remainderConversions = [.. ties.Remainders],
            memoryPiece = ScoutTies.Souvenirs(c),
        };
    }

    static List<GachaVariationProbability> LineUp(ScoutBook book, int id)
    {
        var gacha = book.Find(id);
        return gacha.variations.ConvertAll(way => book.OddsOf(gacha, way));
    }

    static Attention Attention(Call c)
    {
        var book = new ScoutBook(c);
        return new() { characters = [.. book.Attention(book.Find(c.Number(0))).Select(id => new Attention.Pickup { characterId = id })] };
    }

    static ScoutAnswer Draw(Call c)
    {
        var book = new ScoutBook(c);
        var gacha = book.Find(c.Number(0));
        var way = gacha.variations.Find(way => way.id == c.Number("id")) ?? throw new Refusal(Reason.NotPossible);
        Refusal.Unless(way.IsDrawPossible, Reason.NoDrawLeft);
        Refusal.Unless(c.Save.Cards.Count + way.packCount <= c.Constants.user.characterCapacity.max, Reason.RosterFull);
        int[] girls = Girls(c, book.OddsOf(gacha, way), way);

        bool byTicket = way.resourceType == GachaVariation.ResourceType.GachaTicket;
        if (byTicket) Prices.Pay(c, ItemType.GachaTicket, way.resourceId, way.discountedResourceAmount);
        else Prices.PayStars(c.Save.User, way.discountedResourceAmount);
        book.CountDraw(gacha, way);
        Missions.Count(c, MissionType.Gacha, way.packCount);
        foreach (var extra in book.FreebiesOf(way)) Rewards.Give(c, extra.giftableType, extra.giftableId, extra.amount);

        var scouted = Welcome(c, girls);
        return new()
        {
            user = Club.Settled(c),
            items = byTicket ? c.Save.Items.items.FindAll(item => item.Is(ItemType.GachaTicket, way.resourceId)) : [],
            characters = scouted,
            freebies = [.. ScoutFreebie.BroughtBy(scouted), .. book.FreebiesOf(way)],
            conversion = new TieBook(c).Conversion(gacha.pointId),
            variation = new ScoutBook(c).Current(gacha, way),
        };
    }

    static int[] Girls(Call c, GachaVariationProbability odds, GachaVariation way)
    {
        if (way.type != GachaVariation.GachaVariationType.SelectableTicket)
            return [.. Enumerable.Range(1, way.packCount)
                .Select(i => ScoutOdds.Draw(i == way.packCount && odds.fix != null ? odds.fix : odds.normal!, c.Random))];
        int wanted = c.Number("characterId");
        Refusal.Unless(odds.normal!.GetLineupList().Exists(girl => girl.characterId == wanted), Reason.NotPossible);
        return [wanted];
    }

    /// Only who isn't known in this form yet is new, nor in one that it awakens to.
    /// <param name="given">Collects what they bring.</param>
    public static List<Character> Welcome(Call c, IEnumerable<int> girls, Given? given = null)
    {
        var known = c.Save.Cards.All.Concat(c.Save.Reserve.All).Select(card => card.CharacterMaster).OfType<Model.Master.Character>().ToList();
        List<Character> welcomed = [.. girls.Select(id =>
        {
            var girl = Newcomers.Make(id);
            var card = girl.CharacterMaster!;
            girl.isNew = !known.Exists(own => own.IsSameGroup(card) && own.Rarity >= card.Rarity);
            known.Add(card);
            c.Save.Cards.Add(girl);
            return girl;
        })];
        foreach (var brought in ScoutFreebie.BroughtBy(welcomed)) Rewards.Give(c, brought.giftableType, brought.giftableId, brought.amount, given);
        return welcomed;
    }
}
