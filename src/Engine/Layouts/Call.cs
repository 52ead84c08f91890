using System.Reflection;

namespace Quorvin.Engine;

/// A public operation that a layout binds to an event, with at most one fixed argument: "Open", "Open 3", "#menu.Open 3".
/// Without an object it is looked for on the calling object and its parents.
public sealed class Call
{
    [Layout] SceneObject? target;
    [Layout] string operation = "", argument = "";

    internal string Operation => operation;
    internal string Argument => argument;

    internal static Call Parse(string text, Func<string, SceneObject> find)
    {
        var words = text.Split(' ', 2, StringSplitOptions.TrimEntries);
        var call = new Call { operation = words[0], argument = words.Length > 1 ? words[1] : "" };
        if (words[0].StartsWith('#') && words[0].Split('.') is [var name, var operation])
            (call.target, call.operation) = (find(name[1..]), operation);
        return call;
    }

    public void Invoke(SceneObject from)
    {
        for (var owner = target ?? from; owner != null; owner = target == null ? owner.Parent : null)
            foreach (var component in owner.Components)
                if (Find(component.GetType()) is { } found)
                {
                    object?[] given = argument == "" ? [] : [Values.Parse(found.GetParameters()[0].ParameterType, argument)];
                    found.Invoke(component, BindingFlags.DoNotWrapExceptions, null, given, null);
                    return;
                }
        throw new InvalidOperationException($"Nothing at '{from.Path}' has a public operation {operation}{(argument == "" ? "" : " with one argument")}");
    }

    MethodInfo? Find(Type type) => type.GetMethods(BindingFlags.Instance | BindingFlags.Public)
        .FirstOrDefault(m => m.Name == operation && m.GetParameters().Length == (argument == "" ? 0 : 1));
}
