namespace Quorvin.Model.Auth;

public class LoginResponse
{
    public string accessToken = "";
    public string tokenType = "";
    public string secret = ""; // signs the requests; never logged
    public string algorithm = "";
    public int expiresIn; // in seconds
}
