using Quorvin.Model.Master;

namespace Quorvin.Scene.Competition;

/// Which tags the school may choose today.
public static class CompetitionChallengeTagExtension
{
    extension(CompetitionChallengeTag tag)
    {
        public bool IsLowerClassLimitTag() => tag.LowerLimitCompetition is { } lowest && Status?.MatchClass is { } own && own < lowest;

        public bool IsUpperClassLimitTag() => tag.UpperLimitCompetition is { } highest && Status?.MatchClass is { } own && own > highest;

        public bool IsInsufficientMatchCountTag() => tag.GetTagType() == ChallengeTagType.MatchCount && Status?.TodayRemainMatchCount < tag.effectValue;
    }

    static CompetitionStatus? Status => Player.Competition.CurrentCompetition?.Status;
}
