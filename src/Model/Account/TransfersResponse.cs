namespace Quorvin.Model.Auth;

public class TransfersResponse
{
    public int userId;
    public string identifier = ""; // gives access to the account; never logged
}
