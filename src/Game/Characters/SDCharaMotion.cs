using Quorvin.Characters;
using Quorvin.Match.Game.Play;

namespace Quorvin.Match;

/// Dresses the small figure of a layout as whoever is wanted, in the colours of her side.
public sealed class SDCharaMotion : Component
{
    const int BatsFromBothSides = 2;

    static readonly string?[] Teams = [null, "home", "crimson"];

    [Layout] readonly SmallFigure figure = null!;

    /// Without one the figure does what the layout says.
    public FigureMotion? Motion { get; set; }

    /// Mirrored for those who throw or bat with the other hand.
    public void SetImage(int profileId, bool mirrored) => Dress(profileId, 0, mirrored);

    /// <param name="color">1 for the player's side, 2 for the rival's.</param>
    /// <param name="isReversibleLR">Left-handers are turned round.</param>
    public void SetImageByCharacterId(int characterId, int color, bool isReversibleLR = true)
    {
        if (Manager.Master.Character.Get(characterId) is not { } card) return;
        // Whoever bats from both sides does it from the left here.
        bool turned = Motion?.IsBatting == true && card.battingHand == BatsFromBothSides;
        Dress(card.characterProfileId, color, !isReversibleLR ? false : turned ? true : null);
    }

    void Dress(int profileId, int color, bool? mirrored)
    {
        var shot = figure.Shot with { Person = PersonIds.Of(profileId), Team = Teams[color], Mirrored = mirrored };
        if (Motion != null)
        {
            shot = shot with { Wear = Motion.Wear, Expression = Motion.Expression, Mirrored = Motion.Mirrored ?? mirrored };
            (figure.Motion, figure.Repeats) = (Motion.Frames, Motion.Repeats);
        }
        figure.Shot = shot;
        Object.Active = true;
    }
}
