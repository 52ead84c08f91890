namespace Quorvin.Manager;

public interface IDataLibrary
{
    /// Below "data" in the content.
    static abstract string Path { get; }
}
