using Quorvin.Lua;
using Quorvin.Scripting;
using static Quorvin.SuccessCardGame.SuccessCardDealer;

namespace Quorvin.SuccessCardGame;

/// The scripts that hold the rules of the card game, with one game in them.
public sealed class CardScripts
{
    const string Load = """
        function LoadGame(startData, dealerHistory, version)
            require('game_logic')
            StartGame(CreatInitialDataByJson(startData, dealerHistory, version))
        end
        """;

    readonly ScriptHost host;

    /// <param name="read">Gives a script by its name.</param>
    public CardScripts(Func<string, byte[]?> read)
    {
        host = new(read);
        host.Run("require('unity_helper') SetUnityMode()");
        host.Run(Load);
    }

    public LuaObject Globals => host.Globals;

    /// Adds to what the scripts can do.
    public void Run(string chunk) => host.Run(chunk);

    public string Version => Call("GetLuaVersion").ToString();

    /// Whether a run that began with this version can go on.
    public bool Knows(string? version) => Call("KnowsVersion", version ?? "").Boolean;

    /// How the deck was mixed so far. A game that begins with it deals the same cards.
    public DealerHistoryItem[] GetDealerHistory() => GameJson.Read<ShuffleHistory>(Call("PublicShuffleHistory").ToString())?.history ?? [];

    /// <param name="version">With which the run began; without one it is new.</param>
    public void LoadGame(string responseBody, DealerHistoryItem[]? history, string? version) =>
        Call("LoadGame", responseBody, GameJson.Write(history ?? []), version ?? Version);

    public LuaValue Call(string function, params ReadOnlySpan<LuaValue> arguments) => Globals.CallPlain(function, arguments);

    /// The scripts count from 1.
    public static LuaTable Positions(IEnumerable<int> slots) => new(slots.Select(slot => (LuaValue)(slot + 1)));

    sealed class ShuffleHistory
    {
        public DealerHistoryItem[]? history;
    }
}
