using System.Collections;
using R3;

namespace Quorvin.Engine;

/// Behavior of a <see cref="SceneObject"/>. Its hooks are called in this order: created (once, at the first activation), enabled
/// (at every activation), started (once, before its first frame), frame, late frame, disabled, destroyed.
public abstract class Component : ILiving
{
    bool created;
    DisposableBag owned;

    public SceneObject Object { get; internal set; } = null!;
    public Rect Rect => Object.Rect;
    public World World => World.Current;
    public bool Destroyed { get; private set; }

    /// True after the first activation. Before that, a layout is still setting its values.
    protected bool Created => created;

    /// The component is enabled, and its object is active in the tree.
    public bool Running { get; private set; }

    internal bool HasStarted { get; private set; }

    /// The lists of <see cref="FrameList"/> that hold this component.
    internal int Lists { get; set; }

    [Layout] public bool Enabled
    {
        get;
        set
        {
            field = value;
            UpdateRunning();
        }
    } = true;

    protected virtual void OnCreated() { }
    protected virtual void OnEnabled() { }
    protected virtual void OnStarted() { }
    protected virtual void OnFrame() { }
    protected virtual void OnLateFrame() { }
    protected virtual void OnDisabled() { }
    protected virtual void OnDestroyed() { }

    /// Disposes the subscription when this component is destroyed.
    public T Own<T>(T subscription) where T : IDisposable
    {
        if (Destroyed) subscription.Dispose();
        else owned.Add(subscription);
        return subscription;
    }

    /// Calls <paramref name="changed"/> in the next frame, and again whenever the value has changed. Numbers and texts are
    /// compared by value, records by identity. Continues while the object is switched off.
    public IDisposable Watch<T>(Func<T> look, Action<T> changed) => Watch(look, changed, Pace.EveryFrame);

    /// The same for values that only depend on the objects, such as whether they are active. The value is only read when an
    /// object has changed.
    public IDisposable WatchObjects<T>(Func<T> look, Action<T> changed) => Watch(look, changed, Pace.AfterChanges);

    /// The same a few times a second, for values that may react a moment later, such as the hour of the day.
    public IDisposable WatchNowAndThen<T>(Func<T> look, Action<T> changed) => Watch(look, changed, Pace.NowAndThen);

    IDisposable Watch<T>(Func<T> look, Action<T> changed, Pace pace) => Own(World.Callbacks.Add(new Watch<T>(look, changed).Look, Object, pace));

    public IDisposable EveryFrame(Action action) => Own(World.Callbacks.Add(action, Object));

    /// Calls <paramref name="action"/> once, after some seconds of game time.
    public IDisposable After(float seconds, Action action) => Own(Observable.Timer(TimeSpan.FromSeconds(seconds)).Subscribe(_ => action()));

    /// Runs steps up to their first wait now and continues in every frame, until the object is switched off or destroyed.
    public Sequence Run(IEnumerator steps) => World.Sequences.Run(steps, Object);

    public T? Get<T>() where T : class => Object.Get<T>();

    /// For values that affect where and how the objects below are visible.
    private protected void SetSeen<T>(ref T value, T next)
    {
        if (EqualityComparer<T>.Default.Equals(value, next)) return;
        value = next;
        Object?.Touch();
    }

    internal void UpdateRunning()
    {
        if (Destroyed) return;
        if (!created && Object.ActiveInTree)
        {
            created = true;
            Guarded(OnCreated);
        }
        bool run = Enabled && !Destroyed && Object.ActiveInTree;
        if (run == Running) return;
        Running = run;
        Object.Touch();
        if (run) World.Enter(this);
        Guarded(run ? OnEnabled : OnDisabled);
    }

    internal void Start()
    {
        HasStarted = true;
        Guarded(OnStarted);
    }

    internal void Frame() => OnFrame();
    internal void LateFrame() => OnLateFrame();

    internal void Destroy()
    {
        if (Destroyed) return;
        if (Running)
        {
            Running = false;
            Object.Touch();
            Guarded(OnDisabled);
        }
        Destroyed = true;
        owned.Dispose();
        if (created) Guarded(OnDestroyed);
    }

    // If a component fails, its neighbors still get their calls.
    void Guarded(Action hook)
    {
        try { hook(); }
        catch (Exception e) { World.Report(e, Object); }
    }
}
