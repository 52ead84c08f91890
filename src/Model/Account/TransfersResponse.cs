namespace Quorvin.Model.Auth;

public class TransfersResponse
{
    public int userId;
    public string identifier = ""; // whoever has it has the account; never logged
}
