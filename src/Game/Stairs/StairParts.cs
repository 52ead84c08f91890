using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene.Stair;

namespace Quorvin;

/// Helpers for the matches of the steps.
public static class StairParts
{
    extension(MatchConfirmationScene.Argument match)
    {
        public ArgMain? argMain { get => match.Part<ArgMain>(); set => match.Keep(value); }
    }

    extension(MatchResultScene.Argument result)
    {
        public MainMatchPart MainMatchParam { get => result.Part<MainMatchPart>() ?? (result.MainMatchParam = new()); set => result.Keep(value); }
    }

    public sealed class ArgMain
    {
        public uint chapterId;
        public uint stageId;
        public uint matchGradeEvaluateGroupId;
        public int mainTotalEvaluationPoint; // before the match
        public OrivelleStairTopScene.Argument? stairSceneArgument; // for the way back
        public string overrideConfirmationBgmName = "";
        public string overrideMatchBgmName = "";
        public TeamEvaluateEnum recommendedTeamGrade;
        public bool hasMetRival;
        public int beatenStrength; // the strength of an opponent who is weaker this time, else 0
        public List<Reward> firstWinRewards = []; // those that are still available
    }

    public sealed class MainMatchPart
    {
        public uint? ChapterId;
        public uint StageId;
        public int PreMainTotalEvaluationPoint; // of the chapter
        public OrivelleStairTopScene.Argument? StairSceneArgument; // for the way back
        public int RecommendedStrength; // of a team, 0 for none
        public MainMatchSimplePresentationPart? SimplePresentationPartParameter;

        public Chapter? Chapter => ChapterId is { } chapter ? StairSceneArgument?.apiCache?.GetChapterResponse(chapter) : null;

        /// The chapter's rewards that these additional cheers bring.
        public ChapterPointRewardInformation.Argument GetPointRewards(int gained) =>
            new(PreMainTotalEvaluationPoint + gained, ChapterId ?? 0, Chapter?.IsInBonusPeriod() == true);
    }

    public sealed class MainMatchSimplePresentationPart
    {
        public uint stageId;
        public ApiCache? apiCache;
    }
}
