namespace Quorvin.Scene.Stair;

/// The map of a chapter's stages. Until it is drawn, its next game opens at once.
public sealed class StageView : Component
{
    public Context CurrentContext { get; set; } = null!;

    public void Set(uint chapterId)
    {
        // Whoever has just turned away from a game doesn't want it again.
        if (CurrentContext.fromChapterSelected) World.Sequences.Run(NextStage.Open(chapterId, CurrentContext.currentChapterDetail!, CurrentContext.ownerScene.CreateArgument()));
        else CurrentContext.ownerScene.ChangeViewMode(CurrentContext.rootViewMode);
    }
}
