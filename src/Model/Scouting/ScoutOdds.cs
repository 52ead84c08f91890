namespace Quorvin.Model;

/// Who may come at a scouting: the odds that a player is shown are those by which her girls are drawn.
/// <param name="cards">The cards of each rarity.</param>
public sealed class ScoutOdds(IReadOnlyDictionary<string, int[]> cards)
{
    const float Sure = 100;

    /// The girls of a rarity are equally likely, but for those whom the scouting is about.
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

    /// Where the player chooses, everybody comes for sure.
    public GachaFixCharacterProbability OfChoice(Dictionary<string, float> rarities)
    {
        var odds = Of(rarities, [], 0);
        foreach (var girl in ListsOf(odds).SelectMany(girls => girls.Girls)) girl.probability = Sure;
        return odds;
    }

    /// First the rarity, then the girl by her share in it.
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
