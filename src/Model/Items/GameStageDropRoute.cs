namespace Quorvin.Model;

/// Wins at a stage can bring it.
public record GameStageDropRoute(ChapterState chapter, GameStageState gameStage, int dropRank);
