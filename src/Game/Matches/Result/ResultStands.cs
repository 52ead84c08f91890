namespace Quorvin.Scene.MatchResult;

/// Those who have watched the match are still there, and the board bears the crest of whoever has won it.
public sealed class ResultStands : Component
{
    [Layout] readonly Image winner = null!;

    // A match that was settled without being seen has nobody who watched it.
    protected override void OnCreated() => Object.Active = Match.Context.GameData != null;

    public void Show(MatchResultScene.Argument match)
    {
        if (Match.Context.GameData is not { } game) return;
        winner.Picture = match.IsDefeat ? Crests.Of(game.rivalTeam.schoolName, game.rivalTeam.Uniform) : Crests.Of(game.playerTeam.schoolName);
    }
}
