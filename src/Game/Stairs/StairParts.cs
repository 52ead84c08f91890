using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene.Stair;

namespace Quorvin;

/// What the steps know of their matches.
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
        public OrivelleStairTopScene.Argument? stairSceneArgument; // to go back with
        public string overrideConfirmationBgmName = "";
        public string overrideMatchBgmName = "";
        public TeamEvaluateEnum recommendedTeamGrade;
        public bool hasMetRival;
        public int beatenStrength; // of a rival who comes with less now, else 0
        public List<Reward> firstWinRewards = []; // that are still to be had
    }

    public sealed class MainMatchPart
    {
        public uint? ChapterId;
        public uint StageId;
        public int PreMainTotalEvaluationPoint; // of the chapter
        public OrivelleStairTopScene.Argument? StairSceneArgument; // to go back with
        public int RecommendedStrength; // of a team, 0 for none
        public MainMatchSimplePresentationPart? SimplePresentationPartParameter;

        public Chapter? Chapter => ChapterId is { } chapter ? StairSceneArgument?.apiCache?.GetChapterResponse(chapter) : null;

        /// What the chapter gives for its cheers, after so many more.
        public ChapterPointRewardInformation.Argument GetPointRewards(int gained) =>
            new(PreMainTotalEvaluationPoint + gained, ChapterId ?? 0, Chapter?.IsInBonusPeriod() == true);
    }

    public sealed class MainMatchSimplePresentationPart
    {
        public uint stageId;
        public ApiCache? apiCache;
    }
}
