using System.Collections;
using Quorvin.GUI;
using Quorvin.Match;
using Quorvin.Scene.CharacterTraining;

namespace Quorvin.Scene.MatchResult;

/// Without a victory the way leads to what makes the team stronger most right now. A team above the strength that was recommended has no need of it.
public sealed class ButtonTeamImprove : ButtonCommon
{
    /// Of the team's strength. Where training brings less, somebody new brings more.
    const double LeastGain = 0.01;

    const int GemsForTen = 300;

    [Layout] readonly Text words = null!;

    MatchResultScene.Argument argument = null!;
    Action go = null!;

    protected override void OnCreated() => LeadsTo(() =>
    {
        // From there she comes back for revenge.
        CharacterMenuScene.WayBack = () => argument.Mode.GoOn(argument);
        go();
    });

    public static bool IsOffered(MatchResultScene.Argument argument) => argument is { IsVictory: false, RestoreGame: false, Mode.IsForClub: true }
        && !(Match.Context.GameData is { } match && Loss.Of(match, argument.Mode.RecommendedStrength(argument)) is { Short: <= 0 });

    public void Set(MatchResultScene.Argument argument)
    {
        this.argument = argument;
        Object.Active = IsOffered(argument);
        IsAdvised = WayOn.Of(argument) == WayOn.Way.Improve;
        bool? trainsPitchers = argument.IsDefeat && Match.Context.GameData is { } match ? Loss.Of(match).TrainsPitchers : null;
        go = () => CharacterMenuScene.ChangeScene(new(trainsPitchers));
        if (Object.Active) Run(NameBestStep(trainsPitchers));
    }

    /// Whom the captain has in mind comes before the others. Without any step worth it the menu has all ways.
    IEnumerator NameBestStep(bool? trainsPitchers)
    {
        int byLineUp = 0;
        yield return StrongerLineUpTag.FindBetter((_, gain) => byLineUp = gain);
        double least = StrongerLineUpTag.StrengthOf(Player.Team.GetTeamCharacters()) * LeastGain;
        var girl = new[] { trainsPitchers, null }.Select(Player.Character.NextToTrain).FirstOrDefault(girl => GainOf(girl) >= least);
        if (byLineUp > GainOf(girl)) Name(Localize.I.Get("MatchResultBetterLineUp"), byLineUp, () => CharacterMenuScene.ChangeScene());
        else if (girl != null)
        {
            bool awakens = girl.NextStep == GrowthStep.Awakening;
            Name(Localize.I.Format(awakens ? "CharacterMenuAwaken" : "CharacterMenuTrain", girl.ProfileMaster?.firstName), GainOf(girl),
                () => CharacterTrainingScene.ChangeScene(girl.id, awakens ? ViewModeName.Awakening : null));
        }
        else if (Player.Mypage.Data?.mypage?.icon is { displayFreeGachaIcon: true } or { scoutTickets: > 0 } || Player.User.User?.Star >= GemsForTen)
            (words.Value, go) = (Localize.I.Get("TeamWayScout"), () => SceneUtility.ChangeSceneByPath("gacha"));
    }

    static int GainOf(Character? girl) => girl?.NextGrowth is { } growth ? growth.After.Evaluation.EvaluationScore - girl.Evaluation.EvaluationScore : 0;

    void Name(string step, int gain, Action way) => (words.Value, go) = (Localize.I.Format("MatchResultBestStep", step, gain), way);
}
