/*
 * Exports settings to one text with `PreferenceMigrator`, imports it on a new host and checks that
 * they arrive, whether they were kept by `Preferences`, `PrefUtil` or `TutorialData`. A text that
 * can't be read in full is refused and changes nothing.
 */
using Quorvin.Migration;
using Quorvin.Scene;
using Quorvin.Tutorial;

namespace Quorvin;

public class PreferenceMigratorTests
{
    public PreferenceMigratorTests() => _ = new TestHost();

    [Fact]
    public void Settings_move_to_another_device()
    {
        // The story has the same number as the 7 in the SuccessOrder7_2 keys below.
        Player.SuccessStory.Set([new() { storyId = 7, endAt = 4_000_000_000 }]);
        Preferences.SetInt("Tutorial.Finished", 1);
        TutorialData.SetTipsDisplayed(TutorialTipsType.TrustSupporter, true);
        TutorialData.SetTold("words");
        Preferences.SetString("TacticsTreeNew", "3,4");
        PrefUtil.SetString("order3", "守備の組 + / -");
        PrefUtil.SetString("SuccessOrder7_2", "deck");
        PrefUtil.SetString("SuccessOrderName7_2", "名前");
        PrefUtil.SetInt("TutorialTipsC11", 2);
        string text = PreferenceMigrator.Export();
        // Ordinary Base64 may contain both signs. The value of order3 has them too, but inside the
        // encoded text.
        Assert.DoesNotContain(text, sign => sign is '+' or '/');

        // No folder is passed, so this is another device without the settings from above.
        _ = new TestHost();
        // Isn't in the text, and an import must leave such values alone.
        PrefUtil.SetString("order4", "stays");
        Assert.True(PreferenceMigrator.Import(text));
        Assert.Equal("3,4", Preferences.GetString("TacticsTreeNew"));
        Assert.True(TutorialData.GetTutorialFinishedInLocal() && TutorialData.GetTipsDisplayed(TutorialTipsType.TrustSupporter) && TutorialData.IsTold("words"));
        Assert.Equal(("守備の組 + / -", "stays", "deck", "名前"),
            (PrefUtil.GetString("order3"), PrefUtil.GetString("order4"), PrefUtil.GetString("SuccessOrder7_2"), PrefUtil.GetString("SuccessOrderName7_2")));
        Assert.Equal(2, PrefUtil.GetInt("TutorialTipsC11", 0));
    }

    [Fact]
    public void A_damaged_text_changes_nothing()
    {
        Preferences.SetString("TacticsTreeNew", "own");
        // The first entry is good and only the second is refused. That "own" survives shows that
        // no entry is stored before the whole text has passed.
        string damaged = PreferenceMigrator.Encode("""{"dataList":[{"key":"TacticsTreeNew","value":"new"},{"key":"ProfileNoteNew","value":"many"}]}""");
        foreach (string? text in new[] { null, "", "no Base64!", "AAAA", PreferenceMigrator.Encode("[1"), damaged })
            Assert.False(PreferenceMigrator.Import(text));
        Assert.Equal("own", Preferences.GetString("TacticsTreeNew"));
    }
}
