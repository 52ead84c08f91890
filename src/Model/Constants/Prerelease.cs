namespace Quorvin.Model.Constants;

public class Prerelease
{
    public string ios = "";
    public string android = ""; // the version that plays on the servers for the next release
    public string zell = "";
}
