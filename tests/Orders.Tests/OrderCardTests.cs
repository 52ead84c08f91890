/*
 * Loads one order card in a test host and tries it at a range of widths with the texts its brief,
 * note and name can hold, in two languages. Text keys come from the key file by pattern, names
 * from the master data, and a text that overflows its own box by more than the slack is reported.
 */
using System.Text;
using System.Text.RegularExpressions;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Match;

public sealed partial class OrderCardTests
{
    const float Gap = 7, Widest = 180, Slack = 1;

    // The space beside the button that shows the other orders, and the width of those.
    const float Row = 618 - 46 - Gap, Unfolded = 131;

    /// The possible texts below a card's chance, and on the plate at its foot.
    [GeneratedRegex("^(MatchOrderBrief|MatchTacticsSaves|MatchOutlook(?=[^,]*Short,))[^,]*", RegexOptions.Multiline)]
    private static partial Regex Briefs { get; }

    /// <summary>
    /// The lookahead demands a comma right after the key without taking it in, so longer keys that
    /// merely start the same are left out.
    /// </summary>
    [GeneratedRegex("^MatchTactics(SavesRuns|PitcherOut|Tires|Rides)(?=,)", RegexOptions.Multiline)]
    private static partial Regex Notes { get; }

    /// However many cards there are.
    [Theory]
    [InlineData("Japanese")]
    [InlineData("English")]
    public void The_words_on_a_card_stay_clear_of_its_chance(string language)
    {
        var host = new TestHost();
        Localize.I.SetLanguage(language);
        var card = host.Show("<Object><Button name=\"card\" use=\"Match/TacticsItem\" /></Object>").Find("card")!;
        string keys = Encoding.UTF8.GetString(ContentFiles.Read("texts/keys/matches-tactics.csv")!);
        // Both placeholders get 18, and keys ending in Short also carry a percentage, so that
        // suffix is measured too.
        var places = new[] { ("brief", Briefs), ("noteWords", Notes) }.Select(place => (Text: card.Find(place.Item1)!.Get<Text>()!,
            Words: place.Item2.Matches(keys).Select(key =>
                Localize.I.Format(key.Value, 18, 18) + (key.Value.EndsWith("Short", StringComparison.Ordinal) ? " −12%" : "")).ToArray()))
            .Append((Text: card.Find("name")!.Get<Text>()!, Words: Master.Tactic.Where(_ => true).Select(order => order.title).Distinct().ToArray())).ToArray();
        List<string> faults = [];
        // Three cards would get (565 - 14) / 3, about 183.7, and are capped at 180; four get (565
        // - 21) / 4 = 136.
        foreach (float width in Enumerable.Range(3, OrderMenu.Row - 2).Select(cards => Math.Min(Widest, (Row - Gap * (cards - 1)) / cards)).Append(Unfolded))
        {
            card.Rect.Size = card.Rect.Size with { X = width };
            foreach (var (text, all) in places)
                foreach (string words in all)
                {
                    text.Value = words;
                    if (text.OverflowIn(text.Rect.Size) > Slack) faults.Add($"{width}: {words}");
                }
        }
        // Without this, a pattern that matches no key would leave nothing to measure and the test
        // would pass.
        Assert.All(places, place => Assert.NotEmpty(place.Words));
        Assert.Equal("", string.Join("\n", faults));
    }
}
