namespace Quorvin.Model;

/// The item can be won at a stage.
public record GameStageDropRoute(ChapterState chapter, GameStageState gameStage, int dropRank);
