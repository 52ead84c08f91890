using System.Collections;

namespace Quorvin.Engine;

/// The loaded scenes. They live beside each other; the active one receives copies made without a parent.
public sealed class Scenes
{
    internal Scenes()
    {
        Active = Lasting;
        All = [Lasting];
    }

    /// Holds what outlives all scenes.
    public Scene Lasting { get; } = new("Lasting") { Loaded = true };
    public Scene Active { get; set; }
    public IEnumerable<Scene> Loaded => All.Skip(1);

    /// A scene has come alive: its objects are created and enabled.
    public event Action<Scene>? SceneLoaded;

    internal List<Scene> All { get; }

    public Scene Load(string name)
    {
        var scene = new Scene(name);
        Enter(scene, Layouts.Get(LayoutOf(name)));
        return scene;
    }

    /// Has the layout read and brings it to life in a later frame.
    public SceneLoad LoadOverFrames(string name)
    {
        var load = new SceneLoad(new(name));
        World.Current.Sequences.Run(Steps(load));
        return load;
    }

    static string LayoutOf(string scene) => $"Scene/{scene}";

    IEnumerator Steps(SceneLoad load)
    {
        yield return null;
        string path = LayoutOf(load.Scene.Name);
        // A frame that read it would stand still.
        if (World.Current.Drawn) yield return Wait.For(Task.Run(() => Layouts.Find(path)));
        if (Layouts.Find(path) is not { } layout)
        {
            Log.Error($"There is no scene '{load.Scene.Name}'");
            load.Failed = true;
            yield break;
        }
        yield return null;
        Enter(load.Scene, layout);
    }

    void Enter(Scene scene, SceneObject layout)
    {
        All.Add(scene);
        if (Active == Lasting) Active = scene;
        scene.Loaded = true;
        Copier.Copy(layout).Enter(null, scene);
        SceneLoaded?.Invoke(scene);
    }

    /// Destroys the scene with all in it at the end of the frame; the wait is over after that.
    public IWait Unload(Scene scene) => World.Current.Sequences.Run(UnloadSteps(scene));

    IEnumerator UnloadSteps(Scene scene)
    {
        yield return Wait.EndOfFrame;
        while (scene.Objects.Count > 0) scene.Objects[^1].DestroyNow();
        All.Remove(scene);
        scene.Loaded = false;
        if (Active == scene) Active = All[^1];
    }

    /// Takes the object out of its scene, so that it lives as long as the game.
    public void Keep(SceneObject thing) => thing.Enter(null, Lasting);

    /// The first living T in any scene.
    public T? Find<T>(bool inactive = false) where T : class
    {
        foreach (var scene in All)
            if (scene.Find<T>(inactive) is { } found) return found;
        return null;
    }
}
