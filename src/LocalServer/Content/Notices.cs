namespace Quorvin.LocalServer;

/// What the player reads when his save can't be opened. {0} is the file.
public sealed class Notices
{
    public string saveDamaged = "";
    public string saveInUse = "";
}
