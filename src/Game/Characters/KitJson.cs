using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quorvin.Characters;

/// Readers made by the compiler: the kit is there before the first screen.
[JsonSourceGenerationOptions(JsonSerializerDefaults.Web)]
[JsonSerializable(typeof(KitRules))]
[JsonSerializable(typeof(KitRules.NumberStyle))]
[JsonSerializable(typeof(Person[]))]
sealed partial class KitJson : JsonSerializerContext;
