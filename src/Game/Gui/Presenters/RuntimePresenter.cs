namespace Quorvin.GUI;

/// A placeholder in a layout that creates another layout below itself when it is needed, and replaces it when a different one is requested.
public abstract class RuntimePresenter : Component
{
    const int DepthLimit = 6;
    static readonly PerWorld<Stack<SceneObject>> InstanceStack = new(() => []);

    RuntimeContent? content;
    Action? delayCallbacks;
    bool awaked;

    /// The content has to be updated, which happens late in the frame.
    public bool Dirty { get; set; }

    public SceneObject? Content => content.Alive() ? content.Object : null;

    protected abstract SceneObject? Template { get; }

    protected virtual SceneObject InstantiateTemplate(SceneObject template)
    {
        var copy = template.Copy(Object);
        copy.Active = true;
        return copy;
    }

    /// The content itself or a component on it.
    public T? GetContent<T>() where T : class => Content as T ?? Content?.Get<T>();

    /// Before the presenter is created, the callback waits for the content. Afterwards it runs at once or, without content, never.
    public void GetContent<T>(Action<T>? callback) where T : class
    {
        if (callback == null) return;
        if (!awaked) delayCallbacks += Ask;
        else Ask();

        void Ask()
        {
            if (GetContent<T>() is { } found) callback(found);
        }
    }

    protected override void OnCreated() => awaked = Dirty = true;
    protected override void OnEnabled() => Present();
    protected override void OnLateFrame() => Present();

    protected override void OnDestroyed()
    {
        Content?.Destroy();
        (awaked, content, delayCallbacks) = (false, null, null);
    }

    void Present()
    {
        if (!awaked || !Dirty) return;
        Dirty = false;
        var wanted = Template;
        // Copying a presenter copies its content, too.
        if (!content.Alive())
            content = Object.Children.Select(child => child.Get<RuntimeContent>()).FirstOrDefault(c => c?.Presenter == this && c.Template == wanted);
        if (content.Alive())
        {
            if (content.Template == wanted) return;
            content.Object.DestroyNow();
            (content, delayCallbacks) = (null, null);
        }
        if (wanted == null || !MayPresent(wanted)) return;
        InstanceStack.Value.Push(wanted);
        try { Make(wanted); }
        catch (Exception e) { World.Report(e, Object); }
        finally { InstanceStack.Value.Pop(); }
        var waiting = delayCallbacks;
        delayCallbacks = null;
        waiting?.Invoke();
    }

    bool MayPresent(SceneObject wanted)
    {
        if (InstanceStack.Value.Contains(wanted))
        {
            Log.Warning($"'{Object.Path}' presents '{wanted.Name}' inside itself");
            return false;
        }
        return InstanceStack.Value.Count < DepthLimit;
    }

    void Make(SceneObject wanted)
    {
        var made = InstantiateTemplate(wanted);
        content = made.Add<RuntimeContent>();
        (content.Presenter, content.Template) = (this, wanted);
    }
}
