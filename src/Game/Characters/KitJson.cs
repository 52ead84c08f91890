using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quorvin.Characters;

/// Source-generated readers, so that the kit is loaded before the first screen.
[JsonSourceGenerationOptions(JsonSerializerDefaults.Web)]
[JsonSerializable(typeof(KitRules))]
[JsonSerializable(typeof(KitRules.NumberStyle))]
[JsonSerializable(typeof(Person[]))]
sealed partial class KitJson : JsonSerializerContext;
