/*
 * Wraps a nullable TransferGetModel; same shape as TransferGetResponse, but a distinct type.
 */
namespace Quorvin.Model.Auth;

public class TransferGetResponce
{
    public TransferGetModel? transfer;
}
