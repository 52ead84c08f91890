namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.GUI;
using Quorvin.Match.Data;

/// Whoever turns the game, as she is seen, with what stands there.
public sealed record TideBreaker(string Title, string Words, Picture? Picture)
{
    /// <param name="card">Of the player's own girl, whose power it is. Of the rivals one sees who has made the last play, and what it brings them.</param>
    public static TideBreaker? Find(int card, bool own)
    {
        if (!own && Context.GameData!.innings.SelectMany(half => half.atBats).LastOrDefault() is { } play
            && (play.Batter.opponent ? (PlayerBase)play.Batter : play.Pitcher).PlayerCharacter is { SkinCharacter: { } look, ProfileMaster: { } girl } rival)
            return new(girl.FullName, Localize.I.Get("MatchCutinRivalTideBreakBrings"), look.GetCharacterListLargeSprite(rival.Uniform));
        return Master.CharacterTideBreak.GetByCharacterId(card) is not { } row ? null
            : new(row.title, row.introduction, Master.Character.Get(row.imageId)?.GetCharacterListLargeSprite());
    }
}
