/*
 * Checks that Preferences keeps its values through restarts, damaged files, a disk that refuses to
 * write and a data folder in use by another program. Preferences is static and works on the folder
 * of the latest TestHost, so a test sets values, saves them, builds a new host and reads them
 * again. Several tests change the files in between, by name, and so depend on how they are laid
 * out on disk.
 */
namespace Quorvin.Engine;

public class PreferencesTests
{
    readonly TestHost host = new();

    static string Folder => DataFolder.Root;

    /// <summary>
    /// A new host on the same folder makes Preferences forget its memory and read the disk, as a
    /// program start would.
    /// </summary>
    static void Restart() => _ = new TestHost(dataFolder: Folder);

    [Fact]
    public void Values_of_every_kind_outlast_the_program()
    {
        string book = string.Concat(Enumerable.Repeat("長い話 ", 10_000));
        Preferences.SetString("name", "青葉\n\"高校\"");
        Preferences.SetInt("wins", -3);
        Preferences.SetFloat("volume", 0.48f);
        Preferences.SetFloat("whole", 1);
        Preferences.SetString("book", book);
        Preferences.SetString("gone", "x");
        Preferences.DeleteKey("gone");
        host.Seconds(1.1f);     // saved automatically
        Restart();

        Assert.Equal("青葉\n\"高校\"", Preferences.GetString("name"));
        Assert.Equal(-3, Preferences.GetInt("wins"));
        Assert.Equal(0.48f, Preferences.GetFloat("volume"));
        Assert.Equal(1, Preferences.GetFloat("whole"));
        Assert.Equal(book, Preferences.GetString("book"));
        Assert.False(Preferences.HasKey("gone"));
        // "name" holds a text, so asking for a number gives the fallback 7.
        Assert.Equal(7, Preferences.GetInt("name", 7));
    }

    [Theory, InlineData(0), InlineData(40), InlineData(-1)]
    public void A_damaged_file_has_a_twin(int length)
    {
        Preferences.SetString("account", "first");
        Preferences.Save();
        Preferences.SetInt("later", 1);
        Preferences.Save();
        string file = Path.Combine(Folder, "preferences");
        byte[] bytes = File.ReadAllBytes(file);
        // -1 flips one bit and keeps the length; 0 and 40 cut the file short, which needs at least
        // 40 bytes to cut from.
        if (length < 0) bytes[5] ^= 1;
        else bytes = bytes[..length];
        File.WriteAllBytes(file, bytes);

        // The second round shows that saving after the rescue leaves a sound file. "later" came
        // with the last save, so the twin can't lag one save behind.
        for (int start = 0; start < 2; start++)
        {
            Restart();
            Assert.Equal(("first", 1), (Preferences.GetString("account"), Preferences.GetInt("later")));
            Preferences.SetInt("start", start);
            Preferences.Save();
        }
        Assert.True(File.Exists(file + ".damaged"));
    }

    [Fact]
    public void A_disk_that_refuses_costs_only_what_is_new()
    {
        Preferences.SetInt("coins", 5);
        Preferences.Save();
        string inTheWay = Path.Combine(Folder, "preferences.old");
        File.Delete(inTheWay);
        // A folder of this name makes the next save fail without an exception: memory keeps 6, the
        // disk 5.
        Directory.CreateDirectory(inTheWay);
        Preferences.SetInt("coins", 6);
        Preferences.Save();
        Assert.Equal(6, Preferences.GetInt("coins"));
        Restart();
        Assert.Equal(5, Preferences.GetInt("coins"));

        Directory.Delete(inTheWay);
        Preferences.SetInt("coins", 7);
        Preferences.Save();
        Restart();
        Assert.Equal(7, Preferences.GetInt("coins"));
    }

    [Fact]
    public void The_same_trouble_always_reads_the_same()
    {
        string path = Path.Combine(Folder, new('n', 250));
        // Two separate attempts must give equal messages, so nothing that differs from try to try
        // may get into them.
        string Trouble() => Assert.ThrowsAny<IOException>(() => WholeFile.Write(path, [1])).Message;
        Assert.Equal(Trouble(), Trouble());
    }

    [Fact]
    public void Long_texts_that_nobody_names_any_more_go()
    {
        for (int i = 0; i < 6; i++)
        {
            Preferences.SetString("log", new string((char)('a' + i), 20_000));
            Preferences.Save();
        }
        // Each save replaces the text under the same key, so of six long texts just the last may
        // still have a file.
        Assert.Single(Directory.GetFiles(Path.Combine(Folder, "preferences.texts")));
    }

    [Fact]
    public void A_second_game_takes_over_what_the_first_has_left_and_saves_its_own()
    {
        string first = Path.Combine(Folder, "preferences"), second = Directory.CreateDirectory(Path.Combine(Folder, "second")).FullName,
            shared = Path.Combine(second, "preferences");
        Preferences.SetString("account", "old");
        Preferences.Save();
        File.Copy(first, shared);
        Preferences.SetString("account", "new");
        Preferences.Save();
        byte[] left = File.ReadAllBytes(first);
        // Holding the lock file plays the first game still running, so saving in this folder must
        // return false.
        using (new FileStream(Path.Combine(second, "preferences.lock"), FileMode.Create, FileAccess.ReadWrite, FileShare.None))
        {
            _ = new TestHost(dataFolder: second);
            Preferences.SetString("account", "nobody's");
            Preferences.SetInt("speed", 3);
            Assert.False(Preferences.Save());
            // The first game's last save: its account went from "old" to "new" after the second
            // game's copy was made.
            File.WriteAllBytes(shared, left);
        }
        Assert.True(Preferences.Save());
        // The account changed on both sides and the first game's value wins; speed was set only
        // here and stays.
        Assert.Equal(("new", 3), (Preferences.GetString("account"), Preferences.GetInt("speed")));
        Assert.True(Preferences.TakeOver());
        // A takeover is reported once.
        Assert.False(Preferences.TakeOver());
        _ = new TestHost(dataFolder: second);
        Assert.Equal(("new", 3), (Preferences.GetString("account"), Preferences.GetInt("speed")));
    }
}
