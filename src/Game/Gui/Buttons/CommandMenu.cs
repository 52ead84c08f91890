using R3;

namespace Quorvin.GUI;

/// A button that unfolds the less common commands of a screen. They close after a choice, a press anywhere else, or Escape.
public sealed class CommandMenu : Component, IFocusable
{
    const int InFront = 50;

    [Layout] readonly Button button = null!;
    [Layout] readonly Canvas commands = null!;

    public bool CanFocus => false;

    bool Open { get => commands.Object.Active; set => commands.Object.Active = value; }

    protected override void OnCreated()
    {
        Open = false;
        // Commands may be added to the header later.
        var around = Object.InParents<Canvas>()!;
        (commands.SortingLayer, commands.Order) = (around.SortingLayer, around.Order + InFront);
        Own(button.Clicks.Subscribe(_ => Open = !Open));
        foreach (var command in commands.Object.AllInChildren<Button>(inactive: true)) Own(command.Clicks.Subscribe(_ => Open = false));
    }

    protected override void OnDisabled() => Open = false;

    protected override void OnFrame()
    {
        if (Open && World.Pointer.Down && World.Pointer.Over?.InParents<CommandMenu>() != this) Open = false;
    }

    public void OnFocus(bool gained) { }
    public void OnSubmit() { }

    public bool Takes(Key key)
    {
        if (!Open || key != Key.Escape) return false;
        Open = false;
        World.Focus.Set(button, World.Focus.ByKeyboard);
        return true;
    }
}
