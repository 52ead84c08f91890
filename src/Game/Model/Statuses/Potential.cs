/*
 * Carries a card's twelve hidden ranks as plain fields, each bound to a fixed JSON key. The keys
 * begin with a small letter and the fields with a capital, so a field may be renamed freely, but a
 * changed key no longer matches the existing JSON.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// The hidden abilities of a card: eight for every player, the last four for pitchers.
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
}
