namespace Quorvin.GUI;

/// The plate of a level with its stars. It replaces the image beside it.
public sealed class LeagueMatchLevelIconPresenter : Component
{
    /// <param name="delay">Seconds until the plate pops up.</param>
    public void Present(int level, float delay = 0)
    {
        var image = Get<Image>()!;
        image.Picture = Picture.Find($"ui/league/level-{level:D2}");
        if (image.Picture == null) Log.WarningOnce($"[LeagueMatchLevelIconPresenter] level {level} has no picture");
        if (delay > 0) Rect.Pop().Delay(delay);
    }
}
