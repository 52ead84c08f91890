using System.Numerics;
using Quorvin.Characters;
using Quorvin.Match.Game.Play;

namespace Quorvin.Match;

/// Shows a player as the small figure of a layout, in the colors of her side.
public sealed class DressedFigure : Component
{
    const int LeftHand = 1;

    // Each girl keeps one of these while nothing happens. At this size, faces differ by little else.
    static readonly (string Expression, string? Mouth)[] Moods = [("normal", null), ("serious", null), ("normal", "laugh"), ("serious", "laugh")];

    [Layout] readonly SmallFigure figure = null!;

    /// The motion for left-handers if a mirrored one would send the ball in the wrong direction.
    [Layout] readonly string? leftMotion;

    /// She celebrates in her own way, whatever the layout says.
    [Layout] readonly bool rejoices;

    /// Null uses the motion of the layout.
    public FigureMotion? Motion { get; set; }

    /// The direction in which she looks: to the left, ahead or to the right.
    public int Gaze { get; set; }

    /// False while workers are still drawing her.
    public bool IsSeen => figure.Picture != null;

    public string Expression { set => figure.Expression = value; }

    /// The motion as the art kit calls it, instead of the one in the layout.
    public string Frames { set => figure.Motion = value; }

    /// The progress of a motion that plays once.
    public float? Share { set => figure.Share = value; }

    /// <param name="mirrored">For those who throw or bat with the other hand.</param>
    public void SetImage(int profileId, bool mirrored, Uniform? uniform = null) =>
        Show(Dressed(figure.Shot, null, PersonIds.Of(profileId), uniform, mirrored, Gaze));

    /// <param name="turns">Whether left-handers are mirrored.</param>
    public void SetPlayer(ICharacter? player, bool isOwn, bool turns = true)
    {
        if (player?.SkinCharacter is not { } look) return;
        if (rejoices) figure.Motion = Feelings.JoyOf(player);
        Set(PersonIds.Of(player), look.throwingHand, Uniform.Of(player, isOwn), turns);
    }

    /// <param name="uniform">Null for her own school's.</param>
    public void SetCard(Model.Master.Character card, Uniform? uniform, bool turns) =>
        Set(PersonIds.Of(card.characterProfileId), card.throwingHand, uniform, turns);

    void Set(string person, int hand, Uniform? uniform, bool turns)
    {
        if (leftMotion != null && hand == LeftHand) figure.Motion = leftMotion;
        Show(Dressed(figure.Shot, Motion, person, uniform, turns ? null : false, Gaze));
    }

    public Task Prepare() => figure.Prepare();

    /// Has workers draw her in a motion that she will need soon.
    public static void Prepare(ICharacter player, bool isOwn, FigureMotion motion, Vector2 size, int gaze)
    {
        var (studio, shot) = (CharacterStudio.Game,
            Dressed(new("", View.Small), motion, PersonIds.Of(player), Uniform.Of(player, isOwn), mirrored: null, gaze));
        foreach (string pose in studio.Kit.Frames(motion.Frames)) studio.Picture(shot with { Pose = pose }).Prepare(size);
    }

    void Show(Shot shot)
    {
        if (Motion != null) (figure.Motion, figure.Repeats) = (Motion.Frames, Motion.Repeats);
        figure.Shot = shot;
        Object.Active = true;
    }

    static Shot Dressed(Shot shot, FigureMotion? motion, string person, Uniform? uniform, bool? mirrored, int gaze)
    {
        shot = shot with { Person = person, Uniform = uniform, Outfit = uniform == null ? shot.Outfit : Shot.PlayedIn, Mirrored = mirrored };
        if (motion == null) return FieldLight.InScene(shot);
        var (expression, mouth) = motion.Expression == "normal" ? Moods[person.Sum(letter => letter) % Moods.Length] : (motion.Expression, null);
        return FieldLight.On(shot) with
        {
            Wear = motion.Wear, Expression = expression, Mouth = mouth, Mirrored = motion.Mirrored ?? mirrored,
            Gaze = motion.Watches ? gaze : null, LooksUp = motion.LooksUp,
        };
    }
}
