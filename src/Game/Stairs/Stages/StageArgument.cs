using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// <param name="WaitForUnlock">Looks locked until its opening has been shown.</param>
/// <param name="CustomStageSetting">How it differs from others.</param>
/// <param name="IsPassedBy">Easier than the one she begins with: it shows what its first win brings.</param>
public sealed record StageArgument(Stage Stage, Action<Stage, ISymbol?>? OnStageSymbolClicked, bool WaitForUnlock = false,
    ChapterLayout.CustomStageSetting? CustomStageSetting = null, bool IsPassedBy = false);
