namespace Quorvin.LocalServer;

/// The texts of the server for the player.
public sealed class Notices
{
    /// Shown when the save can't be opened. {0} is the file.
    public string saveDamaged = "", saveInUse = "", saveHeld = "", saveUnwritable = "";

    /// Letters. {0} is the code.
    public string transferMail = "", passwordMail = "", removalMail = "";
}
