/*
 * Describes one match against a visiting school as read from JSON, with the outcome derived from
 * the two scores. The school's name is passed on under the names that IWithSchoolName uses.
 */
using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// A match against a visiting school.
public class VisitorHistory : PlayerExtension.IWithSchoolName
{
    [JsonPropertyName("userScore")] public int UserScore;
    [JsonPropertyName("visitorUserScore")] public int VisitorScore;
    [JsonPropertyName("changedPoint")] public int ChangedPoint;
    [JsonPropertyName("visitorUserSchoolName")] public string VisitorSchoolName = "";
    [JsonPropertyName("visitorUserSchoolSuffix")] public int VisitorSchoolSuffix;
    [JsonPropertyName("createdAt")] public long CreatedAt; // Unix seconds

    public string SchoolName => VisitorSchoolName;
    public int SchoolSuffix => VisitorSchoolSuffix;
    public bool Win => UserScore > VisitorScore;
    public bool Lose => UserScore < VisitorScore;
    public bool Draw => UserScore == VisitorScore;

    public DateTime MatchDate
    {
        get
        {
            // A DateTime ends with the year 9999. A later time is logged and replaced by the
            // current one, so repeated reads then give different dates.
            if (CreatedAt <= DateTimeOffset.MaxValue.ToUnixTimeSeconds()) return TimeUtil.FromUnixTime(CreatedAt);
            Log.ErrorOnce($"A visitor's match has no readable time: {CreatedAt}");
            return TimeManager.Now;
        }
    }
}
