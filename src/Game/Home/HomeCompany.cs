using Quorvin.TownMap;
using Quorvin.TownMap.Data;
using static Quorvin.TownMap.CharacterAllocator;

namespace Quorvin.Scene.MyPage;

/// The girls on the home screen and their lines: news first, and no line is repeated before the others were heard.
public static class HomeCompany
{
    /// How many girls have news at a time. The others talk about their day.
    const int Tellers = 2;

    /// How many other lines are heard before the same news is told again, even about another girl.
    const int BetweenNews = 30;

    const string HeardKey = "HomeLinesHeard";
    const int MostRemembered = 300;

    /// Includes those of earlier days, the latest last.
    static readonly PerWorld<List<string>> Heard = new(() => GameJson.ReadStored<List<string>>(HeardKey, Preferences.GetString(HeardKey)));

    public static void Hear(string words)
    {
        var lines = Heard.Value;
        if (lines.LastOrDefault() == words) return;
        string?[] latest = [ClubNews.Tell(words)?.Key, words];
        lines.RemoveAll(latest.Contains);
        lines.AddRange(latest.OfType<string>());
        lines.RemoveRange(0, Math.Max(0, lines.Count - MostRemembered));
        Preferences.SetString(HeardKey, GameJson.Write(lines));
    }

    public static List<SpotCharacterData> Gather(int spot, TimePeriod time)
    {
        List<MobSerif> here = [.. TownManager.GetMobSerifs(spot, time).Select(girl => girl.MobSerif!)];
        var busy = QuestOracle.GetNowStep().Select(step => step.keyCharacterProfileId).ToHashSet();
        var lines = MobSerifLibrary.GetByTimePeriod(time)
            .FindAll(line => line.location == spot && !busy.Contains(line.profileId) && Player.Character.HasGirl(line.profileId));
        // Girls who have nothing new to say make room for those who have.
        for (int i = 0; i < here.Count; i++)
            here[i] = lines.Where(line => line.positionId == here[i].positionId && !here.Exists(girl => girl.profileId == line.profileId))
                .Prepend(here[i]).MinBy(line => Heard.Value.IndexOf(line.serifBeforeTap))!;
        List<SpotCharacterData> people = here.ConvertAll(line => Triumph.Current is { } triumph ? Cheering.Of(new(line), triumph) : new(line));
        var latest = Heard.Value.TakeLast(BetweenNews).ToHashSet();
        var news = ClubNews.Untold
            .Where(line => Player.Character.HasGirl(line.Girl) != (line.Kind == ClubNews.Kind.Visit) && !busy.Contains(line.Girl) && !latest.Contains(line.Key))
            .DistinctBy(line => line.Girl).Take(Tellers).ToList();
        foreach (var line in news)
        {
            int place = here.FindIndex(girl => girl.profileId == line.Girl);
            if (place < 0) place = here.FindIndex(girl => !news.Exists(other => other.Girl == girl.profileId));
            if (place < 0) break;
            here[place] = here[place] with { profileId = line.Girl };
            people[place] = Telling(here[place], line);
        }
        return people;
    }

    /// She says it once unasked, and again when the player taps her.
    static SpotCharacterData Telling(MobSerif place, ClubNews.Line news)
    {
        // A visitor wears the uniform of her match.
        if (news.Kind == ClubNews.Kind.Visit) place = place with { costume = 0 };
        int face = news.Kind is ClubNews.Kind.Comeback or ClubNews.Kind.Won or ClubNews.Kind.Joined ? MobSerif.Laughing : 0;
        var line = place with { serifBeforeTap = news.Words, serifAfterTap = "", facialBeforeTap = face, facialAfterTap = face };
        return new(line) { IsEager = true, Afterwards = () => new(line with { serifBeforeTap = "", serifAfterTap = news.Words }) };
    }
}
