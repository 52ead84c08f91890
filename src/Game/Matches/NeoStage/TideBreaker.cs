namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.GUI;
using Quorvin.Model.Master;

/// Whoever turns the game, as she is seen, and what she does for it.
public sealed record TideBreaker(CharacterTideBreak Break, Picture? Picture)
{
    /// <param name="id">Her card, or the one that shows a girl of another school.</param>
    public static TideBreaker? Find(int id)
    {
        if (Master.CharacterTideBreak.GetByCharacterId(id) is { } own) return new(own, Master.Character.Get(own.imageId)?.GetCharacterListLargeSprite());
        var rival = Context.GameData?.rivalTeam.members.FirstOrDefault(member => member.PlayerCharacter?.SkinCharacterId == id)?.PlayerCharacter;
        return rival?.CharacterTideBreak is { } hers ? new(hers, rival.SkinCharacter?.GetCharacterListLargeSprite(rival.Uniform)) : null;
    }
}
