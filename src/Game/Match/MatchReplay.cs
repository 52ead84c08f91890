using Lua;
using Quorvin.Model;
using Quorvin.Scripting;

namespace Quorvin.Match;

/// Plays matches to the end without anybody watching. One thread at a time.
/// <param name="scripts">Gives a match script by its name.</param>
public sealed class MatchReplay(Func<string, byte[]?> scripts) : IDisposable
{
    const string Load = """
        require('game')
        function PlayAgain(startData, history)
            local match = Simulator.new(CreatInitialDataByJson(startData))
            match:Playball()
            if history then SetRestoreGame(history) end
            ProcessInningToGameSet(match)
            return match
        end
        """;

    ScriptHost? host;

    /// <param name="history">The player's orders, as the scripts have written them down.</param>
    public MatchReport Play(string startData, string? history = null)
    {
        try
        {
            var globals = (host ??= Start()).Globals;
            var match = globals.Object(globals.CallPlain("PlayAgain", startData, string.IsNullOrEmpty(history) ? LuaValue.Nil : history))!.Value;
            return new(match, globals);
        }
        catch
        {
            Dispose(); // whatever a broken match has left must not reach the next one
            throw;
        }
    }

    public void Dispose()
    {
        host?.Dispose();
        host = null;
    }

    ScriptHost Start()
    {
        var host = new ScriptHost(scripts);
        host.Run(Load, "replay");
        return host;
    }
}
