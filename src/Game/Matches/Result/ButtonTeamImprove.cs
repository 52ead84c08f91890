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
    bool? trainsPitchers;
    Action go = null!;

    protected override void OnCreated() => button.OnOneClick(() => go());

    public static bool IsOffered(MatchResultScene.Argument argument) => argument is { IsVictory: false, RestoreGame: false, Mode.IsForClub: true }
        && !(Match.Context.GameData is { } match && Loss.Of(match, argument.Mode.RecommendedStrength(argument)) is { Short: <= 0 });

    public void Set(MatchResultScene.Argument argument)
    {
        this.argument = argument;
        Object.Active = IsOffered(argument);
        IsAdvised = WayOn.Of(argument) == WayOn.Way.Improve;
        trainsPitchers = argument.IsDefeat && Match.Context.GameData is { } match ? Loss.Of(match).TrainsPitchers : null;
        go = () => Lead(() => CharacterMenuScene.ChangeScene(new(HasLost: true)));
        if (Object.Active) Run(NameBestStep());
    }

    /// What costs nothing is done at once, and the next step named. Whom the captain has in mind comes before the others. Without any step worth it
    /// the menu has all ways.
    IEnumerator NameBestStep()
    {
        (List<TeamCharacter> LineUp, int Gain) better = ([], 0);
        yield return StrongerLineUpTag.FindBetter((cells, gain) => better = (cells, gain));
        int byTrust = Player.CharacterProfiles.GainByPaidLevels;
        double least = Player.Team.StrengthWith() * LeastGain;
        var girl = new[] { trainsPitchers, null }.Select(Player.Character.NextToTrain).FirstOrDefault(girl => GainOf(girl) >= least);
        int best = Math.Max(GainOf(girl), Math.Max(byTrust, better.Gain));
        if (best > 0 && best == better.Gain)
            Name(Localize.I.Get("MatchResultBetterLineUp"), best, () => Run(StrongerLineUpTag.LineUp(better.LineUp, () => NameNext("LineUpImproved", best))));
        else if (best > 0 && best == byTrust) Name(Localize.I.Get("TrustDetailTitleBoth"), best, () => TrustDeepening.DeepenAll(() => Run(NameBestStep())));
        else if (girl != null)
        {
            bool awakens = girl.NextStep == GrowthStep.Awakening;
            Name(Localize.I.Format(awakens ? "CharacterMenuAwaken" : "CharacterMenuTrain", girl.ProfileMaster?.firstName), best,
                () => Lead(() => CharacterTrainingScene.ChangeScene(girl.id, awakens ? ViewModeName.Awakening : null)));
        }
        else if (Player.Mypage.Data?.mypage?.icon is { displayFreeGachaIcon: true } or { scoutTickets: > 0 } || Player.User.User?.Star >= GemsForTen)
            (words.Value, go) = (Localize.I.Get("TeamWayScout"), () => Lead(() => SceneUtility.ChangeSceneByPath("gacha")));
        else (words.Value, go) = (Localize.I.Get("MatchResultImprove"), () => Lead(() => CharacterMenuScene.ChangeScene(new(HasLost: true))));
    }

    void NameNext(string done, int gain)
    {
        PassingNote.Show(Localize.I.Format(done, gain));
        Run(NameBestStep());
    }

    /// From there she comes back for revenge.
    void Lead(Action way) => SceneManager.I.CurrentScene!.Leave(() =>
    {
        CharacterMenuScene.WayBack = () => argument.Mode.GoOn(argument);
        way();
    });

    static int GainOf(Character? girl) => girl?.NextGrowth is { } growth ? Player.Team.GainBy(growth.After) : 0;

    void Name(string step, int gain, Action way) => (words.Value, go) = (Localize.I.Format("MatchResultBestStep", step, gain), way);
}
