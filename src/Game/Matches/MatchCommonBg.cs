using Quorvin.Card;
using Quorvin.Seasons;
using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.Scene;

/// The picture of the field behind the screens before and after a match.
public sealed class MatchCommonBg : Component
{
    public enum CompressedWeather { Sunny, Rainy }

    const string Rain = ".rain", Clouds = ".cloudy";
    const int InningsOfLight = 3;

    const string OwnSchool = "match-ground-1", SummerFestival = "match-ground-festival.evening", NewYear = "match-ground-new-year.evening",
        National = "national-stadium", Stadium = "stadium";

    // By stadium id. An unknown stadium is the school's own.
    static readonly string?[] Fields = [Stadium, OwnSchool, null, Stadium, National, SummerFestival, NewYear];

    // For a clear sky.
    static readonly string[] Lights = ["", ".afternoon", ".evening"];

    [Layout] readonly Image bgImage = null!;
    [Layout] readonly SceneObject rain = null!, tint = null!;

    public void SetBg(int weather, int id, Uniform? rival, int? light = null, uint? chapter = null)
    {
        (bgImage.Picture, tint.Active) = FieldOf(weather, id, rival, light, chapter);
        rain.Active = SkyOf(weather) == CompressedWeather.Rainy;
    }

    public static CompressedWeather SkyOf(int weather) =>
        weather == SharedConstants.I.match.weathers.rainy ? CompressedWeather.Rainy : CompressedWeather.Sunny;

    /// The field of the running match at this moment.
    public static (Picture? Field, bool NeedsTint) FieldNow => Match.Context.GameData is { } match
        ? FieldOf(match.weather, match.stadiumId, match.rivalTeam?.Uniform, LightNow, match.resultArg.MainMatchParam.ChapterId) : FieldOf(0, 0, null);

    /// The season, even if the field has no trees to show it.
    public static Season SeasonNow => Match.Context.GameData is { } match && Fields.ElementAtOrDefault(match.stadiumId) == NewYear
        ? Season.Winter : SeasonOf(Match.Context.GameData?.resultArg.MainMatchParam.ChapterId);

    public static int LightNow => LightIn(Match.Context.Sequence?.InningIndex ?? (Match.Context.GameData?.innings.Count ?? 0) / 2);

    /// The light in which the last match ended. A match that nobody watched took its time, too.
    public static int LastLight => Match.Context.GameData?.innings.Count is > 0 and var halves ? LightIn(halves / 2) : Lights.Length - 1;

    /// A match begins at noon and ends in the evening. If it is already evening on the home screen, it can't be noon here.
    static int LightIn(int inning) => Math.Clamp(inning / InningsOfLight, CardPlace.Now == BackgroundTimeSlot.Daylight ? 0 : 1, Lights.Length - 1);

    /// Some fields have their own pictures for clouds and rain. The others need a tint.
    /// <param name="light">By default the light in which a match begins.</param>
    /// <param name="chapter">The chapter on the steps, whose story tells the season.</param>
    public static (Picture? Field, bool NeedsTint) FieldOf(int weather, int id, Uniform? rival, int? light = null, uint? chapter = null)
    {
        string field = id == SharedConstants.I.match.stadiums.otherSchool ? HomeGround.Of(rival) : Fields.ElementAtOrDefault(id) ?? OwnSchool;
        var season = SeasonOf(chapter);
        if (field == National && season == Season.Winter) field = Stadium;      // the national stadium is only drawn in summer
        string path = $"ui/backgrounds/{field}", inSeason = $"{path}-{TimeOfYear.NameOf(season)}";
        if (Picture.Find(inSeason) != null) path = inSeason;
        bool rains = SkyOf(weather) == CompressedWeather.Rainy;
        var own = Picture.Find(path + (rains ? Rain : weather == SharedConstants.I.match.weathers.slightlyCloudy ? Clouds : Lights[light ?? LightIn(0)]));
        return (own ?? Picture.Find(path), rains && own == null);
    }

    static Season SeasonOf(uint? chapter) => Master.OrivelleStairsChapter.Get((int)(chapter ?? 0))?.Season ?? TimeOfYear.Now;
}
