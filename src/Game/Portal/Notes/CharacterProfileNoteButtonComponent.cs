namespace Quorvin.Scene;

/// Marks the button to the notes about the players as new until it is pressed, and shows when it unlocks.
public sealed class CharacterProfileNoteButtonComponent : Component
{
    [Layout] readonly SceneObject characterProfileNoteNew = null!;

    // Runs after the Door component, which would say that the place doesn't exist.
    protected override void OnStarted()
    {
        characterProfileNoteNew.Active = CharacterProFileNoteCommon.IsNew();
        if (!CharacterProFileNoteCommon.IsLocked()) return;
        var hint = Object.GetOrAdd<Hint>();
        (hint.WordsKey, hint.Words) = (null, Localize.I.Format("CharacterProfileNoteLocked", CharacterProFileNoteCommon.YouthRankThreshold));
    }
}
