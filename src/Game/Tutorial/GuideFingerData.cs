using System.Numerics;

namespace Quorvin.Tutorial;

/// The control that the player has to press, and how the finger points at it.
public sealed class GuideFingerData
{
    /// "Beside" is for a control with a text above it: the finger is on its left, or "Behind" it at the left edge of the screen.
    /// "On" is for a control among others: the finger lies on it, because elsewhere it would seem to show one of them.
    /// "Around" is a glow instead of the finger, which would look like a recommendation for one of several buttons.
    public enum Direction { Up, Down, Beside, Behind, On, Slide, Vertical, Around }

    public required SceneObject? target;

    /// The text key of the announcer's explanation.
    public string? words;

    /// The announcer's position, if she covers neither the control nor the finger there.
    public CommentaryPosition announcer = CommentaryPosition.Bottom;

    /// Other highlighted objects, which the announcer must not cover.
    public IReadOnlyList<SceneObject> inSight = [];

    /// Darkened objects that the announcer covers only if there is no other room.
    public IReadOnlyList<SceneObject> readable = [];
    public Vector3 fingerScale = Vector3.One;

    /// (0, 0) keeps the finger's position in its layout.
    public Vector2 fingerPosition;
    public Direction direction;

    /// The control's own action is not triggered. The code that opened the guide handles the press.
    public bool removeButtonEventListener;
    public bool requireOriginObjectOff;
    public Vector3? overrideLocalScale;
    public Camera? camera;
    public string? layer;

    /// The screen isn't darkened, and the control glows.
    public bool isBright;

    /// There is no finger, and presses do nothing. The code that opened the guide closes it.
    public bool isLightupOnly;
}
