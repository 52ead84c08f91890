using System.Runtime.InteropServices;

namespace Quorvin.Engine;

/// A named node of the object tree with a position, components and children. Outside a scene it is a template: nothing on it runs
/// until it, or a copy of it, enters one.
public sealed class SceneObject : ILiving
{
    readonly List<Component> components = [];
    readonly List<SceneObject> children = [];
    Scene? scene;
    bool active = true;

    public SceneObject(string name = "")
    {
        Name = name;
        Rect = new(this);
    }

    public string Name { get; set; }
    public string Layer
    {
        get;
        set
        {
            field = value;
            Touch();
        }
    } = "UI";
    public Rect Rect { get; }
    public SceneObject? Parent { get; private set; }
    public bool Destroyed { get; private set; }
    public IReadOnlyList<SceneObject> Children => children;
    public IReadOnlyList<Component> Components => components;
    internal ReadOnlySpan<SceneObject> ChildrenNow => CollectionsMarshal.AsSpan(children);
    internal ReadOnlySpan<Component> ComponentsNow => CollectionsMarshal.AsSpan(components);
    public SceneObject Root => Parent?.Root ?? this;
    public Scene? Scene => Root.scene;

    /// The names from the root to this object, joined by "/".
    public string Path => Parent == null ? Name : $"{Parent.Path}/{Name}";

    /// The object's own switch. Whether it is really active also depends on its parents: <see cref="ActiveInTree"/>.
    public bool Active
    {
        get => active;
        set
        {
            if (active == value) return;
            active = value;
            Touch();
            Rect.MarkLayout();
            Refresh();
        }
    }

    public bool ActiveInTree
    {
        get
        {
            var at = this;
            for (; at.active && !at.Destroyed; at = at.Parent)
                if (at.Parent == null) return at.scene != null;
            return false;
        }
    }

    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings) return;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            Touch();
            Rect.MarkLayout();
        }
    }

    /// Its items in the draw list, including everything below it.
    internal Footprint Footprint;

    /// The draw list's round at the last change of this object or of something below it.
    internal int Touched { get; private set; }

    /// Inline templates of a layout. They are copied with the object, so that each copy has its own.
    internal List<SceneObject>? Templates { get; set; }

    /// The sequences that end with this object.
    internal List<Sequence>? Sequences { get; set; }

    List<SceneObject>? Siblings => Parent?.children ?? scene?.Objects;

    /// Makes the draw list check the object again. If it was already marked in this round, so were all its parents.
    internal void Touch()
    {
        DrawList.LastTouch = DrawList.Round;
        for (var at = this; at != null && at.Touched != DrawList.Round; at = at.Parent) at.Touched = DrawList.Round;
    }

    public T Add<T>() where T : Component, new() => (T)Add(new T());

    public Component Add(Component component)
    {
        component.Object = this;
        components.Add(component);
        component.UpdateRunning();
        return component;
    }

    public void Remove(Component component)
    {
        component.Destroy();
        components.Remove(component);
    }

    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found && !component.Destroyed) return found;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// The first T on this object or further up.
    public T? InParents<T>() where T : class
    {
        for (var at = this; at != null; at = at.Parent)
            if (at.Get<T>() is { } found) return found;
        return null;
    }

    /// The first T on this object or below it, in tree order.
    public T? InChildren<T>(bool inactive = false) where T : class
    {
        if (!inactive && !active) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in children)
            if (child.InChildren<T>(inactive) is { } found) return found;
        return null;
    }

    /// Every T on this object and below it, in tree order.
    public List<T> AllInChildren<T>(bool inactive = false) where T : class
    {
        var all = new List<T>();
        Collect(all, inactive);
        return all;
    }

    void Collect<T>(List<T> all, bool inactive) where T : class
    {
        if (!inactive && !active) return;
        foreach (var component in components)
            if (component is T found && !component.Destroyed) all.Add(found);
        foreach (var child in children) child.Collect(all, inactive);
    }

    /// The first object of that name below this one, depth first; inactive ones count.
    public SceneObject? Find(string name)
    {
        foreach (var child in children)
        {
            if (child.Name == name) return child;
            if (child.Find(name) is { } found) return found;
        }
        return null;
    }

    /// The component on the object of that name, which must exist in the layout.
    public T Find<T>(string name) where T : class =>
        Find(name)?.Get<T>() ?? throw new InvalidOperationException($"'{Path}' has no {typeof(T).Name} '{name}'");

    public SceneObject AddChild(string name = "")
    {
        var child = new SceneObject(name) { Layer = Layer };
        child.MoveTo(this);
        return child;
    }

    /// Moves the object to another parent or, without one, to the top of the active scene. It keeps its position in the parent's
    /// box, or if requested, on the screen.
    public void MoveTo(SceneObject? parent, bool keepOnScreen = false)
    {
        var look = keepOnScreen ? Rect.OnScreen : default;
        Enter(parent, parent == null ? World.Current.Scenes.Active : null);
        if (keepOnScreen) Rect.OnScreen = look;
    }

    internal void Enter(SceneObject? parent, Scene? home)
    {
        for (var up = parent; up != null; up = up.Parent)
            if (up == this) throw new InvalidOperationException($"'{Path}' cannot move below itself");
        bool wasThere = Scene != null;
        Rect.MarkLayout();
        Touch();
        Siblings?.Remove(this);
        (Parent, scene) = (parent, home);
        Siblings?.Add(this);
        parent?.Touch();
        Rect.MarkLayout();
        if (wasThere || Scene != null) Refresh();       // nothing runs outside of a scene
    }

    /// A copy of this template or live object. Unless it is inactive, its components are created and enabled
    /// before the call returns.
    public SceneObject Copy(SceneObject? parent = null, string? name = null)
    {
        var copy = Copier.Copy(this);
        if (name != null) copy.Name = name;
        copy.MoveTo(parent);
        return copy;
    }

    public T Copy<T>(SceneObject? parent = null, string? name = null) where T : class =>
        Copy(parent, name).InChildren<T>(inactive: true) ?? throw new InvalidOperationException($"'{Name}' has no {typeof(T).Name}");

    /// Destroys the object and everything below it at the end of the frame.
    public void Destroy() => World.Current.DestroyLater(this);

    public void DestroyNow()
    {
        if (Destroyed) return;
        Rect.MarkLayout();
        Touch();
        Siblings?.Remove(this);
        Die();
    }

    /// The children of a destroyed object have been destroyed with it.
    public void DestroyChildren()
    {
        while (!Destroyed && children.Count > 0) children[^1].DestroyNow();
    }

    void Die()
    {
        StopSequences();
        for (int i = 0; i < components.Count; i++) components[i].Destroy();
        StopSequences();        // also stops those that a hook has just started
        Destroyed = true;
        foreach (var child in children.ToArray()) child.Die();
    }

    void StopSequences()
    {
        if (Sequences is not { Count: > 0 }) return;
        foreach (var sequence in Sequences.ToArray()) sequence.Stop();
    }

    // Hooks may switch, add or remove objects, so every step checks the state again.
    void Refresh()
    {
        if (Sequences is { Count: > 0 } && !ActiveInTree) StopSequences();
        for (int i = 0; i < components.Count; i++) components[i].UpdateRunning();
        if (children.Count == 0) return;
        foreach (var child in children.ToArray())
            if (child.active && child.Parent == this) child.Refresh();
    }

    public override string ToString() => Path;
}
