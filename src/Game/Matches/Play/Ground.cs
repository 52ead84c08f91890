namespace Quorvin.Match.Game.Play;

/// The ground on which the match is played, in its weather.
public sealed class Ground : Component
{
    const string Folder = "ui/backgrounds/", InRain = ".rain";

    /// By the ids of the stadiums.
    static readonly (string Picture, string Clay)[] Stadiums =
        [("stadium", "#D49D6D"), ("match-ground-1", "#D49D6D"), ("match-ground-2", "#D49D6D"), ("stadium", "#D49D6D"), ("national-stadium", "#C38654")];

    [Layout] readonly Image middle = null!, left = null!, right = null!; // a wide window shows its mirrored picture on both sides
    [Layout] readonly Shape clay = null!, edge = null!;
    [Layout] readonly SceneObject rain = null!, rainLight = null!, largeScreen = null!;

    protected override void OnCreated()
    {
        var match = Context.GameData;
        Prepare(match?.stadiumId ?? 0, match?.weather == SharedConstants.I.match.weathers.rainy);
    }

    void Prepare(int stadium, bool rains)
    {
        var (name, colour) = Stadiums[stadium < Stadiums.Length ? stadium : 0];
        var wet = rains ? Picture.Find(Folder + name + InRain) : null;
        middle.Picture = left.Picture = right.Picture = wet ?? Picture.Find(Folder + name);
        // The picture ends above the window's lower edge.
        var ground = Theme.Colour(wet == null ? colour : "#96806F");
        (clay.Fill, edge.Fill) = (ground, new([ground.WithAlpha(0), ground]));
        (rain.Active, rainLight.Active) = (rains, rains && wet == null);
        largeScreen.Active = stadium == SharedConstants.I.match.stadiums.national; // behind a board that is the same everywhere
    }
}
