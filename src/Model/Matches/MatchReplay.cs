using Quorvin.Scripting;

namespace Quorvin.Match;

/// Plays matches to the end without showing them. Not thread-safe.
/// <param name="scripts">Returns a match script by name.</param>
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

    /// <param name="history">The player's orders, as recorded by the scripts.</param>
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
            host = null; // after an error, the next match must not reuse the old state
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
