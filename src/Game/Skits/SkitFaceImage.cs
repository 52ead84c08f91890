using Quorvin.Characters;
using Quorvin.Dirarorev;
using Quorvin.Skit;
using SkiaSharp;

namespace Quorvin;

/// A girl in a skit.
public sealed class SkitFaceImage : Component
{
    const string DoneFaceBool = "Done", Calm = "通常";

    /// The face names in the scripts, with their names in the art kit and her gesture.
    static readonly Dictionary<string, (string Expression, string Trigger)> Faces = new()
    {
        [Calm] = ("normal", "Normal"), ["笑い"] = ("laugh", "Smile"), ["悲しみ"] = ("sad", "Sad"), ["真剣"] = ("serious", "Serious"),
        ["びっくり"] = ("surprised", "Suprise"), ["驚き"] = ("gasp", "Suprise"),
        ["叫び"] = ("shout", "Suprise"), ["嘆き"] = ("wail", "Sad"), ["涙"] = ("tears", "Sad"), ["照れ"] = ("shy", "Normal"),
    };

    [Layout] readonly LiveFigure figure = null!;
    [Layout] readonly Group group = null!;
    [Layout] readonly SKColor talkColor, normalColor, behindColor;
    [Layout] readonly float fadeTime, talkScale;
    [Layout] readonly Animator faceAnimation = null!;
    [Layout] readonly SkitEffect skitEffect = null!;

    Tween? fade, scaling, walk;
    string face = Calm;
    int heard;          // lines of others since her last one
    bool present;       // she is visible or appearing

    public int ProfileId { get; private set; }

    /// Her current or next position, relative to the middle.
    public float Place { get; private set; }

    /// The side to which she turns her head.
    public int Gaze { set => figure.Shot = figure.Shot with { Gaze = value }; }

    public void Prepare(int profileId, string face)
    {
        if (ShotOf(profileId, face) is { Person: not "" } shot) LiveFigure.Prepare(shot, figure.Rect.Size);
    }

    /// There is no room for gestures.
    public bool IsCrowded { get; set; }

    /// What the girls wear.
    [Layout] public string Outfit { get; set; } = "school";

    /// 0 moves her at once.
    public void GoTo(float place, float seconds)
    {
        Place = place;
        walk?.Kill();
        var spot = Rect.Position with { X = place };
        if (seconds > 0) walk = Rect.MoveTo(spot, seconds).Ease(Ease.OutCubic);
        else Rect.Position = spot;
    }

    /// She stays invisible at first.
    public void SetProfile(int profileId)
    {
        ProfileId = profileId;
        (present, group.Alpha) = (false, 0);
        Load(Calm);
    }

    /// Takes the name in the scripts; unknown names change nothing.
    public void SetFace(string face)
    {
        if (face != this.face && Faces.ContainsKey(face)) Load(face);
    }

    void Load(string face)
    {
        (this.face, heard) = (face, 0);
        figure.Shot = ShotOf(ProfileId, face);
    }

    // For numbers that the kit doesn't know, nobody is shown.
    Shot ShotOf(int profileId, string face)
    {
        if (CharacterStudio.Game.Kit.Find(PersonIds.Of(profileId)) is not { } person) return figure.Shot with { Person = "" };
        string expression = Faces.GetValueOrDefault(face, Faces[Calm]).Expression;
        string pose = Match.Bearing.Talking(Master.Character.FirstOrDefault(card => card.characterProfileId == profileId)?.Element, expression);
        return StageLight.On(figure.Shot with
        {
            Person = person.Id, Expression = expression, Eyes = null, Mouth = null,
            Pose = IsCrowded && pose == "wave" ? "rest" : pose,
            Outfit = person.Outfit == Shot.PlayedIn ? Outfit : null,     // adults keep their own clothes
        }, default, StageLight.Now);
    }

    public void TalkAnimation(int effect)
    {
        if (heard > 0) Load(face);
        Object.SiblingIndex = Object.Parent!.Children.Count - 1;
        Turn(talkColor, talkScale);
        faceAnimation.SetBool(DoneFaceBool, false);
        faceAnimation.SetTrigger(Faces[face].Trigger);
        skitEffect.SetEffect(effect);
    }

    public void NormalAnimation(bool isBehind, bool isLit)
    {
        faceAnimation.SetBool(DoneFaceBool, true);
        Turn(isLit ? talkColor : isBehind ? behindColor : normalColor, 1);
        figure.Shot = ShotOf(ProfileId, face).Listening(++heard);
        skitEffect.Hide();
    }

    void Turn(SKColor color, float scale)
    {
        fade?.Kill();
        scaling?.Kill();
        if (figure.Color != color) fade = figure.ColorTo(color, fadeTime);
        if (Rect.Scale.X != scale) scaling = Rect.ScaleTo(scale, fadeTime);
        if (!present) Appear(present: true, fadeTime);
    }

    public void Appear(bool present, float seconds)
    {
        this.present = present;
        group.FadeTo(present ? 1 : 0, seconds);
    }
}
