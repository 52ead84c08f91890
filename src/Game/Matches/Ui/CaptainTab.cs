namespace Quorvin.GUI;

/// Names who stands for a school before a match.
public sealed class CaptainTab : Component
{
    [Layout] readonly Text words = null!;

    /// <param name="isCaptain">Else one of the captains sits on the bench, and both are told as the stars of their teams.</param>
    public void Show(ICharacter? girl, bool isCaptain = true)
    {
        Object.Active = girl != null;
        words.Value = Localize.I.Format(isCaptain ? "MatchVersusCaptain" : "MatchVersusStar", girl?.ProfileMaster?.MatchName ?? "");
    }
}
