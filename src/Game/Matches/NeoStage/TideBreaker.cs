namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.GUI;
using Quorvin.Match.Data;

/// The girl who turns the game, with her text.
public sealed record TideBreaker(string Title, string Words, Picture? Picture)
{
    /// <param name="card">The player's girl with the power. For the rivals, the girl who made the last play is shown
    /// instead.</param>
    public static TideBreaker? Find(int card, bool own)
    {
        if (!own && Context.GameData!.innings.SelectMany(half => half.atBats).LastOrDefault() is { } play
            && (play.Batter.opponent ? (PlayerBase)play.Batter : play.Pitcher).PlayerCharacter is { SkinCharacter: { } look, ProfileMaster: { } girl } rival)
            return new(girl.FullName, Localize.I.Get("MatchCutinRivalTideBreakBrings"), look.GetCharacterListLargeSprite(rival.Uniform));
        return Master.CharacterTideBreak.GetByCharacterId(card) is not { } row ? null
            : new(row.title, row.introduction, Master.Character.Get(row.imageId)?.GetCharacterListLargeSprite());
    }
}
