using SkiaSharp;

namespace Quorvin.Characters;

/// A picture of a person, by her id in the art kit or a whole <see cref="Characters.Shot"/>.
public sealed class Portrait : Image, IPosed
{
    const float SunAbove = 4;
    static readonly SKColor SunColor = new(255, 214, 150);

    /// "card" for head and shoulders, "standing" for the whole figure.
    [Layout] public string Crop { get => Shot.Crop; set => Shot = Shot with { Crop = value }; }
    [Layout] public View View { get => Shot.View; set => Shot = Shot with { View = value }; }
    [Layout] public string Expression { get => Shot.Expression; set => Shot = Shot with { Expression = value }; }

    /// Set when the eyes differ from the expression.
    [Layout] public string? Eyes { get => Shot.Eyes; set => Shot = Shot with { Eyes = value }; }
    [Layout] public string? Mouth { get => Shot.Mouth; set => Shot = Shot with { Mouth = value }; }
    [Layout] public string? Pose { get => Shot.Pose; set => Shot = Shot with { Pose = value }; }
    [Layout] public string? Outfit { get => Shot.Outfit; set => Shot = Shot with { Outfit = value }; }
    [Layout] public bool HidesNumber { get => Shot.HidesNumber; set => Shot = Shot with { HidesNumber = value }; }
    [Layout] public string? Wear { get => Shot.Wear; set => Shot = Shot with { Wear = value }; }

    /// The color of the light on her.
    [Layout] public SKColor Light { get => Shot.Light; set => Shot = Shot with { Light = value }; }

    /// Low sun behind her: the width of the lit edge, on her left or, when negative, on her right.
    [Layout] public float Sun
    {
        get => Shot.Backlight?.X ?? 0;
        set => Shot = Shot with { Backlight = value == 0 ? null : new(SunColor, value, SunAbove) };
    }

    /// Has to be set last, so that a copy requests only one picture.
    [Layout] public string Person { get => Shot.Person; set => Shot = Shot with { Person = value }; }

    /// With an empty person, nobody is visible, or the picture that was set directly.
    public Shot Shot
    {
        get;
        set
        {
            if (value.Person != "") Picture = CharacterStudio.Game.Picture(value);
            else if (field.Person != "") Picture = null;
            // Close-ups have different proportions and must not be stretched.
            if (value.View == View.CloseUp && Mode == PictureMode.Stretch) Mode = PictureMode.Contain;
            field = value;
        }
    } = new("") { Crop = "card" };
}
