/*
 * Describes a champion's run through one tournament, with home match counts and the last match won
 * at each stage. The fields keep ids and Unix seconds from JSON, and the properties turn them into
 * master records and local dates when read. The school and its opponents implement the same
 * interface for school names.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// The champion's history in a tournament.
public class CompetitionGloriousHistory : PlayerExtension.IWithSchoolName
{
    [JsonPropertyName("competitionId")] public int CompetitionId;
    [JsonPropertyName("schoolName")] public string ChampionSchoolName = "";
    [JsonPropertyName("schoolSuffix")] public int ChampionSchoolSuffix;
    [JsonPropertyName("enteredAt")] public long EnteredAt; // Unix seconds
    [JsonPropertyName("localId")] public int LocalId;
    [JsonPropertyName("homeMatchCount")] public int HomeMatchCount;
    [JsonPropertyName("homeMatchWinCount")] public int HomeMatchWinCount;
    [JsonPropertyName("homeMatchLoseCount")] public int HomeMatchLoseCount;
    [JsonPropertyName("startingMemberCharacterIds")] public int[] StartingMemberCharacterIds = [];
    [JsonPropertyName("localUserNum")] public int LocalUserNum;
    [JsonPropertyName("allUserNum")] public int AllUserNum;
    /// <summary>
    /// Each of these three stays null when the data has no won match for that stage.
    /// </summary>
    [JsonPropertyName("lastLocalWonMatch")] public GloriousMatchRecord? LastLocalWonMatch;
    [JsonPropertyName("lastAreaWonMatch")] public GloriousMatchRecord? LastAreaWonMatch;
    [JsonPropertyName("lastNationalWonMatch")] public GloriousMatchRecord? LastNationalWonMatch;

    /// <summary>
    /// An interface can't be implemented by fields, so these properties pass on the values read
    /// from JSON.
    /// </summary>
    public string SchoolName => ChampionSchoolName;
    public int SchoolSuffix => ChampionSchoolSuffix;
    /// <summary>
    /// A missing time is 0 and gives the Unix epoch, not null.
    /// </summary>
    public DateTime EntryTime => TimeUtil.FromUnixTime(EnteredAt);
    public Master.Local? Local => Manager.Master.Local.Get(LocalId);
    public Master.Competition? Competition => Manager.Master.Competition.Get(CompetitionId);

    /// <summary>
    /// The share is taken from wins plus losses, not from HomeMatchCount. 7 wins and 2 losses give
    /// 777.8, so 778. An exact half goes to the even number: 1 win and 15 losses give 62.5, so 62.
    /// Without a decided match the divisor is 1 and the result 0.
    /// </summary>
    public int HomeMatchThousandthsWon => (int)Math.Round(1000.0 * HomeMatchWinCount / Math.Max(1, HomeMatchWinCount + HomeMatchLoseCount));

    public class GloriousMatchRecord
    {
        [JsonPropertyName("matchAt")] public long MatchAt;
        [JsonPropertyName("opponentUser")] public GloriousMatchOpponent? OpponentUser;

        public DateTime MatchTime => TimeUtil.FromUnixTime(MatchAt);
    }

    public class GloriousMatchOpponent : PlayerExtension.IWithSchoolName
    {
        [JsonPropertyName("id")] public int OpponentId;
        [JsonPropertyName("schoolName")] public string OpponentSchoolName = "";
        [JsonPropertyName("schoolSuffix")] public int OpponentSchoolSuffix;
        [JsonPropertyName("localId")] public int OpponentLocalId;

        public string SchoolName => OpponentSchoolName;
        public int SchoolSuffix => OpponentSchoolSuffix;
        public Master.Local? Local => Manager.Master.Local.Get(OpponentLocalId);
    }
}
