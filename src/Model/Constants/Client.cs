namespace Quorvin.Model.Constants;

public class Client
{
    public int actRecoverTime; // for one point
}
