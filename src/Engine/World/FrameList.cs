/*
 * World enters components here and calls Run once a frame. Enter takes only those whose class
 * overrides the hook, and sets a bit in Lists against double entries. Run drops those that stopped
 * and clears their bit, so that they can enter again.
 */
using System.Reflection;

namespace Quorvin.Engine;

/// The running components that override one of the per-frame hooks, in the order of their activation.
sealed class FrameList(string hook, int bit, Action<Component> call)
{
    readonly List<Component> items = [];
    readonly Dictionary<Type, bool> overrides = [];

    public void Enter(Component component)
    {
        if ((component.Lists & bit) != 0 || !Overrides(component.GetType())) return;
        component.Lists |= bit;
        items.Add(component);
    }

    bool Overrides(Type type)
    {
        if (overrides.TryGetValue(type, out bool known)) return known;
        // GetMethod returns the most derived version, so an override inherited from a class
        // between counts too.
        var method = type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic, [])!;
        return overrides[type] = method.DeclaringType != typeof(Component);
    }

    public void Run() => items.RunEach(this, static (component, list) => list.Call(component));

    bool Call(Component component)
    {
        if (!component.Running)
        {
            component.Lists &= ~bit;
            return false;
        }
        // Keeps its place in the order, without a call until it has started.
        if (!component.HasStarted) return true;
        try { call(component); }
        catch (Exception e) { World.Current.Report(e, component.Object); }
        return true;
    }
}
