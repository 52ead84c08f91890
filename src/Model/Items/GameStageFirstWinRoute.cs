namespace Quorvin.Model;

/// The first win at a stage brings it.
public record GameStageFirstWinRoute(ChapterState chapter, GameStageState gameStage);
