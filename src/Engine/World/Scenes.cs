using System.Collections;

namespace Quorvin.Engine;

/// The loaded scenes. Several can exist at the same time; copies without a parent go to the active one.
public sealed class Scenes
{
    internal Scenes()
    {
        Active = Lasting;
        All = [Lasting];
    }

    /// Contains the objects that outlive all scenes.
    public Scene Lasting { get; } = new("Lasting") { Loaded = true };
    public Scene Active { get; set; }
    public IEnumerable<Scene> Loaded => All.Skip(1);

    /// The objects of a scene have been created and enabled.
    public event Action<Scene>? SceneLoaded;

    internal List<Scene> All { get; }

    public Scene Load(string name)
    {
        var scene = new Scene(name);
        Enter(scene, Layouts.Get(LayoutOf(name)));
        return scene;
    }

    /// Reads the layout and starts the scene in a later frame.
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
        // Reading it here would delay the frame.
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

    /// Destroys the scene and everything in it at the end of the frame; then the wait ends.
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

    /// The first existing T in any scene.
    public T? Find<T>(bool inactive = false) where T : class
    {
        foreach (var scene in All)
            if (scene.Find<T>(inactive) is { } found) return found;
        return null;
    }
}
