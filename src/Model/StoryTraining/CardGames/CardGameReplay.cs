using Quorvin.Model;

namespace Quorvin.SuccessCardGame;

/// Replays card games to find out their results. Not thread-safe.
/// <param name="read">Returns a script of the card game by name.</param>
public sealed class CardGameReplay(Func<string, byte[]?> read)
{
    CardScripts? scripts;

    /// The version of the rules.
    public string Version => Scripts.Version;

    public bool Knows(string version) => Scripts.Knows(version);

    CardScripts Scripts => scripts ??= new(read);

    /// <param name="version">The version of the rules with which the run began.</param>
    /// <param name="commands">The player's actions. The order of the deck follows from the starting data.</param>
    public CardGame Play(StoryStartResponse start, string version, SuccessCardCommandHistory.CommandHistoryItem[] commands)
    {
        try { return new(Scripts, SuccessCardInitialData.Of(start, GameJson.Write(start), version), new() { CommandHistory = commands }); }
        catch
        {
            scripts = null; // after an error, the next game must not reuse the old state
            throw;
        }
    }
}
