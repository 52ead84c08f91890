namespace Quorvin.Match.Game.Play;

using System.Numerics;

/// A part of the field, as the eye sees it while it follows nobody.
/// <param name="Zoom">How much larger the field is seen.</param>
/// <param name="Place">Where it looks, from the middle of the field.</param>
readonly record struct Frame(float Zoom, Vector2 Place)
{
    /// Up to there the whole board is seen right of the score.
    const float Nearest = 1.1f;

    const float CatchersFeet = -232; // from the middle

    public static readonly Frame Whole = new(1, default);

    /// All who play stand above the cards then, and the board stays where it is.
    public static readonly Frame Wide = new(0.88f, new(0, Screen.Height / 2 * (1 - 1 / 0.88f)));

    /// From as near as all between these two fit in. The catcher stays above the cards. Farther to the right the score would hide the board.
    public static Frame Between(float left, float right)
    {
        float zoom = Math.Clamp(Screen.Width / Math.Max(right - left, 2 * right - Screen.Width), 1, Nearest), reach = Screen.Width / 2 * (1 - 1 / zoom);
        return new(zoom, new(Math.Clamp((left + right - Screen.Width) / 2, -reach, 0), CatchersFeet * (1 - 1 / zoom)));
    }

    public static Frame Lerp(Frame from, Frame to, float share) => new(float.Lerp(from.Zoom, to.Zoom, share), Vector2.Lerp(from.Place, to.Place, share));

    /// How much of the field's upper end can't be seen.
    public float Hidden => Screen.Height / 2 * (1 - 1 / Zoom) - Place.Y;
}
