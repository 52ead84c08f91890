namespace Quorvin.Match.Game.Play;

using System.Numerics;

/// The scoreboard of the stadium in scenes that show a part of the field. Text is only written if the whole board is visible.
public sealed class FieldBoard : Component
{
    [Layout] readonly SceneObject largeScreen = null!, board = null!;

    protected override void OnCreated()
    {
        largeScreen.Active = Ground.IsNational;
        if (Context.Displays.Scoreboard is not { } stadium) return;
        stadium.Repeat(board);
        Watch(() => stadium.Runs, _ => stadium.Rewrite(board.Find("writing")!));
    }

    protected override void OnEnabled() => WriteIfWhole();

    /// The scene may have moved the board since it was created.
    protected override void OnStarted() => WriteIfWhole();

    void WriteIfWhole()
    {
        var box = board.Rect;
        var (from, to) = (box.ToScreen(-box.Pivot * box.Size), box.ToScreen((Vector2.One - box.Pivot) * box.Size));
        board.Find("writing")?.Active = from.X >= 0 && to.X <= Screen.Width && to.Y <= Screen.Height;
    }
}
