namespace Quorvin.Model.Auth;

public class RegisterResponse
{
    public string identifier = ""; // whoever has it has the account; never logged
}
