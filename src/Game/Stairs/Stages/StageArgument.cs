using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// <param name="WaitForUnlock">Looks locked until the unlock animation has played.</param>
/// <param name="CustomStageSetting">The special look of an important stage.</param>
/// <param name="IsPassedBy">The stage is easier than the suggested one, and shows the reward for its first victory.</param>
public sealed record StageArgument(Stage Stage, Action<Stage, ISymbol?>? OnStageSymbolClicked, bool WaitForUnlock = false,
    ChapterLayout.CustomStageSetting? CustomStageSetting = null, bool IsPassedBy = false);
