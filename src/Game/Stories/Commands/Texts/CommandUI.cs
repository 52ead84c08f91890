/*
 * Registers uiOff, which turns off the fast-forward button if its formatted target is "speed" and
 * otherwise does nothing.
 */
namespace Quorvin.Dirarorev;

/// Hides controls of the screen.
public sealed class CommandUI : DramaCommand
{
    const string UIFastForwardButton = "speed";

    protected override void Register() => Add("uiOff", arguments =>
    {
        if (TextFormater.FormatText(arguments.Text("target")) == UIFastForwardButton) Manager.SetFastForwardButtonNotActive();
    });
}
