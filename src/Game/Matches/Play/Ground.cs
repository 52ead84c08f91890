namespace Quorvin.Match.Game.Play;

using Quorvin.Scene;

/// The ground on which the match is played, in its weather.
public sealed class Ground : Component
{
    const string Dry = "#D49D6D", Wet = "#96806F", National = "#C38654";

    // Drawn out a little, so that no cloud is cut by the upper edge of a window of 4:3.
    const float ClearSky = 0.75f;

    const float FenceFoot = 288, WallTop = 247;

    // On both sides of it a wide window shows its mirror image, and in front of that the ground as it goes on.
    [Layout] readonly Image middle = null!, left = null!, right = null!, leftGround = null!, rightGround = null!;

    /// Above it a tall window shows the mirror image of its sky.
    [Layout] readonly Image heights = null!;
    [Layout] readonly Shape clay = null!, edge = null!;
    [Layout] readonly SceneObject rain = null!, rainLight = null!, largeScreen = null!;

    protected override void OnCreated()
    {
        var (weather, stadium) = (Context.GameData?.weather ?? 0, Context.GameData?.stadiumId ?? 0);
        (var field, rainLight.Active) = MatchCommonBg.FieldOf(weather, stadium);
        middle.Picture = left.Picture = right.Picture = field;
        rain.Active = MatchCommonBg.SkyOf(weather) == MatchCommonBg.CompressedWeather.Rainny;
        bool isNational = stadium == SharedConstants.I.match.stadiums.national;
        float top = isNational ? WallTop : FenceFoot;       // nobody could read the words on its wall in a mirror
        if (field != null && ContentFiles.Read(field.Name) is { } drawing)
        {
            heights.Picture = Picture.FromSvg(field.Name, drawing, new(0, 0, Screen.Width, heights.Rect.Height * ClearSky));
            foreach (var (side, from) in new[] { (leftGround, -Screen.Width), (rightGround, Screen.Width) })
            {
                side.Picture = Picture.FromSvg(field.Name, drawing, new(from, top, from + Screen.Width, Screen.Height));
                side.Rect.Height = Screen.Height - top;
            }
        }
        var view = World.View;
        Image[] seen = view.Width > Screen.Width ? [middle, leftGround, rightGround] : view.Height > Screen.Height ? [middle, heights] : [middle];
        foreach (float step in FieldEye.Steps)
            foreach (var part in seen) part.Picture?.Prepare(part.Rect.Size * World.PixelScale * step);
        largeScreen.Active = isNational; // behind a board that is the same everywhere
        // The picture ends above the window's lower edge.
        var ground = Theme.Colour(isNational ? National : rain.Active && !rainLight.Active ? Wet : Dry);
        (clay.Fill, edge.Fill) = (ground, new([ground.WithAlpha(0), ground]));
    }
}
