namespace Quorvin.Engine;

/// A scene on its way in.
public sealed class SceneLoad(Scene scene) : IWait
{
    public Scene Scene => scene;

    /// There is no such layout, or it could not be read. The wait is over, the scene never comes.
    public bool Failed { get; internal set; }

    public bool Done => Scene.Loaded || Failed;
}
