namespace Quorvin.GUI;

/// Moves a group of objects sideways, by dragging or with arrows: one step per press, or continuously while an arrow is held.
public sealed class HorizontalScroller : Component
{
    const float PressTime = 0.5f;

    Coasting coasting = null!;
    float leftLimit;
    bool pushedByKey;

    /// A tiled picture, one tile wider than the screen at both ends. It scrolls endlessly.
    [Layout] readonly Image? boundlessBackground;
    [Layout] readonly HorizontalDragEventHandler dragEventHandler = null!;
    [Layout] readonly Rect objects = null!;
    [Layout] readonly float factor = 1, frictionForce = 0.001f, speedThreshold = 0.1f, maximumSwipeSpeed = 200;
    [Layout] readonly Button arrowLeft = null!, arrowRight = null!;
    [Layout] readonly float intervalTime = 0.05f, leftSpeed = 1, rightSpeed = -1;

    public bool Disable { get; set; }

    protected override void OnCreated()
    {
        objects.Scrolls = true;
        coasting = new(frictionForce, speedThreshold);
        dragEventHandler.DragingSpeed += speed => coasting.Speed = speed;
        arrowLeft.OnIntervalLongPress(intervalTime, () => coasting.Speed = leftSpeed, () => coasting.Speed = 0);
        arrowRight.OnIntervalLongPress(intervalTime, () => coasting.Speed = rightSpeed, () => coasting.Speed = 0);
        arrowLeft.OnOneClick(() => Push(leftSpeed));
        arrowRight.OnOneClick(() => Push(rightSpeed));
    }

    void Push(float speed)
    {
        coasting.Speed = speed;
        After(PressTime, () => coasting.Speed = 0);
    }

    /// How far the group may move from its position at 0.
    public void InitLimit(float leftLimit) => (this.leftLimit, Disable) = (-leftLimit, false);

    public void SetDisable() => Disable = true;
    public void SetCameraPosition(float cameraStartPositionX) => MoveTo(-cameraStartPositionX);

    protected override void OnFrame()
    {
        if (Disable) return;
        FollowKey();
        float step = Math.Clamp(factor * coasting.Speed, -maximumSwipeSpeed, maximumSwipeSpeed);
        MoveTo(Math.Min(Math.Max(objects.Position.X + step, leftLimit), 0));
        arrowLeft.Object.Active = objects.Position.X < 0;
        arrowRight.Object.Active = objects.Position.X > leftLimit;
        if (coasting.Speed != 0) coasting.Decelerate();
    }

    // Holding Enter on an arrow works like holding the pointer.
    void FollowKey()
    {
        var arrow = World.Keys.Held(Key.Enter) ? World.Focus.Current : null;
        bool pushes = arrow != null && (arrow == arrowLeft || arrow == arrowRight);
        if (pushes) coasting.Speed = arrow == arrowLeft ? leftSpeed : rightSpeed;
        else if (pushedByKey) coasting.Speed = 0;
        pushedByKey = pushes;
    }

    void MoveTo(float x)
    {
        objects.Position = objects.Position with { X = x };
        if (boundlessBackground is { Picture: { } tile } background) background.Rect.Position = background.Rect.Position with { X = x % tile.Size.X };
    }
}
