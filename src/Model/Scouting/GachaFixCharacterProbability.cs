/*
 * Lists the girls that a draw can give, split by rarity, with their probabilities. A missing
 * rarity stays null and keeps its place in the array of GetLineup, while GetLineupList and
 * GetAllList flatten the lists in the order SSR, SR, R. They all go through Sort, which looks up
 * the master rows with CardOf.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// The available girls by rarity.
public class GachaFixCharacterProbability
{
    /// <summary>
    /// Percent by the keys ssr, sr and r. ScoutOdds.Draw reads the share of each list that isn't
    /// null, so its key has to exist here.
    /// </summary>
    public Dictionary<string, float> rarities = [];
    [JsonPropertyName("ssr")] public List<GachaCharacterProbability>? SsRareCharacters;
    [JsonPropertyName("sr")] public List<GachaCharacterProbability>? SRareCharacters;
    [JsonPropertyName("r")] public List<GachaCharacterProbability>? RareCharacters;

    /// SSR, SR and R, each in the order for the player.
    public List<GachaCharacterProbability>?[] GetLineup() => [Sort(SsRareCharacters), Sort(SRareCharacters), Sort(RareCharacters)];

    public List<GachaCharacterProbability> GetLineupList() => [.. GetLineup().SelectMany(rarity => rarity ?? [])];

    /// <summary>
    /// Ids without a master row are dropped, so this can be shorter than GetLineupList.
    /// </summary>
    public List<Master.Character> GetAllList() =>
        [.. GetLineupList().Select(entry => Manager.Master.Character.Get(entry.characterId)).OfType<Master.Character>()];

    /// Featured girls come first, then those with the highest potential, then the most likely ones.
    public static List<GachaCharacterProbability>? Sort(List<GachaCharacterProbability>? source) => source == null ? null :
    [
        .. source.Select(entry => (entry, card: CardOf(entry)))
            .OrderByDescending(one => one.entry.pickup)
            .ThenByDescending(one => one.card?.CanBeUR == true)
            .ThenByDescending(one => Math.Round((double)one.entry.probability, 4, MidpointRounding.AwayFromZero))
            .ThenByDescending(one => one.card?.GetCharacterProfile()?.priority ?? 0)
            .ThenBy(one => one.entry.characterId)
            .Select(one => one.entry),
    ];

    /// <summary>
    /// A null result doesn't remove the entry: Sort ranks it as a card without UR potential and
    /// with priority 0.
    /// </summary>
    static Master.Character? CardOf(GachaCharacterProbability entry)
    {
        var card = Manager.Master.Character.Get(entry.characterId);
        if (card == null) Log.ErrorOnce($"Scouting offers the card {entry.characterId}, which no table knows");
        return card;
    }
}
