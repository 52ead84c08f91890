/*
 * Holds the twelve ranks of a card and reaches them by field, by status number through RankOf, or
 * as ordered arrays. The arrays from FielderRanks, PitcherRanks and Ranks feed the comparison, the
 * checks for the maximum and the search for the lowest rank. Map builds a new object from all
 * twelve ranks, and GetMaximum relies on it. A new rank therefore has to be added to the fields,
 * Map, RankOf and one of the arrays, and to IsForPitchers if only pitchers have it.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// The hidden abilities of a card: eight for every player, and four more for pitchers.
public class Potential
{
    [JsonPropertyName("willpower")] public PotentialRank Willpower;
    [JsonPropertyName("durability")] public PotentialRank Durability;
    [JsonPropertyName("lucky")] public PotentialRank Lucky;
    [JsonPropertyName("intelligence")] public PotentialRank Intelligence;
    [JsonPropertyName("throwing")] public PotentialRank Throwing;
    [JsonPropertyName("baseRunning")] public PotentialRank BaseRunning;
    [JsonPropertyName("baseStealing")] public PotentialRank BaseStealing;
    [JsonPropertyName("leadership")] public PotentialRank Leadership;
    [JsonPropertyName("resiliency")] public PotentialRank Resiliency;
    [JsonPropertyName("stretch")] public PotentialRank Stretch;
    [JsonPropertyName("sharpness")] public PotentialRank Sharpness;
    [JsonPropertyName("quick")] public PotentialRank Quick;

    /// <summary>
    /// A shallow copy is enough, because the ranks are values: raising one in the copy leaves this
    /// card alone.
    /// </summary>
    public Potential Clone() => (Potential)MemberwiseClone();

    /// <summary>
    /// Starts from an object whose ranks are all G, the default of the struct, and ignores them.
    /// </summary>
    public static Potential GetMaximum() => new Potential().Map((_, _) => PotentialRank.S);

    /// Replaces every rank. The function's second argument reads the same rank of another card.
    public Potential Map(Func<PotentialRank, Func<Potential, PotentialRank>, PotentialRank> change) => new()
    {
        Willpower = change(Willpower, other => other.Willpower),
        Durability = change(Durability, other => other.Durability),
        Lucky = change(Lucky, other => other.Lucky),
        Intelligence = change(Intelligence, other => other.Intelligence),
        Throwing = change(Throwing, other => other.Throwing),
        BaseRunning = change(BaseRunning, other => other.BaseRunning),
        BaseStealing = change(BaseStealing, other => other.BaseStealing),
        Leadership = change(Leadership, other => other.Leadership),
        Resiliency = change(Resiliency, other => other.Resiliency),
        Stretch = change(Stretch, other => other.Stretch),
        Sharpness = change(Sharpness, other => other.Sharpness),
        Quick = change(Quick, other => other.Quick),
    };

    /// By the server's number for a status.
    public ref PotentialRank RankOf(int statusType)
    {
        // The codes are only known at run time, so they can't be the labels of a switch. The
        // result is a reference into this object: RankOf(types.lucky) += 1 changes Lucky itself,
        // from C to B for example.
        var types = SharedConstants.I.statusType;
        if (statusType == types.willpower) return ref Willpower;
        if (statusType == types.durability) return ref Durability;
        if (statusType == types.lucky) return ref Lucky;
        if (statusType == types.intelligence) return ref Intelligence;
        if (statusType == types.throwing) return ref Throwing;
        if (statusType == types.baseRunning) return ref BaseRunning;
        if (statusType == types.baseStealing) return ref BaseStealing;
        if (statusType == types.leadership) return ref Leadership;
        if (statusType == types.resiliency) return ref Resiliency;
        if (statusType == types.stretch) return ref Stretch;
        if (statusType == types.sharpness) return ref Sharpness;
        if (statusType == types.quick) return ref Quick;
        // With a reference as the result there is no neutral value to return, so callers must pass
        // the number of a potential.
        throw new ArgumentOutOfRangeException(nameof(statusType), statusType, "That is no potential");
    }

    /// Whether only pitchers have this ability.
    public static bool IsForPitchers(int statusType)
    {
        // Any other number gives false, even one that is no potential at all, whereas RankOf
        // throws for it.
        var types = SharedConstants.I.statusType;
        return statusType == types.resiliency || statusType == types.stretch || statusType == types.sharpness || statusType == types.quick;
    }

    /// Whether the other has a higher rank anywhere.
    public bool ContainsLevelup(Potential other, bool isPitcher) => Ranks(isPitcher).Zip(other.Ranks(isPitcher)).Any(pair => pair.First < pair.Second);

    /// <summary>
    /// Looks at the eight common ranks only, so a pitcher needs IsPitcherMax as well.
    /// </summary>
    public bool IsFielderMax() => FielderRanks.All(rank => rank.IsMax());

    public bool IsPitcherMax() => PitcherRanks.All(rank => rank.IsMax());

    /// <summary>
    /// Among equal ranks the first in the order of Ranks is returned. The array is never empty, so
    /// there is always a result.
    /// </summary>
    public PotentialRank GetLowestPotentialRank(bool isPitcher) => Ranks(isPitcher).MinBy(rank => rank.Value);

    PotentialRank[] FielderRanks => [Willpower, Durability, Lucky, Intelligence, Throwing, BaseRunning, BaseStealing, Leadership];

    PotentialRank[] PitcherRanks => [Resiliency, Stretch, Sharpness, Quick];

    /// <summary>
    /// The order is the same for each card, which ContainsLevelup needs to pair the ranks by place.
    /// </summary>
    PotentialRank[] Ranks(bool isPitcher) => isPitcher ? [.. FielderRanks, .. PitcherRanks] : FielderRanks;
}
