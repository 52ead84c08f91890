/*
 * Fills one row of the log with a line's text and the name and face of its speaker.
 */
namespace Quorvin.Skit;

/// A past line of a skit.
public sealed class SkitLogTalkItem : Component
{
    [Layout] readonly Text characterName = null!, talk = null!;
    [Layout] readonly RoundSdFace face = null!;

    public void Set(SkitScript row)
    {
        (characterName.Value, talk.Value) = (row.CharacterName, row.Talk);
        face.Load(row.profileId, 1);
    }
}
