using System.Numerics;

namespace Quorvin.Characters;

/// Small movements of a whole figure. Each ends where it began.
public static class Gestures
{
    public static Tween Startle(this Rect body, Vector2 place) => body.JumpTo(place, 24, 1, 0.25f);
    public static Tween Laugh(this Rect body, Vector2 place) => body.JumpTo(place, 9, 2, 0.4f);
    public static Tween Nod(this Rect body, Vector2 place) => body.JumpTo(place, -10, 1, 0.28f);
}
