namespace Quorvin.Dirarorev;

/// Base of the components that define the commands of the drama language. They exist as long as one drama.
public abstract class DramaCommand : Component
{
    protected static DirarorevManager Manager => DirarorevManager.I!;

    protected abstract void Register();

    protected override void OnStarted() => Register();

    protected static void Add(string name, Action<Arguments, Program> command) =>
        ScriptVM.GetInstance().AddCommand(name, (arguments, program) => command(new(arguments), program));

    protected static void Add(string name, Action<Arguments> command) => Add(name, (arguments, _) => command(arguments));

    /// For commands that create or remove objects: the next step waits until the change is complete, so that it can use their names.
    protected static void AddLocking(string name, Action<Arguments, Program> command) => Add(name, (arguments, program) =>
    {
        Manager.SetLockState(true);
        try { command(arguments, program); }
        finally { Manager.SetLockState(false); }
    });

    protected static void AddLocking(string name, Action<Arguments> command) => AddLocking(name, (arguments, _) => command(arguments));
}
