using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// An opponent to choose from.
public partial class CompetitionMatch : CompetitionUser
{
    [JsonPropertyName("winPoint")] public int WinPoint;
    [JsonPropertyName("noRematchBonusPoint")] public int NoRematchBonusPoint; // for playing the first opponents offered
    [JsonPropertyName("losePoint")] public int LosePoint;
    [JsonPropertyName("epithetId")] public int EpithetId;
    [JsonPropertyName("batFirst")] public bool BatFirst;
    [JsonPropertyName("requireAct")] public int RequireAct;
    [JsonPropertyName("stadiumId")] public int StadiumId;
    [JsonPropertyName("weather")] public int Weather;
    [JsonPropertyName("order")] public MaskOrder? Order; // without what the player may not know yet
}
