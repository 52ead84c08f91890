namespace Quorvin.Scene.MatchResult;

/// The stands behind the result, still with spectators. The scoreboard shows the winner's crest.
public sealed class ResultStands : Component
{
    [Layout] readonly Image winner = null!;

    // A match that was settled without being played has no spectators.
    protected override void OnCreated() => Object.Active = Match.Context.GameData != null;

    public void Show(MatchResultScene.Argument match)
    {
        if (Match.Context.GameData is not { } game) return;
        winner.Picture = match.IsDefeat ? Crests.Of(game.rivalTeam.schoolName, game.rivalTeam.Uniform) : Crests.Of(game.playerTeam.schoolName);
    }
}
