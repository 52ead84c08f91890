namespace Quorvin.Engine;

/// A scene that is being loaded.
public sealed class SceneLoad(Scene scene) : IWait
{
    public Scene Scene => scene;

    /// The layout doesn't exist or couldn't be read. The wait ends, but the scene will never appear.
    public bool Failed { get; internal set; }

    public bool Done => Scene.Loaded || Failed;
}
