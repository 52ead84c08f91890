namespace Quorvin.Model;

/// The item is the reward for the first victory at a stage.
public record GameStageFirstWinRoute(ChapterState chapter, GameStageState gameStage);
