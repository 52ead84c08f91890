namespace Quorvin.LocalServer;

/// A password that opens the school together with its number.
public sealed class LinkPassword
{
    public SaltedHash password = new();
    public long until;
}
