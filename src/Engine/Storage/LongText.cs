using System.Text.Json.Serialization;

namespace Quorvin.Engine;

/// A preference in its own file.
sealed class LongText(string text)
{
    [JsonIgnore] public string Text => text;

    /// Null until it is written.
    public string? File { get; set; }
}
