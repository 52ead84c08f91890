using System.Reflection;

namespace Quorvin.Engine;

/// Marks a static method without arguments that runs once when the game starts.
[AttributeUsage(AttributeTargets.Method)]
public sealed class StartUpAttribute(StartUp when) : Attribute
{
    static readonly Lazy<(StartUp When, Action Hook)[]> Hooks = new(() =>
        [.. GameTypes.Marked<StartUpAttribute>().Select(m => (m.GetCustomAttribute<StartUpAttribute>()!.When, m.CreateDelegate<Action>()))]);

    StartUp When => when;

    /// Takes a while, because it checks every method of the game.
    internal static void FindHooks() => _ = Hooks.Value;

    internal static void Run(StartUp when)
    {
        foreach (var (moment, hook) in Hooks.Value)
            if (moment == when)
                try { hook(); }
                catch (Exception e) { World.Current.Report(e); }
    }
}
