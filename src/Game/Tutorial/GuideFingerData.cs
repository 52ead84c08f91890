using System.Numerics;

namespace Quorvin.Tutorial;

/// Which control the player is to press, and how the finger points at it.
public sealed class GuideFingerData
{
    /// "Beside" is for a control with something to read above it: on its left, or "Behind" it at the left edge of the screen.
    /// "Around" is a glow instead of the finger, which would seem to advise one of several.
    public enum Direction { Up, Down, Beside, Behind, Slide, Vertical, Around }

    public required SceneObject? target;

    /// Key of what the announcer says meanwhile.
    public string? words;

    /// Where she stands if she hides neither the control nor the finger there.
    public CommentaryPosition announcer = CommentaryPosition.Bottom;

    /// What else shines out of the dark, and the announcer must not hide.
    public IReadOnlyList<SceneObject> inSight = [];

    /// What stays in the dark, but is not hidden by the announcer as long as there is room elsewhere.
    public IReadOnlyList<SceneObject> readable = [];
    public Vector3 fingerScale = Vector3.One;

    /// 0, 0 leaves the finger where its layout has it.
    public Vector2 fingerPosition;
    public Direction direction;

    /// What the control does by itself is left to whoever opened the guide.
    public bool removeButtonEventListener;
    public bool requireOriginObjectOff;
    public Vector3? overrideLocalScale;
    public Camera? camera;
    public string? layer;

    /// The screen keeps its colours, and the control has a glow around it.
    public bool isBright;

    /// Neither finger nor press: whoever opened the guide closes it.
    public bool isLightupOnly;
}
