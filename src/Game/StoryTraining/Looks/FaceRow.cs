using Quorvin.Characters;

namespace Quorvin.Success;

/// The faces of up to nine girls. Empty places stay free.
public sealed class FaceRow : Component
{
    [Layout] readonly Portrait[] faces = [];

    public void Show(IEnumerable<Character?> girls)
    {
        Character?[] shown = [.. girls];
        foreach (var (i, face) in faces.Index())
            face.Shot = shown.ElementAtOrDefault(i) is { } girl ? new(PersonIds.Of(girl.CharacterProfileId)) { Crop = "card", Outfit = "match" }
                : new("") { Crop = "card" };
    }
}
