/*
 * Holds a ranking's table as two lists, the top and the surroundings of the player, next to the
 * player's own rank and score. The ranking's id doubles as the record's Id.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// The table of a ranking.
public class RankingRecord : PlayerRecord
{
    public uint rankingId;
    public UserInfo? userInfo;
    public Ranking[] userAroundRanking = [];
    public Ranking[] topRanking = [];

    public override uint Id => rankingId;

    public class UserInfo
    {
        public int ranked;
        public int rankingScore;
    }

    public class Ranking
    {
        public ulong userId;
        public int youthRank;
        public int rankingScore;
        public int teamGradeScore;
        public string schoolName = "";
        public int schoolSuffix;
        public ulong captainMasterId;
        public List<MatchDetailCharacter> members = [];
        public List<Emblem> emblems = [];
        public List<BuddyAchievement> buddyAchievements = [];
        public MatchDetailTeamSkill? teamSkill;
        /// <summary>
        /// The attribute supplies the camel-case JSON key, which the other members already have as
        /// their names; by default, matching is case-sensitive.
        /// </summary>
        [JsonPropertyName("epithetId")] public int EpithetId;
    }
}
