/*
 * Fills portrait, name and line from one profile id. A missing profile or voice line also replaces
 * the old text, so no previous girl's words remain.
 */
using Quorvin.Characters;

namespace Quorvin.GUI;

/// The girl of a trust dialog, with her line.
public sealed class TrustSpeaker : Component
{
    [Layout] readonly Portrait face = null!;
    [Layout] readonly Text characterName = null!, words = null!;

    public void Show(int profileId, string voice)
    {
        face.Person = PersonIds.Of(profileId);
        characterName.Value = Master.CharacterProfile.Get(profileId)?.FullName ?? "";
        words.Value = AudioManager.I.ProfileLine(profileId, voice)?.Text ?? "";
    }
}
