namespace Quorvin.Model;

/// Rewards and prices name what they are about by a category and a kind: "Item::Medal", "PointResource::Star", "Character".
public static partial class GiftableTypeHelper
{
    const string Separator = "::";

    /// The kind is a member of the category's own enumeration. Names that this version doesn't know are "unknown".
    public static void Parse(string typeString, out GiftableType type, out int specific)
    {
        var parts = typeString.Split(Separator);
        string kind = parts.Length == 2 ? parts[1] : "";
        type = Named(parts[0], GiftableType.Unknown);
        specific = type switch
        {
            GiftableType.Item or GiftableType.MemorialPhoto => (int)Named(kind, ItemType.Unknown),
            GiftableType.PointResource => (int)Named(kind, PointResourceType.Unknown),
            GiftableType.CharacterStory => (int)Named(kind, CharacterStoryType.Unknown),
            GiftableType.CharacterVoice => (int)Named(kind, CharacterVoiceType.Unknown),
            GiftableType.Adventure => (int)Named(kind, AdventureResourceType.Unknown),
            _ => 0,
        };
    }

    // Only names: "1" is no kind.
    static T Named<T>(string name, T unknown) where T : struct, System.Enum =>
        System.Enum.TryParse(name, out T value) && value.ToString() == name ? value : unknown;
}
