/*
 * Looks up variables and commands by name for the running drama, and gives null for unknown names.
 */
namespace Quorvin.Dirarorev;

/// The variables and commands of one drama.
public sealed class Environment
{
    public Environment(IEnumerable<VarClass> reserved)
    {
        // The objects are shared, not copied, so the value of a reserved variable outlives
        // ScriptVM.CleanUp, which passes the same ones again.
        foreach (var variable in reserved) Symbols[variable.varName] = variable;
        CoreDebug.Log("[Environment] Initiated Reserved Symbol:\n" + string.Join('\n', Symbols.Keys.Select(name => "   " + name)));
    }

    public Dictionary<string, VarClass> Symbols { get; } = [];
    public Dictionary<string, CommandDelegate> Commands { get; } = [];
    public VarClass? GetVarClass(string name) => Symbols.GetValueOrDefault(name);
    public CommandDelegate? GetCommand(string name) => Commands.GetValueOrDefault(name);
    public bool IsSymbolReserved(string name) => GetVarClass(name) is { isReserved: true };
}
