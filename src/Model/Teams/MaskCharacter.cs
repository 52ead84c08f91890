using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// The visible data about a member of an opponent's team in a tournament.
public class MaskCharacter
{
    [JsonPropertyName("battingOrder")] public int BattingOrder;
    [JsonPropertyName("position")] public int Position;
    [JsonPropertyName("pitcherTurn")] public int PitcherTurnIndex;
    [JsonPropertyName("id")] public ulong Id; // the id of her card
    [JsonPropertyName("skinCharacterId")] public int SkinId; // the card with her picture
    [JsonPropertyName("level")] public int Level;
    [JsonPropertyName("characterProfileId")] public int CharacterProfileId;
    [JsonPropertyName("condition")] public int Condition;
}
