/*
 * Sums up the matches against visitors as read from JSON.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// The results of the matches against visiting schools.
public class VisitorGameConclusion
{
    [JsonPropertyName("visitorMatchCount")] public int VisitorMatchCount;
    [JsonPropertyName("visitorMatchWinCount")] public int VisitorMatchWinCount;
    [JsonPropertyName("visitorMatchLoseCount")] public int VisitorMatchLoseCount;
    [JsonPropertyName("changedPoint")] public int ChangedPoint;

    /// <summary>
    /// Draws are what remains: 10 matches with 6 wins and 3 losses leave 1.
    /// </summary>
    public int VisitorMatchDrawCount => VisitorMatchCount - VisitorMatchWinCount - VisitorMatchLoseCount;
}
