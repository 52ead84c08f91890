using System.Collections;

namespace Quorvin.Engine;

/// Copies a tree: first every object with its components, then their layout values. References to something inside the tree then
/// refer to its copy.
sealed class Copier
{
    readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);
    readonly List<(Component From, Component To)> components = [];

    /// Copies into <paramref name="into"/> if that object already represents the copy's root.
    public static SceneObject Copy(SceneObject source, SceneObject? into = null)
    {
        var copier = new Copier();
        var copy = copier.Tree(source, into ?? new SceneObject(source.Name));
        foreach (var (from, to) in copier.components) copier.Values(from, to);
        return copy;
    }

    SceneObject Tree(SceneObject source, SceneObject copy)
    {
        (copy.Layer, copy.Active) = (source.Layer, source.Active);
        copy.Rect.Take(source.Rect);
        copies[source] = copy;
        foreach (var component in source.Components)
        {
            var twin = copy.Add((Component)Activator.CreateInstance(component.GetType())!);
            copies[component] = twin;
            components.Add((component, twin));
        }
        foreach (var template in source.Templates ?? []) (copy.Templates ??= []).Add(Tree(template, new(template.Name)));
        foreach (var child in source.Children) Tree(child, new(child.Name)).Enter(copy, null);
        return copy;
    }

    void Values(object from, object to)
    {
        foreach (var member in LayoutMember.Of(from.GetType()))
        {
            var value = Value(member.Get(from));
            if (!Equals(value, member.Get(to))) member.Set(to, value);      // most values are the same as in a new component
        }
    }

    object? Value(object? value)
    {
        switch (value)
        {
            case null or string or ValueType or ParticleKind:       // each kind has one sheet for all particles
                return value;
            case ILiving:
                return copies.GetValueOrDefault(value, value);
            case Rect rect:
                return copies.TryGetValue(rect.Object, out var owner) ? ((SceneObject)owner).Rect : rect;
            case Array array:
                var twin = Array.CreateInstance(array.GetType().GetElementType()!, array.Length);
                for (int i = 0; i < array.Length; i++) twin.SetValue(Value(array.GetValue(i)), i);
                return twin;
            case IList list:
                var items = (IList)Activator.CreateInstance(list.GetType())!;
                foreach (var item in list) items.Add(Value(item));
                return items;
            default:
                if (LayoutMember.Of(value.GetType()).Length == 0) return value;
                var record = Activator.CreateInstance(value.GetType())!;
                Values(value, record);
                return record;
        }
    }
}
