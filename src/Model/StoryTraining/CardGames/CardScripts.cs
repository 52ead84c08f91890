using Quorvin.Lua;
using Quorvin.Scripting;
using static Quorvin.SuccessCardGame.SuccessCardDealer;

namespace Quorvin.SuccessCardGame;

/// The scripts with the rules of the card game, and the state of one game.
public sealed class CardScripts
{
    const string Load = """
        function LoadGame(startData, dealerHistory, version)
            require('game_logic')
            StartGame(CreatInitialDataByJson(startData, dealerHistory, version))
        end
        """;

    readonly ScriptHost host;

    /// <param name="read">Returns a script by name.</param>
    public CardScripts(Func<string, byte[]?> read)
    {
        host = new(read);
        host.Run("require('unity_helper') SetUnityMode()");
        host.Run(Load);
    }

    public LuaObject Globals => host.Globals;

    /// Runs an additional script, which extends the others.
    public void Run(string chunk) => host.Run(chunk);

    public string Version => Call("GetLuaVersion").ToString();

    /// Whether a run with this version of the rules can be resumed.
    public bool Knows(string? version) => Call("KnowsVersion", version ?? "").Boolean;

    /// The order of the deck so far. A game that starts with it deals the same cards.
    public DealerHistoryItem[] GetDealerHistory() => GameJson.Read<ShuffleHistory>(Call("PublicShuffleHistory").ToString())?.history ?? [];

    /// <param name="version">The version with which the run began; null for a new run.</param>
    public void LoadGame(string responseBody, DealerHistoryItem[]? history, string? version) =>
        Call("LoadGame", responseBody, GameJson.Write(history ?? []), version ?? Version);

    public LuaValue Call(string function, params ReadOnlySpan<LuaValue> arguments) => Globals.CallPlain(function, arguments);

    /// Indices in the scripts start at 1.
    public static LuaTable Positions(IEnumerable<int> slots) => new(slots.Select(slot => (LuaValue)(slot + 1)));

    sealed class ShuffleHistory
    {
        public DealerHistoryItem[]? history;
    }
}
