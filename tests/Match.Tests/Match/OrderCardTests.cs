/*
 * Checks in two languages that what a card may say in its brief fits at each width the card can
 * have, from three cards in a row up to OrderMenu.Row. The texts are found by their keys in the
 * content's CSV file, and misfits are collected so that one run names them all.
 */
using System.Text;
using System.Text.RegularExpressions;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Match;

public sealed partial class OrderCardTests
{
    const float Row = 618, Gap = 7, Widest = 180, Slack = 1;

    /// What a card may say below its chance.
    [GeneratedRegex("^(MatchOrderBrief|MatchOrderReason|MatchTacticsSaves|MatchOutlook(?=.*Less,))[^,]*", RegexOptions.Multiline)]
    private static partial Regex Keys { get; }

    /// However many lie side by side.
    [Theory]
    [InlineData("Japanese")]
    [InlineData("English")]
    public void The_words_on_a_card_stay_clear_of_its_chance(string language)
    {
        var host = new TestHost();
        Localize.I.SetLanguage(language);
        var card = host.Show("<Object><Button name=\"card\" use=\"Match/TacticsItem\" /></Object>").Find("card")!;
        var brief = card.Find("brief")!.Get<Text>()!;
        string[] texts = [.. Keys.Matches(Encoding.UTF8.GetString(ContentFiles.Read("texts/keys/matches-tactics.csv")!)).Select(key => Localize.I.Format(key.Value, 18))];
        List<string> faults = [];
        for (int cards = 3; cards <= OrderMenu.Row; cards++)
        {
            // Three cards would get (618 - 14) / 3, about 201, and are held at 180; four get (618
            // - 21) / 4 = 149.25.
            card.Rect.Size = card.Rect.Size with { X = Math.Min(Widest, (Row - Gap * (cards - 1)) / cards) };
            foreach (string words in texts)
            {
                brief.Value = words;
                if (brief.OverflowIn(brief.Rect.Size) > Slack) faults.Add($"{cards}: {words}");
            }
        }
        // If the pattern found no keys, the loop would pass without checking anything.
        Assert.True(texts.Length > 40);
        Assert.Equal("", string.Join("\n", faults));
    }
}
