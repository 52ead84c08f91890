namespace Quorvin.Model.Auth;

/// The school that a number and a password belong to.
public class PreLinks
{
    public PretransferResponse? Model;
}
