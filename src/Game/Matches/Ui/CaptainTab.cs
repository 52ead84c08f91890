using Quorvin.Model;

namespace Quorvin.GUI;

/// Names who stands for a school before a match.
public sealed class CaptainTab : Component
{
    [Layout] readonly Text words = null!;

    public void Show(ICharacter? captain)
    {
        Object.Active = captain != null;
        words.Value = Localize.I.Format("MatchVersusCaptain", captain?.ProfileMaster?.CardName ?? "");
    }
}
