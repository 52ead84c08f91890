/*
 * Wraps a nullable TransferActionModel; not interchangeable with TransferActionResponce despite
 * equal fields.
 */
namespace Quorvin.Model.Auth;

public class TransferActionResponse
{
    public TransferActionModel? transfer;
}
