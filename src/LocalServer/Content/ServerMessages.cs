namespace Quorvin.LocalServer;

/// What the server itself tells the player.
public sealed class ServerMessages
{
    /// Shown when the save can't be opened. {0} is the file.
    public string saveDamaged = "", saveInUse = "", saveHeld = "", saveUnwritable = "";

    /// Letters. {0} is the code.
    public string transferMail = "", passwordMail = "", removalMail = "";
}
