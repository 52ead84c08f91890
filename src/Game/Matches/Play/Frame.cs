namespace Quorvin.Match.Game.Play;

using System.Numerics;

/// The part of the field that the camera shows when it follows nobody.
/// <param name="Zoom">How much the field is enlarged.</param>
/// <param name="Place">The point it looks at, measured from the middle of the field.</param>
readonly record struct Frame(float Zoom, Vector2 Place)
{
    /// Up to this zoom, the whole scoreboard is visible to the right of the score.
    const float Nearest = 1.1f;

    const float CatchersFeet = -232; // measured from the middle

    public static readonly Frame Whole = new(1, default);

    /// Shows all figures above the cards. The scoreboard stays in its place.
    public static readonly Frame Wide = new(0.88f, new(0, Screen.Height / 2 * (1 - 1 / 0.88f)));

    /// The closest view that shows everything between these two points. The catcher stays above the cards. It doesn't move
    /// further to the right, because the score would cover the scoreboard.
    public static Frame Between(float left, float right)
    {
        float zoom = Math.Clamp(Screen.Width / Math.Max(right - left, 2 * right - Screen.Width), 1, Nearest), reach = Screen.Width / 2 * (1 - 1 / zoom);
        return new(zoom, new(Math.Clamp((left + right - Screen.Width) / 2, -reach, 0), CatchersFeet * (1 - 1 / zoom)));
    }

    public static Frame Lerp(Frame from, Frame to, float share) => new(float.Lerp(from.Zoom, to.Zoom, share), Vector2.Lerp(from.Place, to.Place, share));

    /// How much of the field's upper edge is out of view.
    public float Hidden => Screen.Height / 2 * (1 - 1 / Zoom) - Place.Y;
}
