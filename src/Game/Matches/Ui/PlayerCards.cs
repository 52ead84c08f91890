using System.Numerics;

namespace Quorvin.Match.Game.Ui;

/// The cards of batter and pitcher, with their teams.
public sealed class PlayerCards : Component
{
    const float Way = 150;

    protected override void OnCreated() => Context.Displays.PlayerCards = this;

    /// Moves the cards out of the way of the action on the field.
    public void Sink(float share) => (Rect.Position, Get<Group>()!.Alpha) = (new Vector2(0, -Way * share), 1 - share);
}
