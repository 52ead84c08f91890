using Quorvin.Characters;

namespace Quorvin.Success;

/// The faces of up to nine girls. Empty places stay free.
public sealed class FaceRow : Component
{
    [Layout] readonly Portrait[] faces = [];

    public void Show(IEnumerable<Character?> girls)
    {
        Character?[] shown = [.. girls];
        foreach (var (i, face) in faces.Index()) face.Shot = FaceOf(shown.ElementAtOrDefault(i));
    }

    /// The picture of a girl's face in all training stories.
    public static Shot FaceOf(Character? girl) =>
        girl == null ? new("") { Crop = "card" } : new(PersonIds.Of(girl.CharacterProfileId)) { Crop = "card", Outfit = Shot.PlayedIn };
}
