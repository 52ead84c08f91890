namespace Quorvin.Model.Auth;

public class RegisterResponse
{
    public string identifier = ""; // gives access to the account; never logged
}
