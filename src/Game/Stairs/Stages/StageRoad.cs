using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// The stages of a chapter in their order, and with which of them the player goes on.
sealed class StageRoad(IReadOnlyCollection<Stage> stages, ChapterLayout layout, bool isFestival)
{
    readonly List<Stage> inOrder = [.. layout.stages.Select(id => stages.FirstOrDefault(stage => stage.stageId == id)).OfType<Stage>()];

    List<Stage> Waiting => inOrder.FindAll(stage => stage is { IsOpen: true, cleared: false, isBonus: false });

    List<Stage> WaitingMatches => Waiting.FindAll(stage => stage.stageType == StageType.Match);

    /// With which game the player goes on.
    public Stage? NextMatch => BeginsWithStory ? null : isFestival ? HardestMatch : WaitingMatches.FirstOrDefault();

    /// That game, or what she has to read before it.
    public Stage? Next => NextMatch ?? Waiting.FirstOrDefault();

    /// For whoever keeps the story for later.
    public Stage? MatchBehind(Stage story) => WaitingMatches.Find(match => inOrder.IndexOf(match) > inOrder.IndexOf(story));

    /// What has opened and wasn't looked at.
    public Stage? FirstNew => inOrder.Find(stage => stage is { isNew: true, isBonus: false, IsOpen: true });

    /// For whoever has nothing before her.
    public Stage? LastOpen => inOrder.FindLast(stage => stage is { isBonus: false, IsOpen: true }) ?? inOrder.FirstOrDefault();

    /// The story behind the last game, once it can be read and until it was.
    public Stage? Ending => inOrder.FindLast(stage => !stage.isBonus) is { stageType: StageType.Story, IsOpen: true, cleared: false } last ? last : null;

    /// A festival opens several games at once. This one the player can pay for, and her school is strong enough for it.
    /// It may have been won: its prizes pay for the next one.
    Stage? HardestMatch => WaitingMatches.Count == 0 ? null
        : inOrder.FindLast(match => match is { stageType: StageType.Match, IsOpen: true, isBonus: false } && IsPayable(match)
            && !match.IsPlayerOrderUnderRecommendation)
        ?? WaitingMatches.Find(IsPayable) ?? WaitingMatches[^1];

    static bool IsPayable(Stage match) =>
        Master.OrivelleStairsGameStageRequireResource.Get(match.orivelleStairsGameStageRequireResourceId)?.IsEnoughAmount(match.resourceAmount) != false;

    /// Why she begins there, with easier games still before it.
    public bool IsStrongestToBeat(Stage match) =>
        isFestival && match == HardestMatch && match != WaitingMatches[0] && !match.IsPlayerOrderUnderRecommendation;

    /// Easier than the one she begins with.
    public bool IsPassedBy(Stage match) =>
        isFestival && match.stageType == StageType.Match && HardestMatch is { } hardest && inOrder.IndexOf(match) < inOrder.IndexOf(hardest);

    /// Nobody has played beyond it yet. In a festival a strong school would take the game beside it, which is none for her.
    bool BeginsWithStory => !isFestival && Waiting.FirstOrDefault() is { stageType: StageType.Story } story
        && !inOrder.SkipWhile(stage => stage != story).Any(stage => stage is { stageType: StageType.Match, cleared: true });

    public Stage? Find(uint stageId) => inOrder.Find(stage => stage.stageId == stageId);

    /// What a win has opened comes before the game that was won.
    public Stage? OpenedBy(uint stageId)
    {
        var from = inOrder.SkipWhile(stage => stage.stageId != stageId).ToList();
        return from is [{ cleared: true }, ..] && from.Find(stage => stage is { isNew: true, cleared: false, isBonus: false, IsOpen: true }) is { } opened
            ? opened : from.FirstOrDefault();
    }

    /// What follows a stage that is done, if only one does. After the opening story that is the first game that fits the school.
    public Stage? Behind(Stage done) =>
        done.stageType == StageType.Story ? NextMatch : FollowersOf(done) is [{ IsOpen: true, cleared: false } only] ? only : null;

    /// Stories that were read are passed by.
    List<Stage> FollowersOf(Stage stage) =>
    [
        .. from road in layout.connectorLayout
           where road.fromSymbolId == stage.stageId
           from next in stages.Where(next => next.stageId == road.toSymbolId)
           from follower in next is { stageType: StageType.Story, cleared: true } ? FollowersOf(next) : [next]
           select follower,
    ];
}
