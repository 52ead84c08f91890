using System.Reflection;

namespace Quorvin.Engine;

/// Marks a static method without arguments that runs once when the game starts.
[AttributeUsage(AttributeTargets.Method)]
public sealed class StartUpAttribute(StartUp when) : Attribute
{
    const BindingFlags Declared = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Lazy<(StartUp When, Action Hook)[]> Hooks = new(() =>
    [
        .. GameAssemblies.All.SelectMany(a => a.GetTypes()).Where(t => !t.ContainsGenericParameters).SelectMany(t => t.GetMethods(Declared))
            .Select(m => (Mark: m.GetCustomAttribute<StartUpAttribute>(), Method: m)).Where(m => m.Mark != null)
            .Select(m => (m.Mark!.When, m.Method.CreateDelegate<Action>())),
    ]);

    StartUp When => when;

    internal static void Run(StartUp when)
    {
        foreach (var (moment, hook) in Hooks.Value)
            if (moment == when)
                try { hook(); }
                catch (Exception e) { World.Current.Report(e); }
    }
}
