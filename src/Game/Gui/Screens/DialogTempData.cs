/*
 * Holds one untyped object, which stays referenced until replaced or cleared.
 */
namespace Quorvin.Manager;

public sealed class DialogTempData
{
    public object? data;

    public void Clear() => data = null;
}
