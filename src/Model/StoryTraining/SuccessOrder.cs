using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// The line-up for a training story.
public partial class SuccessOrder
{
    [JsonPropertyName("characters")] public List<TeamCharacter> Characters = [];
    [JsonPropertyName("storyId")] public int StoryId;
    [JsonPropertyName("captainId")] public ulong CaptainId;

    /// Captains are not compared.
    public bool IsEqual(SuccessOrder? other) => other?.StoryId == StoryId && Characters.TrueForAll(mine =>
        other.Characters.Find(theirs => theirs.battingOrder == mine.battingOrder) is { } theirs
        && (theirs.id, theirs.position, theirs.pitcherTurn) == (mine.id, mine.position, mine.pitcherTurn));
}
