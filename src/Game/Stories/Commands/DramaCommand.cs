namespace Quorvin.Dirarorev;

/// Base of the components that give the language its commands. They live as long as one drama.
public abstract class DramaCommand : Component
{
    protected static DirarorevManager Manager => DirarorevManager.I!;

    protected abstract void Register();

    protected override void OnStarted() => Register();

    protected static void Add(string name, Action<Arguments, Program> command) =>
        ScriptVM.GetInstance().AddCommand(name, (arguments, program) => command(new(arguments), program));

    protected static void Add(string name, Action<Arguments> command) => Add(name, (arguments, _) => command(arguments));

    /// For commands that make or remove objects: the next step runs when their names can be found, or used again.
    protected static void AddLocking(string name, Action<Arguments, Program> command) => Add(name, (arguments, program) =>
    {
        Manager.SetLockState(true);
        try { command(arguments, program); }
        finally { Manager.SetLockState(false); }
    });

    protected static void AddLocking(string name, Action<Arguments> command) => AddLocking(name, (arguments, _) => command(arguments));
}
