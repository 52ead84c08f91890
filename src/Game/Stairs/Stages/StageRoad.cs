using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// The stages of a chapter in order, and the one with which the player should continue.
sealed class StageRoad(IReadOnlyCollection<Stage> stages, ChapterLayout layout, bool isFestival)
{
    readonly List<Stage> inOrder = [.. layout.stages.Select(id => stages.FirstOrDefault(stage => stage.stageId == id)).OfType<Stage>()];

    List<Stage> Waiting => inOrder.FindAll(stage => stage is { IsOpen: true, cleared: false, isBonus: false });

    List<Stage> WaitingMatches => Waiting.FindAll(stage => stage.stageType == StageType.Match);

    /// The game with which the player should continue.
    public Stage? NextMatch => BeginsWithStory ? null : isFestival ? HardestMatch : WaitingMatches.FirstOrDefault();

    /// That game, or the story that has to be read first.
    public Stage? Next => NextMatch ?? Waiting.FirstOrDefault();

    /// For players who want to read the story later.
    public Stage? MatchBehind(Stage story) => WaitingMatches.Find(match => inOrder.IndexOf(match) > inOrder.IndexOf(story));

    /// The first unlocked stage that the player hasn't opened yet.
    public Stage? FirstNew => inOrder.Find(stage => stage is { isNew: true, isBonus: false, IsOpen: true });

    /// The last unlocked stage, used when there is nothing left to do.
    public Stage? LastOpen => inOrder.FindLast(stage => stage is { isBonus: false, IsOpen: true }) ?? inOrder.FirstOrDefault();

    /// The story after the last game, while it is unlocked and unread.
    public Stage? Ending => inOrder.FindLast(stage => !stage.isBonus) is { stageType: StageType.Story, IsOpen: true, cleared: false } last ? last : null;

    /// A festival unlocks several games at once. This is the hardest one that the player can pay for and that her school
    /// is strong enough for. It may have been won before, because its prizes pay for the next one.
    Stage? HardestMatch => WaitingMatches.Count == 0 ? null
        : inOrder.FindLast(match => match is { stageType: StageType.Match, IsOpen: true, isBonus: false } && IsPayable(match)
            && !match.IsPlayerOrderUnderRecommendation)
        ?? WaitingMatches.Find(IsPayable) ?? WaitingMatches[^1];

    static bool IsPayable(Stage match) =>
        Master.OrivelleStairsGameStageRequireResource.Get(match.orivelleStairsGameStageRequireResourceId)?.IsEnoughAmount(match.resourceAmount) != false;

    /// Explains why the player should start there although there are easier games.
    public bool IsStrongestToBeat(Stage match) =>
        isFestival && match == HardestMatch && match != WaitingMatches[0] && !match.IsPlayerOrderUnderRecommendation;

    /// The stage is easier than the suggested one.
    public bool IsPassedBy(Stage match) =>
        isFestival && match.stageType == StageType.Match && HardestMatch is { } hardest && inOrder.IndexOf(match) < inOrder.IndexOf(hardest);

    /// True when no later game has been played yet. In a festival, a strong school would
    /// otherwise continue with the parallel game, which is too easy for her.
    bool BeginsWithStory => !isFestival && Waiting.FirstOrDefault() is { stageType: StageType.Story } story
        && !inOrder.SkipWhile(stage => stage != story).Any(stage => stage is { stageType: StageType.Match, cleared: true });

    public Stage? Find(uint stageId) => inOrder.Find(stage => stage.stageId == stageId);

    /// A newly unlocked stage has priority over the game that was won.
    public Stage? OpenedBy(uint stageId)
    {
        var from = inOrder.SkipWhile(stage => stage.stageId != stageId).ToList();
        return from is [{ cleared: true }, ..] && from.Find(stage => stage is { isNew: true, cleared: false, isBonus: false, IsOpen: true }) is { } opened
            ? opened : from.FirstOrDefault();
    }

    /// The stage after a completed one, if there is only one. After the opening story, that is the first game that suits the school's strength.
    public Stage? Behind(Stage done) =>
        done.stageType == StageType.Story ? NextMatch : FollowersOf(done) is [{ IsOpen: true, cleared: false } only] ? only : null;

    /// Skips stories that were read.
    List<Stage> FollowersOf(Stage stage) =>
    [
        .. from road in layout.connectorLayout
           where road.fromSymbolId == stage.stageId
           from next in stages.Where(next => next.stageId == road.toSymbolId)
           from follower in next is { stageType: StageType.Story, cleared: true } ? FollowersOf(next) : [next]
           select follower,
    ];
}
