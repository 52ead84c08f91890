using System.Globalization;
using System.Security.Cryptography;

namespace Quorvin.LocalServer;

/// A number that was mailed to the player. It holds for half an hour, and for a few wrong tries.
public sealed class MailedCode
{
    const int Life = 30 * 60, MostWrongTries = 5;

    public SaltedHash code = new();
    public long until;
    public int wrongTries;

    /// <param name="digits">What the mail is to say.</param>
    public static MailedCode New(long now, out string digits)
    {
        digits = RandomNumberGenerator.GetInt32(1_000_000).ToString("000000", CultureInfo.InvariantCulture);
        return new() { code = SaltedHash.Of(digits), until = now + Life };
    }

    public bool Holds(long now) => now < until && wrongTries < MostWrongTries;

    /// Counts a wrong try.
    public bool Accepts(string digits, long now)
    {
        if (!Holds(now)) return false;
        if (code.Matches(digits)) return true;
        wrongTries++;
        return false;
    }
}
