namespace Quorvin.LocalServer;

/// The credentials for moving the school to another device, and the settings that move along.
public sealed class Transfer
{
    public MailLogin? login;

    /// New credentials that haven't been confirmed with the mailed code. The previous ones stay valid until then.
    public MailLogin? wanted;
    public MailedCode? code;

    /// For players who have forgotten their password.
    public MailedCode? reissue;

    /// The settings of the old device.
    public string preference = "";
    public long lastUpdatedAt;
}
