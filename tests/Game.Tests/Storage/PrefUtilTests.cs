/*
 * Checks that `PrefUtil` stores encrypted values that outlast a restart, and looks at the raw text
 * through `Preferences`. The constructor begins with a new installation, and `Restart` puts a new
 * host on the same folder, so whatever is read after it comes from the disk and not from memory.
 */
using System.Globalization;

namespace Quorvin;

public class PrefUtilTests
{
    public PrefUtilTests() => _ = new TestHost();

    static void Restart() => _ = new TestHost(dataFolder: DataFolder.Root);

    [Fact]
    public void Values_survive_a_restart_and_another_culture()
    {
        PrefUtil.SetString("name", "青葉");
        PrefUtil.SetInt("wins", -12);
        // 2^53 + 1, which a double can't hold: a detour through floating point would return a
        // neighbour.
        PrefUtil.SetLong("id", 9_007_199_254_740_993);
        PrefUtil.SetFloat("speed", 0.02f);
        PrefUtil.SetBoolArray("seen", [true, false]);
        Preferences.Save();
        Assert.DoesNotContain("青葉", File.ReadAllText(Path.Combine(DataFolder.Root, "preferences")));

        var culture = CultureInfo.CurrentCulture;
        try
        {
            // Written under this culture and also read under it, while `speed` was written under
            // the one before. Both have to work.
            CultureInfo.CurrentCulture = new("sv-SE");      // a comma, and a different minus sign
            PrefUtil.SetFloat("below", -1.5f);
            Restart();
            Assert.Equal(-1.5f, PrefUtil.GetFloat("below", 0));
            Assert.Equal(0.02f, PrefUtil.GetFloat("speed", 0));
            Assert.Equal(-12, PrefUtil.GetInt("wins", 0));
        }
        finally { CultureInfo.CurrentCulture = culture; }
        Assert.Equal("青葉", PrefUtil.GetString("name"));
        Assert.Equal(9_007_199_254_740_993, PrefUtil.GetLong("id", 0));
        // Two values are stored and four are asked for, so the last two take the default.
        Assert.Equal([true, false, true, true], PrefUtil.GetBoolArray("seen", 4, true));
        Assert.Empty(PrefUtil.GetBoolArray("never"));
    }

    [Fact]
    public void A_default_that_was_read_is_stored_when_somebody_sets_it()
    {
        Assert.Equal(5, PrefUtil.GetInt("level", 5));
        // The default of the first read sticks, so 7 is ignored. Setting the same 5 must still
        // reach the disk, or the read after the restart would give 0.
        Assert.Equal(5, PrefUtil.GetInt("level", 7));
        PrefUtil.SetInt("level", 5);
        Restart();
        Assert.Equal(5, PrefUtil.GetInt("level", 0));
        PrefUtil.SetString("level", "");
        Assert.False(PrefUtil.HasKey("level"));
    }

    [Fact]
    public void One_damaged_value_leaves_the_others_alone()
    {
        PrefUtil.SetString("whole", "a");
        // This one has the form of Base64 but wasn't written by `PrefUtil`; the next isn't even
        // Base64. Both reads must give the default.
        Preferences.SetString("damaged", "bm90IGVuY3J5cHRlZA==");
        Preferences.SetString("odd", "not even Base64!");
        Assert.Equal(3, PrefUtil.GetInt("damaged", 3));
        Assert.Equal("", PrefUtil.GetString("odd"));
        Assert.Equal("a", PrefUtil.GetString("whole"));
        Assert.True(PrefUtil.HasKey("damaged"));
        // Equal to the default that was just returned, yet it has to replace the damaged value.
        PrefUtil.SetInt("damaged", 3);
        Restart();
        Assert.Equal(3, PrefUtil.GetInt("damaged", 0));
    }

    [Fact]
    public void Every_installation_has_a_key_of_its_own()
    {
        PrefUtil.SetString("secret", "a");
        string first = Preferences.GetString("secret");
        Assert.Equal(24, first.Length);
        _ = new TestHost();
        PrefUtil.SetString("secret", "a");
        // The same name and value give another text in the second installation, so the key can't
        // be a fixed one.
        Assert.NotEqual(first, Preferences.GetString("secret"));
        PrefUtil.DeleteAll();
        PrefUtil.SetString("secret", "b");
        Restart();
        // Setting and reading work on after `DeleteAll`, even across a restart, so the key in use
        // has to match the stored one.
        Assert.Equal("b", PrefUtil.GetString("secret"));
    }
}
