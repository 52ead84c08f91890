using System.Numerics;
using Quorvin.Characters;
using Quorvin.Match.Game.Play;

namespace Quorvin.Match;

/// Dresses the small figure of a layout as whoever is wanted, in the colours of her side.
public sealed class SDCharaMotion : Component
{
    const int LeftHand = 1;

    static readonly string?[] Teams = [null, "home", "crimson"];

    [Layout] readonly SmallFigure figure = null!;

    /// What left-handers do instead, where turning round would send the ball elsewhere.
    [Layout] readonly string? leftMotion;

    /// Without one the figure does what the layout says.
    public FigureMotion? Motion { get; set; }

    /// How much has passed of a motion that happens once.
    public float? Share { set => figure.Share = value; }

    /// Mirrored for those who throw or bat with the other hand.
    public void SetImage(int profileId, bool mirrored) => Show(Dressed(figure.Shot, null, profileId, 0, mirrored));

    /// <param name="color">1 for the player's side, 2 for the rival's.</param>
    /// <param name="isReversibleLR">Left-handers are turned round.</param>
    public void SetImageByCharacterId(int characterId, int color, bool isReversibleLR = true)
    {
        if (Manager.Master.Character.Get(characterId) is not { } card) return;
        if (leftMotion != null && card.throwingHand == LeftHand) figure.Motion = leftMotion;
        Show(Dressed(figure.Shot, Motion, card.characterProfileId, color, isReversibleLR ? null : false));
    }

    public void Prepare() => figure.Prepare();

    /// Has workers draw her in a motion that she will need.
    public static void Prepare(Model.Master.Character card, int color, FigureMotion motion, Vector2 size)
    {
        var (studio, shot) = (CharacterStudio.Game, Dressed(new("", View.Small), motion, card.characterProfileId, color, mirrored: null));
        foreach (string pose in studio.Kit.Frames(motion.Frames)) studio.Picture(shot with { Pose = pose }).Prepare(size);
    }

    void Show(Shot shot)
    {
        if (Motion != null) (figure.Motion, figure.Repeats) = (Motion.Frames, Motion.Repeats);
        figure.Shot = shot;
        Object.Active = true;
    }

    static Shot Dressed(Shot shot, FigureMotion? motion, int profileId, int color, bool? mirrored)
    {
        shot = shot with { Person = PersonIds.Of(profileId), Team = Teams[color], Mirrored = mirrored };
        return motion == null ? shot : shot with { Wear = motion.Wear, Expression = motion.Expression, Mirrored = motion.Mirrored ?? mirrored };
    }
}
