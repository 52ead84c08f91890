namespace Quorvin.Scene;

/// Marks the door to the notes about the players until somebody has gone through, and says what it waits for.
public sealed class CharacterProfileNoteButtonComponent : Component
{
    [Layout] readonly SceneObject characterProfileNoteNew = null!;

    // After the door, which would say that it isn't built.
    protected override void OnStarted()
    {
        characterProfileNoteNew.Active = CharacterProFileNoteCommon.IsNew();
        if (!CharacterProFileNoteCommon.IsLocked()) return;
        var hint = Object.GetOrAdd<Hint>();
        (hint.WordsKey, hint.Words) = (null, Localize.I.Format("CharacterProfileNoteLocked", CharacterProFileNoteCommon.YouthRankThreshold));
    }
}
