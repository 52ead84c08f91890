using System.Text;
using Quorvin.Lua;

namespace Quorvin.Scripting;

/// An environment for scripts that came over the network. They reach no files, no clock, no system and no host
/// classes, and a call that doesn't come to an end is stopped.
public sealed class ScriptHost
{
    readonly LuaMachine machine = new();

    /// <param name="read">Gives the text of a module by its name, which has dots for folders; null when there is none.</param>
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

    /// <param name="name">Stands in front of the line in messages.</param>
    public void Run(string chunk, string name = "chunk") => machine.Load(chunk, name).Call();
}
