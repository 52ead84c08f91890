using R3;

namespace Quorvin.GUI;

/// A button that unfolds the rarer commands of a screen. They fold away after a choice, a press anywhere else and Escape.
public sealed class CommandMenu : Component, IFocusable
{
    [Layout] readonly Button button = null!;
    [Layout] readonly SceneObject commands = null!;

    public bool CanFocus => false;

    protected override void OnCreated()
    {
        commands.Active = false;
        Own(button.Clicks.Subscribe(_ => commands.Active = !commands.Active));
        foreach (var command in commands.AllInChildren<Button>(inactive: true)) Own(command.Clicks.Subscribe(_ => commands.Active = false));
    }

    protected override void OnDisabled() => commands.Active = false;

    protected override void OnFrame()
    {
        if (commands.Active && World.Pointer.Down && World.Pointer.Over?.InParents<CommandMenu>() != this) commands.Active = false;
    }

    public void OnFocus(bool gained) { }
    public void OnSubmit() { }

    public bool Takes(Key key)
    {
        if (!commands.Active || key != Key.Escape) return false;
        commands.Active = false;
        World.Focus.Set(button, World.Focus.ByKeyboard);
        return true;
    }
}
