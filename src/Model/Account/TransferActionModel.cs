namespace Quorvin.Model.Auth;

public class TransferActionModel
{
    public string? preference; // the settings of the old device
}
