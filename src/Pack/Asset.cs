/*
 * Pairs a file with the function that reads its bytes on demand.
 */
namespace Quorvin.Pack;

sealed record Asset(string File, Func<byte[]> Read)
{
    public string ResourcePath => Path.ChangeExtension(File, null);
}
