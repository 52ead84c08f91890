namespace Quorvin.Model;

/// The probabilities of a scouting. The same numbers are shown to players and used for the draws.
/// <param name="cards">The cards of each rarity.</param>
public sealed class ScoutOdds(IReadOnlyDictionary<string, int[]> cards)
{
    const float Sure = 100;

    /// All girls of a rarity have the same probability, except for featured ones.
    /// <param name="rarities">Percent by the name of the rarity.</param>
    /// <param name="featuredShare">Percent for each of the featured girls.</param>
    public GachaFixCharacterProbability Of(Dictionary<string, float> rarities, IReadOnlyCollection<int> featured, float featuredShare)
    {
        return new()
        {
            rarities = rarities,
            SsRareCharacters = Girls("ssr"),
            SRareCharacters = Girls("sr"),
            RareCharacters = Girls("r"),
        };

        List<GachaCharacterProbability>? Girls(string rarity)
        {
            if (!rarities.TryGetValue(rarity, out float share)) return null;
            int special = cards[rarity].Count(featured.Contains);
            float usual = (share - special * featuredShare) / (cards[rarity].Length - special);
            return [.. cards[rarity].Select(id => featured.Contains(id)
                ? new GachaCharacterProbability { characterId = id, probability = featuredShare, pickup = true }
                : new GachaCharacterProbability { characterId = id, probability = usual })];
        }
    }

    /// If the player chooses the girl, every probability is 100%.
    public GachaFixCharacterProbability OfChoice(Dictionary<string, float> rarities)
    {
        var odds = Of(rarities, [], 0);
        foreach (var girl in ListsOf(odds).SelectMany(girls => girls.Girls)) girl.probability = Sure;
        return odds;
    }

    /// Draws the rarity first, then the girl by her probability within it.
    public static int Draw(GachaFixCharacterProbability odds, Random random)
    {
        var (_, girls) = Pick([.. ListsOf(odds)], rarity => rarity.Share, random);
        return Pick(girls, girl => girl.probability, random).characterId;
    }

    static IEnumerable<(float Share, List<GachaCharacterProbability> Girls)> ListsOf(GachaFixCharacterProbability odds) =>
        from rarity in ((string Name, List<GachaCharacterProbability>? Girls)[])
            [("ssr", odds.SsRareCharacters), ("sr", odds.SRareCharacters), ("r", odds.RareCharacters)]
        where rarity.Girls != null
        select (odds.rarities[rarity.Name], rarity.Girls!);

    static T Pick<T>(List<T> all, Func<T, float> share, Random random)
    {
        double luck = random.NextDouble() * all.Sum(one => (double)share(one));
        return all.Find(one => (luck -= share(one)) < 0) ?? all[^1];
    }
}
