namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.GUI;
using Quorvin.Model.Master;

/// Whoever turns the game, as she is seen, and what she does for it.
public sealed record TideBreaker(CharacterTideBreak Break, Picture? Picture)
{
    /// <param name="card">How she plays. A girl of another school looks like herself.</param>
    public static TideBreaker? Find(int card, bool own)
    {
        if (Master.CharacterTideBreak.GetByCharacterId(card) is not { } row) return null;
        var rival = own ? null : Context.GameData?.rivalTeam.GetMemberByCharacterId(card)?.PlayerCharacter;
        return new(row, rival == null ? Master.Character.Get(row.imageId)?.GetCharacterListLargeSprite() : rival.SkinCharacter?.GetCharacterListLargeSprite(rival.Uniform));
    }
}
