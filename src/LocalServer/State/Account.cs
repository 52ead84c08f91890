namespace Quorvin.LocalServer;

/// What opens a school. Secrets are kept as hashes.
public sealed class Account
{
    public string secretHash = "";

    /// Handed out by take-overs. The first login with one of them ends those before it, and not until then: whoever is cut
    /// off in between still has a way in.
    public List<string> newSecretHashes = [];
    public string platform = "";

    /// The device that founded the school, as a hash, until somebody enters.
    public string founder = "";
    public bool deleted;

    /// Unix seconds.
    public long founded;

    /// <param name="moved">This login is the first one of a take-over.</param>
    public bool Accepts(string hash, out bool moved)
    {
        int at = newSecretHashes.IndexOf(hash);
        moved = at >= 0;
        if (moved)
        {
            secretHash = hash;
            newSecretHashes.RemoveRange(0, at + 1);
        }
        return hash == secretHash;
    }
}
