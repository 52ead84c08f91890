using System.Globalization;
using System.Security.Cryptography;

namespace Quorvin.LocalServer;

/// A code that was mailed to the player. It is valid for half an hour, and for a limited number of wrong tries.
public sealed class MailedCode
{
    const int Life = 30 * 60, MostWrongTries = 5;

    public SaltedHash code = new();
    public long until;
    public int wrongTries;

    /// <param name="digits">The code for the mail.</param>
    public static MailedCode New(long now, out string digits)
    {
        digits = RandomNumberGenerator.GetInt32(1_000_000).ToString("000000", CultureInfo.InvariantCulture);
        return new() { code = SaltedHash.Of(digits), until = now + Life };
    }

    public bool Holds(long now) => now < until && wrongTries < MostWrongTries;

    /// Counts wrong tries.
    public bool Accepts(string digits, long now)
    {
        if (!Holds(now)) return false;
        if (code.Matches(digits)) return true;
        wrongTries++;
        return false;
    }
}
