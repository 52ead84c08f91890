namespace Quorvin.Model.Auth;

/// The school that a number and a password belong to.
public class PreLinks
{
    public PretransferResponse? Model;

    /// <param name="key">Of a text with places for number, name and rank.</param>
    public string Summary(string key) => Model?.user is { } user ? Localize.I.Format(key, $"{user.id:#,0}", user.fullName, user.youthRank) : "";
}
