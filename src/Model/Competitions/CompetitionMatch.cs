using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// An opponent to choose from.
public class CompetitionMatch : CompetitionUser
{
    [JsonPropertyName("winPoint")] public int WinPoint;
    [JsonPropertyName("noRematchBonusPoint")] public int NoRematchBonusPoint; // the bonus for playing one of the first opponents
    [JsonPropertyName("losePoint")] public int LosePoint;
    [JsonPropertyName("epithetId")] public int EpithetId;
    [JsonPropertyName("batFirst")] public bool BatFirst;
    [JsonPropertyName("requireAct")] public int RequireAct;
    [JsonPropertyName("stadiumId")] public int StadiumId;
    [JsonPropertyName("weather")] public int Weather;
    [JsonPropertyName("order")] public MaskOrder? Order; // without data that the player can't see yet

    [JsonIgnore] public bool RestoreGame { get; set; }
    [JsonIgnore] public bool HasChosenTags { get; set; }

    public MaskCharacter? Captain => Order?.Characters.Find(member => member.CharacterProfileId == CaptainId);
    /// The points for a victory against her, independent of the line-up.
    public int PointsForVictory => WinPoint + NoRematchBonusPoint;

    public bool NpcMatch => Order is not { IsPvp: true };

    public static string FormatPoint(int point, bool withSign) => (withSign && point >= 0 ? "+" : "") + Localize.I.Format("CompetitionPointFormat", point);

    public static string FormatRank(int rank) => Localize.I.Format("CompetitionRankFormat", rank);

    /// The complete opponent, available after the match has begun.
    public MatchDetail CompletionMaskOrder(MatchDetailOrder detailOrder) => new()
    {
        batFirst = BatFirst,
        schoolName = SchoolName,
        schoolSuffix = SchoolSuffix,
        stadiumId = StadiumId,
        weather = Weather,
        order = detailOrder,
    };
}
