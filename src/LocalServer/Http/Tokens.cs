using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Quorvin.LocalServer;

/// The logins since the server was started. They are only in memory, so that the state file doesn't reveal them.
sealed partial class Tokens(TimeProvider clock)
{
    /// Long, because only the title can log in again automatically.
    public const int Life = 30 * (int)TimeSpan.SecondsPerDay;

    readonly Dictionary<string, Token> known = [];

    long Now => clock.GetUtcNow().ToUnixTimeSeconds();

    public Token Issue(long account)
    {
        var token = new Token(RandomNumberGenerator.GetHexString(32, true), RandomNumberGenerator.GetHexString(64, true), account, Now + Life);
        lock (known) known[token.Id] = token;
        return token;
    }

    public void Forget(long account)
    {
        lock (known)
            foreach (var token in known.Values.Where(token => token.Account == account).ToArray()) known.Remove(token.Id);
    }

    /// Returns the token if the signature is valid. The time stamp isn't checked against the clock.
    public Token? Check(string authorization, string method, string target, string host)
    {
        if (Mac().Match(authorization) is not { Success: true, Groups: var parts }) return null;
        Token? token;
        lock (known) token = known.GetValueOrDefault(parts[1].Value);
        if (token == null || token.ExpireAt < Now) return null;
        string text = $"{parts[3].Value}\n{parts[2].Value}\n{method}\n{target}\n{host}\n{GameDefine.SignaturePort}\n\n";
        byte[] mac = HMACSHA256.HashData(Encoding.UTF8.GetBytes(token.Secret), Encoding.UTF8.GetBytes(text)), given = new byte[mac.Length];
        return Convert.TryFromBase64String(parts[4].Value, given, out int length) && length == mac.Length
            && CryptographicOperations.FixedTimeEquals(mac, given) ? token : null;
    }

    [GeneratedRegex("^MAC id=\"([^\"]*)\", nonce=\"([^\"]*)\", ts=\"([^\"]*)\", mac=\"([^\"]*)\"$")]
    private static partial Regex Mac();
}
