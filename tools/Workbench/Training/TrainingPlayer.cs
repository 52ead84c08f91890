/*
 * Describes a player by a function that picks hand slots and by whether she buys cards. Any and
 * Ahead call Lua functions, so Teach must have run on the same scripts before; Recommended asks
 * the game.
 */
using Quorvin.Lua;
using Quorvin.SuccessCardGame;

namespace Quorvin.Workbench.Training;

/// A simulated player of the card game in story training.
sealed record TrainingPlayer(string Name, Func<CardScripts, CardGame, Random, IReadOnlyList<int>> Choose, bool Buys = true)
{
    static readonly string Script = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Training", "players.lua"));

    public static TrainingPlayer Any { get; } =
        new("any playable hand", (scripts, _, random) => Slots(scripts.Call("ChooseAny", random.NextDouble())), Buys: false);
    public static TrainingPlayer Recommended { get; } = new("recommended hand", (_, game, _) => game.GetRecommendHandCombination());
    public static TrainingPlayer Ahead(int days) =>
        new(days == 1 ? "thinks of partners, too" : $"looks {days} days ahead", (scripts, _, _) => Slots(scripts.Call("ChooseBest", days)));

    public static void Teach(CardScripts scripts) => scripts.Run(Script);

    /// <summary>
    /// Lua counts from 1 and the game from 0: {1, 3} becomes [0, 2]. An empty table is a pass.
    /// </summary>
    static int[] Slots(LuaValue positions) => [.. Enumerable.Range(1, positions.Table!.Length).Select(place => (int)positions.Table[place].Number - 1)];
}
