using Quorvin.Match;

namespace Quorvin.Scene.MatchResult;

/// Without a victory the way leads to the team, and there to whom the captain has in mind.
public sealed class ButtonTeamImprove : ButtonCommon
{
    bool? trainsPitchers;

    protected override void OnCreated() => button.OnOneClick(() => CharacterMenuScene.ChangeScene(new(trainsPitchers)));

    public static bool IsOffered(MatchResultScene.Argument argument) => argument is { IsVictory: false, RestoreGame: false, Mode.IsForClub: true };

    public void Set(MatchResultScene.Argument argument)
    {
        Object.Active = IsOffered(argument);
        trainsPitchers = argument.IsDefeat && Context.GameData is { } match ? Loss.Of(match).TrainsPitchers : null;
    }
}
