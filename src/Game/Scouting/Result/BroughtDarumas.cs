namespace Quorvin.GUI;

/// Says what new SSR girls have brought, wherever they join.
public static class BroughtDarumas
{
    public static string WordsOf(ScoutFreebie gift) =>
        Localize.I.Format("ScoutBrought", GiftItem.GetGiftName(gift.giftableType, gift.giftableId), gift.amount);

    public static IEnumerable<string> WordsOf(IEnumerable<Character> girls) => ScoutFreebie.BroughtBy(girls).Select(WordsOf);
}
