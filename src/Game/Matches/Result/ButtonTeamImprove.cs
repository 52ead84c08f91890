using System.Collections;
using Quorvin.Scene.CharacterTraining;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.TacticsTree;

namespace Quorvin.Scene.MatchResult;

/// Without a victory the way leads to what the captain has named, or to what makes the team stronger most right now.
public sealed class ButtonTeamImprove : ButtonCommon
{
    /// Of the team's strength. Where training brings less, somebody new brings more.
    const double LeastGain = 0.01;

    const int GemsForTen = 300;

    [Layout] readonly Text words = null!;

    MatchResultScene.Argument argument = null!;
    bool isBestWay, hasBetterLineUp;
    Loss? loss;

    /// In strength, of the step that stands on it. 0 where nobody can tell.
    int gain;

    Action go = null!;

    /// Hears what it leads to, when that is the best way on, and whether it helps whom the captain has in mind.
    public Action<string, bool>? OnAdvice { get; set; }

    protected override void OnCreated() => button.OnOneClick(() => go());

    /// A draw that is played again has only one way on.
    public static bool IsOffered(MatchResultScene.Argument argument) =>
        argument is { IsVictory: false, RestoreGame: false, Mode.IsForClub: true } && (argument.IsDefeat || !argument.Mode.GivesBackDraws);

    public void Set(MatchResultScene.Argument argument)
    {
        this.argument = argument;
        Object.Active = IsOffered(argument);
        IsAdvised = isBestWay = WayOn.Of(argument) == WayOn.Way.Improve;
        loss = (argument.IsDefeat || !argument.Mode.GivesBackDraws) && Match.Context.GameData is { } match ? Loss.Of(match, argument.Mode.RecommendedStrength(argument)) : null;
        go = ToMenu;
        if (!Object.Active) return;
        // Where another way on is golden, her own words stay, and this is their button, unless a better line-up brings as much.
        Run(!isBestWay && OfferRemedy() ? NameBetterLineUp(gain) : NameBestStep());
    }

    Remedy Remedy => loss?.Remedy ?? Remedy.NextMatch;

    Character? Trainee => loss?.Trainee ?? WorthTraining(loss?.TrainsPitchers);

    bool OfferRemedy()
    {
        var remedy = Remedy;
        if (remedy == Remedy.Scouting) OfferScouting();
        else if (remedy == Remedy.TrainingTogether) Name(Localize.I.Get("MatchResultTrainTogether"), GainTogether, ToMenu);
        else if (remedy == Remedy.Training && Trainee is { } girl) OfferTraining(girl);
        else return false;
        return true;
    }

    /// What brings most comes first, and of two that do as much the one that costs nothing: it is done at once, and the next step named.
    /// Whom the captain has in mind is trained before the others. Without any step worth it the menu has all ways.
    IEnumerator NameBestStep()
    {
        var girl = Trainee ?? WorthTraining(null);
        int together = girl?.NextStep == GrowthStep.Awakening ? 0 : GainTogether, training = Math.Max(together >= Least ? together : 0, GainOf(girl));
        yield return NameBetterLineUp(training);
        if (hasBetterLineUp) yield break;
        if (Player.CharacterProfiles.ToldGainByDeepening is > 0 and var trust && trust >= training)
        {
            Name(Localize.I.Get("TrustDetailTitleBoth"), trust, () => TrustDeepening.DeepenAll(() => Run(NameBestStep())), isRemedy: false);
            yield break;
        }
        if (together >= Least && together > GainOf(girl)) Name(Localize.I.Get("MatchResultTrainTogether"), together, ToMenu);
        else if (girl != null) OfferTraining(girl);
        else if (Player.CharacterProfiles.Learners.Count() is > 0 and var learners)
            Offer(Localize.I.Format("TrustLearnAll", 0, 0, learners), () => TrustDeepening.DeepenAll(() => Run(NameBestStep())));
        else if (CanScout) OfferScouting();
        else if (TacticsCommon.IsAnyUnlockable) OfferPlace("MatchResultLearnTactic", "tactic");
        else Offer(Localize.I.Get("MatchResultImprove"), ToMenu);
    }

    /// The least change that helps, with who comes in. A press makes it.
    /// <param name="least">What something else would bring.</param>
    IEnumerator NameBetterLineUp(int least)
    {
        LineUpProposal? better = null;
        yield return StrongerLineUpTag.Find(found => better = found);
        hasBetterLineUp = better?.Gain >= least;
        if (better == null || !hasBetterLineUp) yield break;
        Name(better.Substitution is { } way ? Localize.I.Format("MatchResultPutIn", way.Coming.ProfileMaster?.CardName) : Localize.I.Get("MatchResultBetterLineUp"), better.Gain, () =>
        {
            if (better.Substitution == null) Lead(() => SceneUtility.ChangeSceneByPath(OrderPlaces.Best));
            else Run(StrongerLineUpTag.LineUp(better, () => Run(NameBestStep())));
        }, isRemedy: false);
    }

    static bool CanScout => Player.Mypage.Data?.mypage?.icon is { displayFreeGachaIcon: true } or { scoutTickets: > 0 } || Player.User.User?.Star >= GemsForTen;

    void OfferScouting() => OfferPlace("MatchResultScout", "gacha");

    void OfferPlace(string key, string place) => Offer(Localize.I.Get(key), () => Lead(() => SceneUtility.ChangeSceneByPath(place)));

    void OfferTraining(Character girl)
    {
        bool awakens = girl.NextStep == GrowthStep.Awakening;
        Name(girl.NextGrowth!.WordsFor(girl.ProfileMaster?.firstName), GainOf(girl),
            () => Lead(() => CharacterTrainingScene.ChangeScene(girl.id, awakens ? ViewModeName.Awakening : null)),
            isRemedy: loss?.IsRemediedBy(girl) != false);
    }

    void ToMenu() => Lead(() => CharacterMenuScene.ChangeScene(new(HasLost: true)));

    /// From there she comes back for revenge.
    void Lead(Action way) => SceneManager.I.CurrentScene!.Leave(() =>
    {
        SceneManager.I.ReturnBy(() => argument.Mode.GoOn(argument));
        way();
    });

    static double Least => Player.Team.StrengthWith() * LeastGain;

    /// <param name="pitchers">Whether she is one. Null for anybody.</param>
    public static Character? WorthTraining(bool? pitchers) => Player.Character.NextToTrain(pitchers) is { } girl && GainOf(girl) >= Least ? girl : null;

    /// By training all who start. Newcomers still learn how one girl is trained.
    public static int GainTogether => Player.Mypage.IsNewcomer ? 0 : new TeamTraining().Gain;

    static int GainOf(Character? girl) => girl?.NextGrowth is { } growth ? Player.Team.GainBy(growth.After) : 0;

    void Name(string step, int gain, Action way, bool isRemedy = true)
    {
        this.gain = gain;
        Offer(step, way, isRemedy);
        words.Value = Localize.I.Format("MatchResultBestStep", step, gain);
    }

    void Offer(string step, Action way, bool isRemedy = true)
    {
        (words.Value, go) = (step, way);
        if (isBestWay || hasBetterLineUp && Remedy != Remedy.NextMatch) OnAdvice?.Invoke(step, isRemedy);
    }
}
