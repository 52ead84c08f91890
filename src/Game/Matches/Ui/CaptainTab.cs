namespace Quorvin.GUI;

/// The name of the girl who is shown for a school before a match.
public sealed class CaptainTab : Component
{
    [Layout] readonly Text words = null!;

    public void Show(ICharacter? girl)
    {
        Object.Active = girl != null;
        words.Value = girl?.ProfileMaster?.MatchName ?? "";
    }
}
