namespace Quorvin.GUI;

static class TabKeys
{
    /// Presses the next available tab when the player presses Q or E.
    public static void Follow(Func<List<Button>> tabs, Func<int> selected)
    {
        var world = World.Current;
        int step = world.Keys.Pressed(Key.Q) ? -1 : world.Keys.Pressed(Key.E) ? 1 : 0;
        if (step == 0) return;
        var buttons = tabs();
        for (int i = selected() + step; i >= 0 && i < buttons.Count; i += step)
            if (world.Focus.Reaches(buttons[i]))
            {
                world.Pointer.Tap(buttons[i].Object);
                return;
            }
    }
}
