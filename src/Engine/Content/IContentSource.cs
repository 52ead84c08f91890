namespace Quorvin.Engine;

/// A place that holds content files under their resource paths.
public interface IContentSource
{
    Stream? Open(string path);

    /// The paths of all files below a folder.
    IEnumerable<string> List(string folder);
}
