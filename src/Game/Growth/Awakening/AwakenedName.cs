/*
 * Fills the name plate with a girl's element, names and voice actor, taken from her card and
 * profile tables.
 */
using Element = Quorvin.Model.Enum.Element;

namespace Quorvin.GUI;

/// The name of the girl who has awakened.
public sealed class AwakenedName : Component
{
    [Layout] readonly ElementMark element = null!;
    [Layout] readonly Text characterName = null!, characterAsKnownAs = null!, voiceActor = null!;

    public void Show(Character girl)
    {
        // If either table entry is missing, the plate keeps its former content.
        if (girl is not { CharacterMaster: { } card, ProfileMaster: { } profile }) return;
        element.Element = (Element)card.element;
        (characterAsKnownAs.Value, characterName.Value) = (card.asKnownAs, profile.FullName);
        // Without an actor the prefix is dropped too.
        voiceActor.Value = profile.cvActor == "" ? "" : $"cv.{profile.cvActor}";
    }
}
