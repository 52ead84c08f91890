namespace Quorvin.Scene;

/// The field behind the screens before and after a match.
public sealed class MatchCommonBg : Component
{
    public enum CompressedWeather { Sunny, Rainny }

    const string CompetitionBgPath = "ui/backgrounds/national-stadium", Rain = ".rain";

    // By stadium. One that nobody knows is the school's own.
    static readonly string[] Fields = ["match-ground-1", "match-ground-1", "match-ground-2", "stadium", "national-stadium"];

    [Layout] readonly Image bgImage = null!;
    [Layout] readonly SceneObject rain = null!, tint = null!;

    public void SetBg(int weather, int id)
    {
        string path = $"ui/backgrounds/{Fields.ElementAtOrDefault(id) ?? Fields[0]}";
        var sky = weather == SharedConstants.I.match.weathers.rainy ? CompressedWeather.Rainny : CompressedWeather.Sunny;
        rain.Active = sky == CompressedWeather.Rainny;
        // Some fields have clouds and puddles of their own.
        var wet = rain.Active ? Picture.Find(path + Rain) : null;
        tint.Active = rain.Active && wet == null;
        bgImage.Picture = wet ?? Picture.Find(path);
    }

    public void SetCompetitionBg() => bgImage.Picture = Picture.Find(CompetitionBgPath);
}
