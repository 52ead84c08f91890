using System.Numerics;
using Quorvin.Characters;
using SkiaSharp;

namespace Quorvin.Dirarorev;

/// A person in the background of a story, slightly blurred. Her position is that of her feet.
public sealed class Bystander : Image
{
    const int Most = 64;
    const long MostPixels = 12 << 20;
    const float Softness = 0.6f;
    const float Room = 0.055f;      // fraction of her picture below her feet

    /// The haze in front of her.
    static readonly SKColor Haze = new(0xFF, 0xF8, 0xF0, 0x24);

    static readonly RecentlyUsed<Shot, Picture> Pictures = new(Most, picture => picture.Bytes, MostPixels);

    public string Person { get; set; } = "";

    /// She belongs to the player's school.
    [Layout] public string Outfit { get; set; } = "school";
    [Layout] public string Pose { get; set; } = "stand";
    [Layout] public string? Wear { get; set; }
    [Layout] public string Expression { get; set; } = "normal";

    /// -1 is left.
    [Layout] public int Gaze { get; set; }

    /// Sets her height and her light.
    public void Stand(float height, SKColor light)
    {
        var shot = new Shot(Person, View.Small)
        {
            Pose = Pose, Outfit = Outfit, Wear = Wear, Expression = Expression, Gaze = Gaze, Uniform = Model.Uniform.Home, Light = light,
        };
        Picture = Pictures.Get(shot, Draw);
        Rect.Size = Picture.Size * (height / Picture.Size.Y);
        Rect.Position += new Vector2(0, height * (0.5f - Room));
    }

    public override void Draw(SKCanvas canvas, Vector2 size, float alpha)
    {
        if (Picture != null) GroundShade.Draw(canvas, size, alpha);
        base.Draw(canvas, size, alpha);
    }

    static Picture Draw(Shot shot) => new(shot.Person, Composer.SizeOf(CharacterStudio.Game.Kit.Rules, shot), (width, height) =>
    {
        var person = Composer.Compose(CharacterStudio.Game.Kit, shot);
        using var image = person.Paint(width, height, Layer.Whole, person.Box);
        return Pixels.Paint(width, height, canvas =>
        {
            using var soft = SKImageFilter.CreateBlur(Softness, Softness);
            using var paint = new SKPaint { ImageFilter = soft };
            using var air = SKColorFilter.CreateBlendMode(Haze, SKBlendMode.SrcATop);
            paint.ColorFilter = air;
            canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default, paint);
        });
    }, late: true);
}
