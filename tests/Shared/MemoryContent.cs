/*
 * Keeps files by path in a dictionary and puts itself at the head of ContentFiles.Sources until
 * disposal, calling Layouts.Forget after each of the two changes to that list.
 */
using System.Text;

namespace Quorvin;

/// Small files for one test, which come before the real content.
sealed class MemoryContent : IContentSource, IDisposable
{
    readonly Dictionary<string, byte[]> files = [];

    public MemoryContent()
    {
        ContentFiles.Sources = ContentFiles.Sources.Insert(0, this);
        Layouts.Forget();
    }

    public string this[string path]
    {
        set => files[path] = Encoding.UTF8.GetBytes(value);
    }

    public Stream? Open(string path) => files.TryGetValue(path, out var file) ? new MemoryStream(file) : null;
    /// <summary>
    /// The slash keeps folder "a/b" from matching "a/bc/x.xml". Files in deeper folders are listed
    /// too.
    /// </summary>
    public IEnumerable<string> List(string folder) => files.Keys.Where(path => path.StartsWith(folder + "/"));

    public void Dispose()
    {
        ContentFiles.Sources = ContentFiles.Sources.Remove(this);
        Layouts.Forget();
    }
}
