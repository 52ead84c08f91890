namespace Quorvin;

/// A manager with a single instance. It is created on first use, or by the first scene whose layout contains it, and survives every change of screen.
public abstract class PersistentSingleton<T> : Component where T : PersistentSingleton<T>, new()
{
    static readonly PerWorld<T?> Instance = new(() => null);

    public static T I
    {
        get
        {
            if (Instance.Value.Alive()) return Instance.Value;
            if (World.Current.Scenes.Find<T>() is { } found) return Instance.Value = found;
            var home = new SceneObject(typeof(T).Name);
            home.Add<T>();
            World.Current.Scenes.Keep(home);
            return Instance.Value!;
        }
    }

    /// Runs once, on the instance that is kept.
    protected virtual void OnReady() { }

    protected sealed override void OnCreated()
    {
        if (Instance.Value.Alive() && Instance.Value != this)
        {
            Object.DestroyNow();
            return;
        }
        Instance.Value = (T)this;
        if (Object.Scene != World.Scenes.Lasting) World.Scenes.Keep(Object);
        OnReady();
    }
}
