namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.GUI;
using Quorvin.Match.Data;

/// Both captains shake hands after a draw in a match that decided more than itself. Each has a line, and the text below says what
/// comes next.
public sealed class Handshake : Component
{
    [Layout] readonly CharacterImage ownCaptain = null!, rivalCaptain = null!;
    [Layout] readonly Text ownWords = null!, rivalWords = null!, words = null!, next = null!;

    public void Show(Data.Game match)
    {
        words.Value = Localize.I.Format("MatchFieldDraw", match.playerScore);
        next.Value = match.Mode.AfterDraw;
        Greet(match.rivalTeam.Star, rivalCaptain, rivalWords, "Rival");
        Greet(match.playerTeam.Star, ownCaptain, ownWords, "Own");
    }

    static void Greet(Member? captain, CharacterImage place, Text words, string side)
    {
        if (captain?.PlayerCharacter is not { SkinCharacter: { } card } girl) return;
        place.ShakeHands(girl);
        words.Value = Localize.I.Get($"MatchHandshake{side}{card.Element}");
    }
}
