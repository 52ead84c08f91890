/*
 * Fills the birthday data of the home screen from the master tables. Jobs declares a single job,
 * whose Pack reads the profiles, the cards and the day file, sets the two lists "profileSettings"
 * and "settings" in it and writes the same result for each language. Without the day file there is
 * neither a job nor an asset.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Quorvin.Model;
using Quorvin.Model.Master;
using Quorvin.Scene.MyPage.EasterEgg;
using Character = Quorvin.Model.Master.Character;

namespace Quorvin.Pack;

/// Adds the birthdays of the club to the list of days that the home screen celebrates, for several years.
sealed class BirthdayPacker(SourceFiles sources, string output)
{
    const string Profiles = "master/CharacterProfile.csv", Cards = "master/Character.csv", GreatMoment = "AnimationPrefabs/EasterEgg/Birthday";

    public const int FirstYear = 2026, LastYear = 2036;

    static readonly string Days = $"data/{BirthdayJackLibrarian.Path}.json";

    public static IEnumerable<Asset> Assets(SourceFiles sources) => sources.Has(Days) ? [new(Days, BirthdayJackLibrarian.Path)] : [];

    public IEnumerable<Job> Jobs() => !sources.Has(Days) ? [] :
    [
        new("birthdays", [Days, Profiles, Cards], Pack)
        {
            // The module's version id changes when the code is built differently, so the variant
            // changes with the code even if the three sources stay the same.
            Variant = $"{typeof(BirthdayPacker).Module.ModuleVersionId}",
            Results = Language.All.Select(language => language.Data(Days)),
        },
    ];

    void Pack(Faults faults)
    {
        var club = MasterTableFile.Read<CharacterProfile>(Csv.Parse(sources.Text(Profiles))).Where(profile => profile.constancy).ToList();
        var cards = MasterTableFile.Read<Character>(Csv.Parse(sources.Text(Cards)));
        var days = JsonNode.Parse(sources.Text(Days))!;
        // The hands come from the first card of each profile. First throws if a profile of the
        // club has no card.
        days["profileSettings"] = new JsonArray([.. club.Select(profile => HandsOf(profile.id, cards.First(card => card.characterProfileId == profile.id)))]);
        var settings = new JsonArray();
        // The birthday is read with the first year in front: 4月19日 becomes 2026-04-19 and gives
        // eleven entries, up to 2036. Text that can't be read gives a fault and no entry.
        foreach (var profile in club)
            if (DateTime.TryParseExact($"{FirstYear}年{profile.birthday}", "yyyy年M月d日", CultureInfo.InvariantCulture, DateTimeStyles.None, out var birthday))
                for (int year = FirstYear; year <= LastYear; year++) settings.Add(Birthday(profile.id, birthday.AddYears(year - FirstYear)));
            else faults.Add(Profiles, 1, $"profile {profile.id} has the birthday '{profile.birthday}'; write 4月19日");
        days["settings"] = settings;
        foreach (var language in Language.All) ResultFile.Write(Path.Combine(output, language.Data(Days)), days.ToJsonString(GameJson.Options));
    }

    static JsonObject HandsOf(int profile, Character card) => new()
    {
        ["profileId"] = profile,
        ["rightHandedPitching"] = card.throwingHand == 0,
        ["rightHandedBatting"] = card.battingHand == 0,
    };

    /// <summary>
    /// The id joins year and profile: profile 12 in 2027 gets 2027012. Ids stay distinct while
    /// profile ids are below 1000. The end is midnight of the next day.
    /// </summary>
    static JsonObject Birthday(int profile, DateTime day) => new()
    {
        ["eventId"] = day.Year * 1000 + profile,
        ["profileId"] = profile,
        ["startAt"] = $"{day:s}",
        ["endAt"] = $"{day.AddDays(1):s}",
        ["onceAnimationPrefabPath"] = GreatMoment,
    };
}
