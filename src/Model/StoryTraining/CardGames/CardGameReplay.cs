using Quorvin.Model;

namespace Quorvin.SuccessCardGame;

/// Plays card games again to know how they have ended. One thread at a time.
/// <param name="read">Gives a script of the card game by its name.</param>
public sealed class CardGameReplay(Func<string, byte[]?> read)
{
    CardScripts? scripts;

    /// Of the rules.
    public string Version => Scripts.Version;

    CardScripts Scripts => scripts ??= new(read);

    /// <param name="commands">What the player has done. How the deck was mixed follows from the start.</param>
    public CardGame Play(StoryStartResponse start, SuccessCardCommandHistory.CommandHistoryItem[] commands)
    {
        try { return new(Scripts, SuccessCardInitialData.Of(start, GameJson.Write(start)), new() { CommandHistory = commands }); }
        catch
        {
            scripts = null; // whatever a broken game has left must not reach the next one
            throw;
        }
    }
}
