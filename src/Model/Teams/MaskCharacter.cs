using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// What a tournament lets the player see of an opponent's member.
public class MaskCharacter
{
    [JsonPropertyName("battingOrder")] public int BattingOrder;
    [JsonPropertyName("position")] public int Position;
    [JsonPropertyName("pitcherTurn")] public int PitcherTurnIndex;
    [JsonPropertyName("id")] public ulong Id; // of her card
    [JsonPropertyName("skinCharacterId")] public int SkinId; // the card that shows her
    [JsonPropertyName("level")] public int Level;
    [JsonPropertyName("characterProfileId")] public int CharacterProfileId;
    [JsonPropertyName("condition")] public int Condition;
}
