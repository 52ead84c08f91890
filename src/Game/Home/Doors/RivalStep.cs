namespace Quorvin.Scene.MyPage;

/// A game on the way to the next important opponent, golden after a victory.
public sealed class RivalStep : Component
{
    public bool IsWon { set => Get<Shape>()!.Fill = Theme.Color(value ? "accent.500" : "ink.navyDeep"); }
}
