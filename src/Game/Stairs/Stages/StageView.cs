namespace Quorvin.Scene.Stair;

/// The map of a chapter's stages.
public sealed class StageView : Component
{
    public Context CurrentContext { get; set; } = null!;

    /// Builds the map, unless it is shown already and nothing asks for a new one.
    public void Set(uint chapterId) => CurrentContext.forceRefreshChapters.Remove(chapterId);
}
