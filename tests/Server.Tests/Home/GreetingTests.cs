/*
 * Checks what a girl says on the home screen and in which order. Both tests take the voices of a
 * card from MyPageCharacterVoice.Status and filter them with the conditions of a login. The first
 * compares the texts with the story's CSV files at a chosen hour, the second plays turns with Next
 * and Say and looks for repeats.
 */
using Quorvin.Model;
using Quorvin.Scene;

namespace Quorvin.Home;

public class GreetingTests
{
    readonly TestHost host = School.Open();

    [Theory]
    [InlineData(4, "greeting_night")]
    [InlineData(5, "greeting_morning")]
    [InlineData(10, "greeting_noon")]
    [InlineData(17, "greeting_evening")]
    [InlineData(19, "greeting_night")]
    public void She_greets_by_the_hour_and_says_all_that_she_has_to_say(int hour, string greeting)
    {
        // Shifts the clock by the difference in hours and leaves the minutes: at 14:20, hour 4
        // adds -10 hours and gives 4:20 of the same day.
        host.World.Clock.Start += TimeSpan.FromHours(hour - TimeManager.Now.Hour);
        var girl = Manager.Master.Character.ObjectList.First(card => card.characterProfileId == 1);
        var conditions = MyPageVoiceExtension.MyPageCondition(login: true);
        var said = MyPageCharacterVoice.Status.GetVoices(girl).OfType<MyPageVoice.ProfileVoice>().Where(voice => voice.IsMatchCondition(conditions))
            .Select(voice => AudioManager.I.ProfileLine(voice.Id, voice.File)!.Text).ToList();

        Assert.Empty(Lines("home").Concat(Lines(greeting)).Except(said));
        // A greeting for another hour fails here, even when the right one is present too.
        Assert.Single(said, line => Greetings.Any(kind => Lines(kind).Contains(line)));
    }

    /// Even if the player chooses another girl meanwhile.
    [Fact]
    public void Nobody_repeats_herself_before_she_has_said_everything()
    {
        var conditions = MyPageVoiceExtension.MyPageCondition(login: true);
        var girls = new[] { 1, 3 }.Select(profile => Manager.Master.Character.ObjectList.First(card => card.characterProfileId == profile)).ToArray();
        int lines = MyPageCharacterVoice.Status.GetVoices(girls[0]).Where(voice => voice.IsMatchCondition(conditions))
            .Select(voice => voice.Words).Distinct().Count();
        List<string> heard = [];
        // The turns alternate, so the first girl has the even ones: 6 lines make 12 turns, and she
        // speaks 6 times, just enough to say each line once.
        for (int i = 0; i < lines * 2; i++)
        {
            var voice = MyPageCharacterVoice.Status.Next(girls[i % 2])!;
            MyPageCharacterVoice.Status.Say(voice, null);
            heard.Add(voice.Words);
        }
        Assert.InRange(lines, 6, 20);
        Assert.Distinct(heard.Where((_, i) => i % 2 == 0));
    }

    static readonly string[] Greetings = ["greeting_morning", "greeting_noon", "greeting_evening", "greeting_night"];

    static List<string> Lines(string kind)
    {
        var table = Csv.Read(ContentFiles.Open($"story/lines/{kind}.csv")!);
        int column = Array.IndexOf(table.Columns, "ja");
        return [.. table.Rows.Where(row => row.Fields[1] == "1").Select(row => row.Fields[column])];
    }
}
