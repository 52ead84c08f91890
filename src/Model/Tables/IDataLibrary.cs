namespace Quorvin.Manager;

public interface IDataLibrary
{
    /// The path below "data" in the content.
    static abstract string Path { get; }
}
