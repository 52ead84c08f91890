using Quorvin.Scripting;

namespace Quorvin.Match;

/// Plays matches to the end without anybody watching. One thread at a time.
/// <param name="scripts">Gives a match script by its name.</param>
public sealed class MatchReplay(Func<string, byte[]?> scripts)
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
            var match = LuaObject.Of(globals.CallPlain("PlayAgain", startData, string.IsNullOrEmpty(history) ? null : history))!.Value;
            return new(match, globals);
        }
        catch
        {
            host = null; // whatever a broken match has left must not reach the next one
            throw;
        }
    }

    ScriptHost Start()
    {
        var host = new ScriptHost(scripts);
        host.Run(Load, "replay");
        return host;
    }
}
