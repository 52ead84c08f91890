/*
 * Wraps a nullable TransferGetModel; not interchangeable with TransferGetResponce despite equal
 * fields.
 */
namespace Quorvin.Model.Auth;

public class TransferGetResponse
{
    public TransferGetModel? transfer;
}
