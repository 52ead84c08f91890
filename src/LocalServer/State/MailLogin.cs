namespace Quorvin.LocalServer;

/// The credentials with which a school can be moved to another device.
public sealed class MailLogin
{
    public string email = "";
    public SaltedHash password = new();
}
