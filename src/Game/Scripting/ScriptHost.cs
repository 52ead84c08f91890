using Lua;
using Lua.Standard;

namespace Quorvin.Scripting;

/// An environment for scripts that came over the network. They reach no files, no clock, no system and no host
/// classes, and a call that doesn't come to an end is stopped.
public sealed class ScriptHost : IDisposable
{
    readonly LuaState state = LuaState.Create();

    /// <param name="read">Gives the text of a module by its name, which has dots for folders; null when there is none.</param>
    public ScriptHost(Func<string, byte[]?> read)
    {
        state.OpenBasicLibrary();
        state.OpenMathLibrary();
        state.OpenStringLibrary();
        state.OpenTableLibrary();
        state.OpenModuleLibrary();
        state.ModuleLoader = new ModuleLoader(read);
        state.LoadedModules["json"] = ScriptJson.Module;
        Run("package.searchers = {} package.path = '' package.searchpath = nil dofile = nil loadfile = nil math.random = nil math.randomseed = nil");
    }

    public LuaObject Globals => new(state, state.Environment);

    /// <param name="name">Stands in front of the line in messages.</param>
    public void Run(string chunk, string name = "chunk")
    {
        LuaObject.LimitSteps(state);
        LuaObject.Wait(state.DoStringAsync(chunk, "@" + name));
    }

    public void Dispose() => state.Dispose();

    /// What went wrong, with module and line. Not every message names them: an endless loop ends in the host.
    public static string Describe(Exception e)
    {
        string place = (e as LuaRuntimeException)?.LuaTraceback?.ToString().Split('\n').Skip(1).FirstOrDefault(call => !call.Contains("[C#]")) ?? "";
        place = place.Split(": in ")[0].Trim();
        return place == "" || e.Message.Contains(place, StringComparison.Ordinal) ? e.Message : $"{place}: {e.Message}";
    }

    sealed class ModuleLoader(Func<string, byte[]?> read) : ILuaModuleLoader
    {
        public bool Exists(string moduleName) => read(moduleName) != null;

        public ValueTask<LuaModule> LoadAsync(string moduleName, CancellationToken cancellationToken) =>
            new(new LuaModule("@" + moduleName, read(moduleName) ?? throw new FileNotFoundException($"There is no script {moduleName}")));
    }
}
