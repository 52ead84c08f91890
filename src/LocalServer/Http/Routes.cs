/*
 * Keeps the endpoints in a tree with one level for each word of a path, so that a lookup walks
 * down word by word. The constructor builds the tree, Find follows a request through it and
 * collects the words that stand for placeholders, and Plain gathers what can be reached without
 * any placeholder.
 */
namespace Quorvin.LocalServer;

/// Finds the endpoint for a path. "{0}" in a template matches any single word.
sealed class Routes
{
    readonly Node root = new();

    public Routes(IEnumerable<Endpoint> endpoints)
    {
        foreach (var endpoint in endpoints)
        {
            var node = root;
            // The text inside the braces is ignored: placeholders at the same place share one
            // node, and arguments are numbered purely by their order in the path.
            foreach (var word in Words(endpoint.Path))
                node = word.StartsWith('{') ? node.Any ??= new() : node.Named.TryGetValue(word, out var next) ? next : node.Named[word] = new();
            if (!node.Endpoints.TryAdd(endpoint.Method, endpoint)) throw new InvalidOperationException($"{endpoint.Method} {endpoint.Path} is answered twice");
        }
    }

    /// <summary>
    /// A literal word wins over a placeholder, and the walk doesn't turn back: with "a/b/c" and
    /// "a/{0}/d", the path "a/b/d" finds nothing. The list may hold arguments even when the result
    /// is null.
    /// </summary>
    public Endpoint? Find(string method, string path, List<string> arguments)
    {
        var node = root;
        foreach (var word in Words(path))
            if (node.Named.TryGetValue(word, out var next)) node = next;
            else if (node.Any is { } any)
            {
                arguments.Add(word);
                node = any;
            }
            else return null;
        return node.Endpoints.GetValueOrDefault(method);
    }

    /// The endpoints without arguments in their paths.
    public IEnumerable<Endpoint> Plain(string method) => Plain(root, method);

    static IEnumerable<Endpoint> Plain(Node node, string method) =>
        node.Named.Values.SelectMany(next => Plain(next, method)).Concat(node.Endpoints.TryGetValue(method, out var endpoint) ? [endpoint] : []);

    /// <summary>
    /// Empty words are dropped, so leading, trailing and doubled slashes make no difference.
    /// </summary>
    static string[] Words(string path) => path.Split('/', StringSplitOptions.RemoveEmptyEntries);

    sealed class Node
    {
        public Dictionary<string, Node> Named { get; } = [];
        public Node? Any { get; set; }
        public Dictionary<string, Endpoint> Endpoints { get; } = [];
    }
}
