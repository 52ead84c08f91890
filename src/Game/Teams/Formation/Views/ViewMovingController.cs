using System.Numerics;

namespace Quorvin.Scene.OrderFormation.UI;

/// Moves a view in and out. If it is called during a movement, it reverses the direction.
public class ViewMovingController : Component
{
    public enum MoveMode { SlideLeft, SlideRight, Zoom }

    Vector2? restingPosition, restingScale;
    Tween? moving;
    bool leaving;

    [Layout] readonly float duration = 0.2f;

    /// The distance that it moves.
    [Layout] readonly int offset = 800;

    [Layout] public MoveMode CurrentMoveMode { get; set; }

    public virtual Vector2 DefaultPosition => restingPosition ??= Rect.Position;

    Vector2 DefaultScale => restingScale ??= Rect.Scale;

    public virtual void Enter()
    {
        if (Object.ActiveInTree && !leaving) return;
        var (position, scale) = (DefaultPosition, DefaultScale);
        if (!leaving) StartAway();
        leaving = false;
        Object.Active = Object.GetOrAdd<Group>().TakesInput = true;
        Move(position, scale);
    }

    public void Exit()
    {
        if (!Object.ActiveInTree || leaving) return;
        leaving = true;
        Object.GetOrAdd<Group>().TakesInput = false;        // so that objects behind it can be used at once
        var (position, scale) = Away;
        Move(position, scale).Then(() => Object.Active = leaving = false);
    }

    protected void StartAway() => (Rect.Position, Rect.Scale) = Away;

    /// Moves to the position for the current state.
    protected void Settle() => Move(DefaultPosition, DefaultScale);

    (Vector2 Position, Vector2 Scale) Away => CurrentMoveMode switch
    {
        MoveMode.SlideLeft => (DefaultPosition - new Vector2(offset, 0), DefaultScale),
        MoveMode.SlideRight => (DefaultPosition + new Vector2(offset, 0), DefaultScale),
        _ => (DefaultPosition, Vector2.Zero),
    };

    Tween Move(Vector2 position, Vector2 scale)
    {
        moving?.Kill();
        var (fromPosition, fromScale) = (Rect.Position, Rect.Scale);
        return moving = Tweens.Number(0, 1, duration,
            t => (Rect.Position, Rect.Scale) = (Vector2.Lerp(fromPosition, position, t), Vector2.Lerp(fromScale, scale, t)), this);
    }
}
