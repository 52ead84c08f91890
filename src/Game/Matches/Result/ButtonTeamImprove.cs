using Quorvin.Match;

namespace Quorvin.Scene.MatchResult;

/// Without a victory the way leads to the team, and there to whom the captain has in mind. A team above the strength that was recommended has no need of it.
public sealed class ButtonTeamImprove : ButtonCommon
{
    MatchResultScene.Argument argument = null!;

    protected override void OnCreated() => LeadsTo(() =>
    {
        // From there she comes back for revenge.
        CharacterMenuScene.WayBack = () => argument.Mode.GoOn(argument);
        CharacterMenuScene.ChangeScene(new(argument.IsDefeat && Context.GameData is { } match ? Loss.Of(match).TrainsPitchers : null));
    });

    public static bool IsOffered(MatchResultScene.Argument argument) => argument is { IsVictory: false, RestoreGame: false, Mode.IsForClub: true }
        && !(Context.GameData is { } match && Loss.Of(match, argument.Mode.RecommendedStrength(argument)) is { Short: <= 0 });

    public void Set(MatchResultScene.Argument argument)
    {
        this.argument = argument;
        Object.Active = IsOffered(argument);
        IsAdvised = WayOn.Of(argument) == WayOn.Way.Improve;
    }
}
