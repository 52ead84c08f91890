namespace Quorvin.LocalServer;

/// Opens the school together with its number.
public sealed class LinkPassword
{
    public SaltedHash password = new();
    public long until;
}
