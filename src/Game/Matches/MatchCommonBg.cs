namespace Quorvin.Scene;

/// The field behind the screens before and after a match.
public sealed class MatchCommonBg : Component
{
    public enum CompressedWeather { Sunny, Rainny }

    const string CompetitionBgPath = "ui/backgrounds/national-stadium", Rain = ".rain";

    // By stadium. One that nobody knows is the school's own.
    static readonly string[] Fields = ["stadium", "match-ground-1", "match-ground-2", "stadium", "national-stadium"];

    [Layout] readonly Image bgImage = null!;
    [Layout] readonly SceneObject rain = null!, tint = null!;

    public void SetBg(int weather, int id)
    {
        (bgImage.Picture, tint.Active) = FieldOf(weather, id);
        rain.Active = SkyOf(weather) == CompressedWeather.Rainny;
    }

    public static CompressedWeather SkyOf(int weather) =>
        weather == SharedConstants.I.match.weathers.rainy ? CompressedWeather.Rainny : CompressedWeather.Sunny;

    /// Some fields have clouds and puddles of their own. The others need a tint when it rains.
    public static (Picture? Field, bool NeedsTint) FieldOf(int weather, int id)
    {
        string path = $"ui/backgrounds/{Fields.ElementAtOrDefault(id) ?? Fields[1]}";
        bool rains = SkyOf(weather) == CompressedWeather.Rainny;
        var wet = rains ? Picture.Find(path + Rain) : null;
        return (wet ?? Picture.Find(path), rains && wet == null);
    }

    public void SetCompetitionBg() => bgImage.Picture = Picture.Find(CompetitionBgPath);
}
