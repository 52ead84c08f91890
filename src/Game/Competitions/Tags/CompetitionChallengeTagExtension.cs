using Quorvin.Model.Master;

namespace Quorvin.Scene.Competition;

/// Which tags the school can choose today, and their effects.
public static class CompetitionChallengeTagExtension
{
    extension(CompetitionChallengeTag tag)
    {
        public bool IsLowerClassLimitTag() => tag.LowerLimitCompetition is { } lowest && Status?.MatchClass is { } own && own < lowest;

        public bool IsUpperClassLimitTag() => tag.UpperLimitCompetition is { } highest && Status?.MatchClass is { } own && own > highest;

        public bool IsInsufficientMatchCountTag() => tag.GetTagType() == ChallengeTagType.MatchCount && Status?.TodayRemainMatchCount < tag.effectValue;
    }

    /// The value of the first tag of one of these kinds.
    public static int? ValueOf(this IEnumerable<CompetitionChallengeTag> tags, params ChallengeTagType[] types) =>
        tags.FirstOrDefault(tag => types.Contains(tag.GetTagType()))?.effectValue;

    static CompetitionStatus? Status => Player.Competition.CurrentCompetition?.Status;
}
