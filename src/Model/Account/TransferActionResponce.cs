/*
 * Wraps a nullable TransferActionModel; same shape as TransferActionResponse, but a distinct type.
 */
namespace Quorvin.Model.Auth;

public class TransferActionResponce
{
    public TransferActionModel? transfer;
}
