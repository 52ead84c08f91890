namespace Quorvin.GUI;

/// Names who stands for a school before a match.
public sealed class CaptainTab : Component
{
    [Layout] readonly Text words = null!;

    public void Show(ICharacter? girl)
    {
        Object.Active = girl != null;
        words.Value = girl?.ProfileMaster?.MatchName ?? "";
    }
}
