/*
 * Saves a small record with `CryptedStoryStore`, starts a new host on the same data folder and
 * checks which record comes back. A record consists of a file and a key in the preferences, and
 * the tests bring the two out of step by hand to imitate crashes, damage and a full disk.
 */
using Quorvin.Utility;

namespace Quorvin;

public class CryptedStoreTests
{
    const string Match = "MatchConfirmation";

    sealed record Play(string Name, int Inning);

    public CryptedStoreTests() => _ = new TestHost();

    static string Stored => CryptedStoryStore.FilePath(Match);

    /// <summary>
    /// Passing the old folder keeps the files, while the new host takes the place of the running
    /// one, so the record has to come from the disk.
    /// </summary>
    static Play? LoadAfterRestart()
    {
        _ = new TestHost(dataFolder: DataFolder.Root);
        return CryptedStoryStore.LoadBackup<Play>(Match);
    }

    [Fact]
    public void A_record_comes_back_as_it_was_saved_last()
    {
        // Far longer than the second record, so any rest of it left in the file would spoil the
        // later load.
        CryptedStoryStore.SaveBackup(new Play(new string('長', 500), 1), Match);
        byte[] first = File.ReadAllBytes(Stored);
        CryptedStoryStore.SaveBackup(new Play("短い", 9), Match);
        Assert.Equal(new("短い", 9), LoadAfterRestart());
        Assert.Equal(new("短い", 9), LoadAfterRestart());
        // Even the first 16 bytes differ from one save to the next.
        Assert.NotEqual(first[..16], File.ReadAllBytes(Stored)[..16]);
        CryptedStoryStore.DeleteBackup(Match);
        Assert.Null(LoadAfterRestart());
        Assert.False(File.Exists(Stored));
    }

    /// The possible states after a crash: a part of the new file, the new file without its key, and the key before the file was
    /// renamed.
    [Theory, InlineData(false, false, 1), InlineData(true, false, 1), InlineData(true, true, 2)]
    public void A_kill_in_the_middle_of_a_save_leaves_the_old_or_the_new_record(bool written, bool keyStored, int inning)
    {
        CryptedStoryStore.SaveBackup(new Play("old", 1), Match);
        // Does only the first part of a save: the file is written beside the old one and its key
        // returned, but nothing is renamed.
        string key = CryptedStore.WriteData(GameJson.Write(new Play("new", 2)), Stored + ".new")!;
        if (!written) File.WriteAllBytes(Stored + ".new", File.ReadAllBytes(Stored + ".new")[..16]);
        if (keyStored) PrefUtil.SetString("MatchConfirmation.Backup", key);
        Assert.Equal(inning, LoadAfterRestart()?.Inning);
        // The first load may tidy up after the crash, and what it leaves must load again with the
        // same result.
        Assert.Equal(inning, LoadAfterRestart()?.Inning);
    }

    [Fact]
    public void What_cannot_be_read_counts_as_none_and_goes()
    {
        CryptedStoryStore.SaveBackup(new Play("a", 1), Match);
        File.WriteAllText(Stored, "damaged");
        Assert.Null(LoadAfterRestart());
        Assert.False(File.Exists(Stored) || PrefUtil.HasKey("MatchConfirmation.Backup"));

        // The key is gone since the load above, so this is a file without a key. It has to go too.
        File.WriteAllText(Stored, "stray");
        Assert.Null(LoadAfterRestart());
        Assert.False(File.Exists(Stored));
    }

    /// No disk space for the record, and none for its key.
    [Theory, InlineData("MatchConfirmationBackup.new"), InlineData("preferences.old")]
    public void A_full_disk_keeps_the_record_before(string unwritable)
    {
        CryptedStoryStore.SaveBackup(new Play("a", 1), Match);
        File.Delete(DataFolder.Of(unwritable));
        // A folder under this name makes writing the file fail, as a full disk would.
        Directory.CreateDirectory(DataFolder.Of(unwritable));
        CryptedStoryStore.SaveBackup(new Play("b", 2), Match);
        Directory.Delete(DataFolder.Of(unwritable));
        Assert.Equal(1, LoadAfterRestart()?.Inning);
    }
}
