namespace Quorvin.Engine;

/// Lays out the groups that have changed, once a frame. All widths are set before all heights, because the height of a text
/// depends on its width.
public sealed class Arranger
{
    readonly HashSet<SceneObject> marked = [];
    readonly HashSet<LayoutGroup> groups = [];
    bool arranging;
    Component? current;     // the component that is being laid out

    internal void Enter(LayoutGroup group) => groups.Add(group);
    internal void Leave(LayoutGroup group) => groups.Remove(group);

    /// Requests a new layout of the outermost group that this object affects. Objects outside of a scene aren't laid out; their
    /// groups make the request when they enter one.
    internal void Mark(SceneObject changed)
    {
        if (arranging) return;
        var top = Arranges(changed) ? changed : null;
        for (var up = changed.Parent; up != null && Arranges(up); up = up.Parent) top = up;
        if (top?.Scene != null) marked.Add(top);
    }

    static bool Arranges(SceneObject thing)
    {
        for (int i = 0; i < thing.Components.Count; i++)
            if (thing.Components[i] is IArranges) return true;
        return false;
    }

    internal void Run()
    {
        foreach (var group in groups)
            if (group.Resized) marked.Add(group.Object);
        foreach (var top in marked)
            if (top.ActiveInTree && !IsInMarked(top)) Arrange(top);
        marked.Clear();
    }

    bool IsInMarked(SceneObject thing)
    {
        for (var up = thing.Parent; up != null; up = up.Parent)
            if (marked.Contains(up)) return true;
        return false;
    }

    /// Lays out the object and all below it now, for callers that need the sizes at once.
    public void Rebuild(SceneObject top)
    {
        Arrange(top);
        if (top.Parent != null) Mark(top.Parent);
    }

    void Arrange(SceneObject top)
    {
        arranging = true;
        try
        {
            Measure(top, Axis.X);
            Place(top, Axis.X);
            Measure(top, Axis.Y);
            Place(top, Axis.Y);
        }
        catch (Exception e) when (current != null)
        {
            World.Current.Report(e, current.Object);
            current.Enabled = false;        // otherwise it would fail again in every frame
        }
        finally { arranging = false; }
    }

    void Measure(SceneObject thing, Axis axis)
    {
        for (int i = 0; i < thing.Children.Count; i++)
            if (thing.Children[i].Active) Measure(thing.Children[i], axis);
        SizeWish wish = SizeWish.None, stated = SizeWish.None;
        for (int i = 0; i < thing.Components.Count; i++)
            if ((current = thing.Components[i]) is IMeasured measured && current.Enabled)
                if (measured is LayoutElement) stated = measured.Measure(axis);
                else wish = wish.And(measured.Measure(axis));
        thing.Rect.SetWish(axis, stated.Else(wish));
    }

    // An object's own size is set before its group fills it.
    void Place(SceneObject thing, Axis axis)
    {
        for (int i = 0; i < thing.Components.Count; i++)
            if ((current = thing.Components[i]) is IArranges arranged and not LayoutGroup && current.Enabled) arranged.Arrange(axis);
        for (int i = 0; i < thing.Components.Count; i++)
            if ((current = thing.Components[i]) is LayoutGroup { Enabled: true } group) group.Arrange(axis);
        for (int i = 0; i < thing.Children.Count; i++)
            if (thing.Children[i].Active) Place(thing.Children[i], axis);
    }
}
