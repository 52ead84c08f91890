namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.GUI;

/// Whoever turns the game, as she is seen, with what stands there.
public sealed record TideBreaker(string Title, string Words, Picture? Picture)
{
    /// <param name="card">How she plays. A girl of another school has a name and a look of her own, and what she brings them is all that matters to the player.</param>
    public static TideBreaker? Find(int card, bool own)
    {
        if (Master.CharacterTideBreak.GetByCharacterId(card) is not { } row) return null;
        return !own && Context.GameData?.rivalTeam.GetMemberByCharacterId(card)?.PlayerCharacter is { SkinCharacter: { } look, ProfileMaster: { } girl } rival
            ? new(girl.FullName, Localize.I.Get("MatchCutinRivalTideBreakBrings"), look.GetCharacterListLargeSprite(rival.Uniform))
            : new(row.title, row.introduction, Master.Character.Get(row.imageId)?.GetCharacterListLargeSprite());
    }
}
