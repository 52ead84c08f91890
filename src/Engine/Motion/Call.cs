using System.Reflection;

namespace Quorvin.Engine;

/// A public operation that an animation calls, with at most one fixed argument: "Open", "Open 3". It is searched for on the
/// animated object and its parents.
public sealed class Call
{
    internal string Operation { get; private init; } = "";
    internal string Argument { get; private init; } = "";

    internal static Call Parse(string text)
    {
        var words = text.Split(' ', 2, StringSplitOptions.TrimEntries);
        // All copies of a layout share one animation.
        if (words[0].StartsWith('#')) throw new FormatException($"an animation calls its own object or a parent, not '{words[0]}'");
        return new() { Operation = words[0], Argument = words.Length > 1 ? words[1] : "" };
    }

    public void Invoke(SceneObject from)
    {
        for (var owner = from; owner != null; owner = owner.Parent)
            foreach (var component in owner.Components)
                if (Find(component.GetType()) is { } found)
                {
                    object?[] given = Argument == "" ? [] : [Values.Parse(found.GetParameters()[0].ParameterType, Argument)];
                    found.Invoke(component, BindingFlags.DoNotWrapExceptions, null, given, null);
                    return;
                }
        throw new InvalidOperationException($"Nothing at '{from.Path}' has a public operation {Operation}{(Argument == "" ? "" : " with one argument")}");
    }

    MethodInfo? Find(Type type) => type.GetMethods(BindingFlags.Instance | BindingFlags.Public)
        .FirstOrDefault(m => m.Name == Operation && m.GetParameters().Length == (Argument == "" ? 0 : 1));
}
