using System.Globalization;

namespace Quorvin.Card;

/// The scene of a rare card: who does what and where, the camera, and what flies in front of it.
/// <param name="View">The point of the place that lies in the middle of the card, and how far it is enlarged.</param>
/// <param name="Neck">The position of her neck on the card, and her size.</param>
/// <param name="Tilt">Of the camera, in degrees.</param>
public sealed record CardMoment(
    string Pose, bool Mirrored, string Face, string Outfit, string Place, string Hour, CardMoment.Sight View, CardMoment.Sight Neck, float Tilt,
    CardMoment.Piece[] Behind, CardMoment.Piece[] Before)
{
    const string Turned = "mirrored";

    public readonly record struct Sight(float X, float Y, float Size);

    /// A picture in ui/fx. Blurred ones are out of the camera's focus.
    public readonly record struct Piece(string Name, float X, float Y, float Width, float Turn, float Blur);

    /// Expects the row without the first two columns, which name the card.
    public static CardMoment? Parse(ReadOnlySpan<string> row) =>
        row is [var pose, var face, var outfit, var place, var hour, var view, var neck, var tilt, var behind, var before]
            ? new(pose.Split(' ')[0], pose.EndsWith(Turned), face, outfit, place, hour,
                SightOf(view), SightOf(neck), Number(tilt), PiecesOf(behind), PiecesOf(before))
            : null;

    static Sight SightOf(string text) =>
        text.Split(' ') is [var x, var y, var size] ? new(Number(x), Number(y), Number(size)) : new(0, 0, 1);

    static Piece[] PiecesOf(string text) => [.. text.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(piece =>
    {
        string[] parts = piece.Split(' ');
        float At(int i) => i < parts.Length ? Number(parts[i]) : 0;
        return new Piece(parts[0], At(1), At(2), At(3), At(4), At(5));
    })];

    static float Number(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out float number) ? number : 0;
}
