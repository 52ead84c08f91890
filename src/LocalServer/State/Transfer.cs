namespace Quorvin.LocalServer;

/// How the school can move to another device, and what moves along.
public sealed class Transfer
{
    public MailLogin? login;

    /// Waits for the code that was mailed. The earlier one holds until then.
    public MailLogin? wanted;
    public MailedCode? code;

    /// For a player who has forgotten the password.
    public MailedCode? reissue;

    /// The settings of the old device.
    public string preference = "";
    public long lastUpdatedAt;
}
