using System.Text;
using System.Xml;
using System.Xml.Linq;

namespace Quorvin.Engine;

/// The layout files as templates, each read once, on any thread. Copy a template to use it.
public static class Layouts
{
    const int MostKept = 360;       // Enough for the way from the home screen through a match and back. Otherwise they would be read again each time.

    static readonly Dictionary<string, Template> Known = [];
    static long uses;

    public static string FileOf(string path) => $"layouts/{path}.xml";

    /// The paths of all layouts in a folder and below it, such as "Match/Stage".
    public static IEnumerable<string> In(string folder) =>
        ContentFiles.List($"layouts/{folder}").Where(file => file.EndsWith(".xml")).Select(file => file["layouts/".Length..^".xml".Length]);

    /// The template at a path such as "Dialog/OkCancelDialog".
    public static SceneObject Get(string path) => Find(path) ?? throw new FileNotFoundException($"There is no layout '{path}'");

    /// Mistakes in the file are logged with their lines, and the template contains everything that could be read.
    public static SceneObject? Find(string path)
    {
        var found = Read(path, out var faults);
        foreach (var fault in faults) Log.Error($"{fault}");
        return found;
    }

    /// The mistakes of one file, for the build. Those of included layouts are reported for their own files.
    public static IReadOnlyList<LayoutFault> Check(string path)
    {
        lock (Known)
        {
            Known.Remove(path);
            Read(path, out var faults, thoroughly: true);
            return faults;
        }
    }

    /// Reads a layout from text, for small ones in tests and tools.
    public static SceneObject Parse(string xml)
    {
        var found = Read("text", new MemoryStream(Encoding.UTF8.GetBytes(xml)), null, thoroughly: false, out var faults);
        return faults.Count == 0 ? found! : throw new LayoutException(faults);
    }

    /// Files are read again when they are next requested.
    public static void Forget()
    {
        lock (Known) Known.Clear();
    }

    /// Called for a new screen: removes the layouts that weren't requested for the longest time, if there are too many.
    public static void Tidy()
    {
        lock (Known)
            foreach (var (path, _) in Known.OrderBy(known => known.Value.LastUse).Take(Known.Count - MostKept).ToArray()) Known.Remove(path);
    }

    static SceneObject? Read(string path, out IReadOnlyList<LayoutFault> faults, bool thoroughly = false)
    {
        faults = [];
        lock (Known)        // nobody else gets a layout that is still being read
        {
            if (Known.TryGetValue(path, out var known))
            {
                known.LastUse = ++uses;
                return known.Object;
            }
            string file = FileOf(path);
            using var stream = ContentFiles.Open(file);
            return stream == null ? null : Read(file, stream, path, thoroughly, out faults);
        }
    }

    static SceneObject? Read(string file, Stream stream, string? path, bool thoroughly, out IReadOnlyList<LayoutFault> faults)
    {
        XElement root;
        // With a plain stream, the first layout would have to wait until all encodings are loaded.
        try { root = XDocument.Load(new StreamReader(stream), LoadOptions.SetLineInfo).Root!; }
        catch (XmlException e)
        {
            faults = [new(file, e.LineNumber, e.Message)];
            return null;
        }
        var template = new SceneObject(path?[(path.LastIndexOf('/') + 1)..] ?? "");
        // Registered before it is complete, so that layouts may refer to each other in a circle.
        if (path != null) Known[path] = new(template) { LastUse = ++uses };
        var reader = new LayoutReader(file);
        reader.Read(root, template);
        if (thoroughly) reader.CheckReferences();
        faults = reader.Faults;
        return template;
    }

    sealed class Template(SceneObject thing)
    {
        public SceneObject Object => thing;
        public long LastUse { get; set; }
    }
}
