/*
 * Holds a redirect address for each of the two mobile platforms.
 */
namespace Quorvin.Model.Constants;

public class ClientVersion
{
    public Android android = new();
    public Ios ios = new();

    public class Android
    {
        public string redirectUrl = "";
    }

    public class Ios
    {
        public string redirectUrl = "";
    }
}
