namespace Quorvin.LocalServer;

/// With these a school can be taken over from another device.
public sealed class MailLogin
{
    public string email = "";
    public SaltedHash password = new();
}
