namespace Quorvin.GUI;

/// The screens that the back button leads to, with the current one on top.
public sealed class ScreenHistory : Stack<Intent>
{
    /// The player has come straight from home, apart from screens that don't count.
    internal bool BeginsAtHome => this.FirstOrDefault(screen => !screen.IgnoreHistory && !screen.ComesBack)?.SceneType == typeof(MyPageScene);

    /// Removes the screens that a new one replaces, and returns those that have to be unloaded.
    internal List<Intent> MakeWayFor(Intent intent)
    {
        var leaving = new List<Intent>();
        while (TryPeek(out var top))
        {
            leaving.Add(top);
            if (!top.IgnoreHistory) break;
            Pop();
        }
        if (leaving is [{ ComesBack: true, IsAdditive: true } above, ..]) Push(above.Alone());
        if (!intent.IsDetour && this.Any(known => known.SceneType == intent.SceneType)) GoBackTo(intent);
        if (intent.ClearHistory) BeginAnewFor(intent);
        return leaving;
    }

    // A screen is in the history only once: opening it again leads back to it.
    void GoBackTo(Intent intent)
    {
        Intent known;
        do known = Pop();
        while (known.SceneType != intent.SceneType);
        intent.IsFromHome = known.IsFromHome;
        if (!intent.ClearHistory) intent.Return = known.Return;
    }

    // Only the title and the home screen stay behind it, and a screen that always comes back.
    void BeginAnewFor(Intent intent)
    {
        var left = TryPeek(out var last) && last.ComesBack ? last : null;
        Clear();
        if (intent.SceneType == typeof(TitleScene)) return;
        Push(TitleScene.CreateIntent());
        if (intent.SceneType == typeof(MyPageScene)) return;
        Push(MyPageScene.CreateIntent());
        if (left != null) Push(left);
    }

    /// The player stays on the current screen, because the next one couldn't be loaded.
    /// <param name="screens">Those before the change, the current one first.</param>
    internal void Restore(Intent[] screens)
    {
        Clear();
        foreach (var intent in screens.Reverse()) Push(intent);
    }
}
