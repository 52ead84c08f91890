namespace Quorvin.Model.Auth;

/// The school for a number and a password.
public class PreLinks
{
    public PretransferResponse? Model;

    /// <param name="key">The key of a text with placeholders for number, name and rank.</param>
    public string Summary(string key) => Model?.user is { } user ? Localize.I.Format(key, $"{user.id:#,0}", user.fullName, user.youthRank) : "";
}
