namespace Quorvin.Match.Game.Controller.Command;

/// Asks whether an order is really meant.
public sealed class Dialog : Component
{
    [Layout] readonly Toggle shortcutDialog = null!;

    /// Orders are given without a question.
    public bool IsShortcutDialog => shortcutDialog.IsOn;

    protected override void OnCreated()
    {
        Context.GameSequence.CommandDialog = this;
        Set(Preference.LoadIsShortcutCommandDialog);
    }

    public void Set(bool isShortcutDialog) => shortcutDialog.IsOn = isShortcutDialog;
}
