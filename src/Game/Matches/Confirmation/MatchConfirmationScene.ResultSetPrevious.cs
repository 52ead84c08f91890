using Quorvin.Match;

namespace Quorvin.Scene;

// What the result has to remember from before the match.
public sealed partial class MatchConfirmationScene
{
    /// <param name="leftBat1St">The player's side bats first.</param>
    /// <param name="totalScoreBonus">Of a ranking match, per mille.</param>
    /// <param name="team">The opponent.</param>
    public static void ResultSetPrevious(Argument arg, bool leftBat1St, MatchResultScene.Argument result, int totalScoreBonus, MatchConfirmationUser team)
    {
        (result.StadiumId, result.Weather) = (arg.stadiumId, arg.weather);
        result.RivalSchoolNameFull = team.SchoolNameCompletion();
        if (Player.User.User is { } user) (result.PreYouthPoint, result.PreYouthRank, result.PreActMax) = (user.youthPoint, user.youthRank, user.actMax);
        result.Bat1St = leftBat1St ? MatchResultScene.Bat1st.Left : MatchResultScene.Bat1st.Right;
        result.MatchType = arg.matchType;
        result.MatchGradeEvaluateGroupId = arg.matchType switch
        {
            MatchCommon.MatchType.RankingMatch => arg.argRanking?.matchGradeEvaluateGroupId,
            MatchCommon.MatchType.Main => arg.argMain?.matchGradeEvaluateGroupId,
            MatchCommon.MatchType.Scarecrow => arg.argScarecrow?.matchGradeEvaluateGroupId,
            MatchCommon.MatchType.LeagueMatch or MatchCommon.MatchType.Practice or MatchCommon.MatchType.Default => null,
            _ => throw new ArgumentOutOfRangeException(nameof(arg), arg.matchType, null),
        };
        (result.VictoryConditionType, result.VictoryConditionState) = (arg.victoryConditionType, arg.victoryConditionState);
        result.ScarecrowMatchParam = Of(arg, MatchCommon.MatchType.Scarecrow, arg.argScarecrow) is { } scarecrow
            ? new()
            {
                ScarecrowId = scarecrow.scarecrowId,
                ScarecrowTopDisplayedRank = scarecrow.scarecrowTopDisplayedRank,
                PreScarecrowMatchCount = scarecrow.matchCount,
                ScarecrowPreBestScores = scarecrow.bestScores,
            }
            : default;
        result.RankingMatchParam = Of(arg, MatchCommon.MatchType.RankingMatch, arg.argRanking) is { } ranking
            ? new()
            {
                RankingId = ranking.rankingId,
                RankingTopDisplayedRank = ranking.rankingTopDisplayedRank,
                RankingPreBestScores = ranking.bestScores,
                TotalScoreBonus = totalScoreBonus,
                PreRankingTotalPoint = ranking.rankingTotalPoint,
                DifficultyId = ranking.difficultyId,
                Slot = ranking.slot,
            }
            : default;
        var main = Of(arg, MatchCommon.MatchType.Main, arg.argMain);
        result.MainMatchParam = new()
        {
            ChapterId = main?.chapterId ?? 0,
            RequireStoreChapterIdToLog = main?.requireStoreChapterIdToLog ?? false,
            PreMainTotalEvaluationPoint = main?.mainTotalEvaluationPoint ?? 0,
            StairSceneArgument = main?.stairSceneArgument,
        };
        result.OverrideBgmName = main?.overrideMatchBgmName ?? "";
        if (arg.matchType != MatchCommon.MatchType.Main || !TutorialData.GetTutorialFinished()) return;
        result.PreTrustPointDetails = GetTrustPointDetailsBefore();
        Log.Info($"信頼度（試合前）[profileId:{result.PreTrustPointDetails.characterProfileId}, trustPoint:{result.PreTrustPointDetails.trustPoint}]");
    }

    /// The trust of the player's partner. A girl whom the player doesn't know yet becomes known by it.
    public static TrustPointDetails GetTrustPointDetailsBefore()
    {
        int partner = Player.Mypage.Data?.mypage?.playerTrustedCharacterProfileId ?? 0;
        if (partner == 0) return new();
        if (!Player.CharacterProfiles.HasTrustPoint(partner)) Player.CharacterProfiles.Insert(partner, 0);
        return new() { characterProfileId = partner, trustPoint = Player.CharacterProfiles.GetByProfileId(partner)?.trustPoint ?? 0 };
    }

    /// The record of a mode, when the match is of that mode.
    static T? Of<T>(Argument arg, MatchCommon.MatchType type, T? record) where T : class
    {
        if (arg.matchType == type && record == null) Log.Error($"arg.{typeof(T).Name.Replace("Arg", "arg")} is null");
        return arg.matchType == type ? record : null;
    }
}
