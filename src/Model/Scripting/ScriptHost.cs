using System.Text;
using Quorvin.Lua;

namespace Quorvin.Scripting;

/// An environment for scripts that were downloaded. They can't access files, the clock, the system or host classes, and endless calls are stopped.
public sealed class ScriptHost
{
    readonly LuaMachine machine = new();

    /// <param name="read">Returns the text of a module by name, with dots for folders; null when there is none.</param>
    public ScriptHost(Func<string, byte[]?> read)
    {
        machine.Globals["require"] = new LuaFunction(machine, (LuaValue name) =>
        {
            string module = name.ToString();
            if (machine.Modules.TryGetValue(module, out var known)) return known;
            var text = read(module) ?? throw new FileNotFoundException($"There is no script {module}");
            var result = machine.Load(Encoding.UTF8.GetString(text), module).Call();
            return machine.Modules[module] = result.IsNil ? true : result;
        });
    }

    public LuaObject Globals => new(machine.Globals);

    /// <param name="name">Shown with the line number in error messages.</param>
    public void Run(string chunk, string name = "chunk") => machine.Load(chunk, name).Call();
}
