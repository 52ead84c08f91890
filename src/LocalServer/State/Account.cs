namespace Quorvin.LocalServer;

/// What opens a school. Secrets are kept as hashes.
public sealed class Account
{
    public string secretHash = "";
    public bool deleted;
}
