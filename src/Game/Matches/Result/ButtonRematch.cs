/*
 * Offers another match if the mode allows it, and leaves how it is started to the mode. Set must
 * run before a press, because Rematch uses the argument it stores.
 */
namespace Quorvin.Scene.MatchResult;

/// Plays against the same opponent again, or against the next one.
public sealed class ButtonRematch : ButtonCommon
{
    [Layout] readonly Text words = null!;

    MatchResultScene.Argument argument = null!;

    protected override void OnCreated() => LeadsTo(Rematch);

    /// <summary>
    /// A resumed match is ruled out before the mode is asked.
    /// </summary>
    public static bool IsOffered(MatchResultScene.Argument argument) => !argument.RestoreGame && argument.Mode.OffersRematch(argument);

    public void Set(MatchResultScene.Argument argument)
    {
        this.argument = argument;
        Object.Active = IsOffered(argument);
        // Meeting others takes precedence, so a draw there still offers the next opponent.
        words.Value = Localize.I.Get(argument.Mode.MeetsOthers ? "MatchResultNextOpponent"
            : argument.IsDraw ? "MatchResultReplay" : "MatchResultRematch");
    }

    public void Rematch() => argument.Mode.Rematch(argument);
}
