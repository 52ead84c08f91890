namespace Quorvin.Match.Game.Play;

/// The stadium's board where a scene shows a part of the field, with what stands on it now.
public sealed class FieldBoard : Component
{
    [Layout] readonly SceneObject largeScreen = null!, board = null!;

    protected override void OnCreated()
    {
        largeScreen.Active = Ground.IsNational;
        Context.Displays.Scoreboard?.Repeat(board);
    }
}
