using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quorvin.Engine;

/// Readers made by the compiler: the first sound must not wait for them.
[JsonSourceGenerationOptions(JsonSerializerDefaults.Web, UseStringEnumConverter = true)]
[JsonSerializable(typeof(Dictionary<string, Cue>))]
[JsonSerializable(typeof(Dictionary<string, Speaker.Voice>))]
sealed partial class SoundJson : JsonSerializerContext;
