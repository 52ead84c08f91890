namespace Quorvin.LocalServer;

/// The credentials of a school. Secrets are stored as hashes.
public sealed class Account
{
    public string secretHash = "";

    /// Secrets from transfers that haven't been used yet. The first login with one of them invalidates the
    /// old ones, and not earlier, so that a lost connection doesn't lock the player out.
    public List<string> newSecretHashes = [];
    public string platform = "";

    /// The hash of the device that created the school, until the first login.
    public string founder = "";
    public bool deleted;

    /// Unix seconds.
    public long founded;

    /// <param name="moved">This is the first login after a transfer.</param>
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
