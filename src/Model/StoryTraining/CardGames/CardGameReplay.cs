using Quorvin.Model;

namespace Quorvin.SuccessCardGame;

/// Plays card games again to know how they have ended. One thread at a time.
/// <param name="read">Gives a script of the card game by its name.</param>
public sealed class CardGameReplay(Func<string, byte[]?> read)
{
    CardScripts? scripts;

    /// Of the rules.
    public string Version => Scripts.Version;

    public bool Knows(string version) => Scripts.Knows(version);

    CardScripts Scripts => scripts ??= new(read);

    /// <param name="version">Of the rules by which the run began.</param>
    /// <param name="commands">What the player has done. How the deck was mixed follows from the start.</param>
    public CardGame Play(StoryStartResponse start, string version, SuccessCardCommandHistory.CommandHistoryItem[] commands)
    {
        try { return new(Scripts, SuccessCardInitialData.Of(start, GameJson.Write(start), version), new() { CommandHistory = commands }); }
        catch
        {
            scripts = null; // whatever a broken game has left must not reach the next one
            throw;
        }
    }
}
