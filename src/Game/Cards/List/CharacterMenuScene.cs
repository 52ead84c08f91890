using System.Collections;
using Quorvin.Characters;
using Quorvin.Scene.TacticsTree;

namespace Quorvin.Scene;

/// The menu of everything that makes the team stronger, with some of the strongest members.
[TipsTag("character")]
[SceneManifest("CharacterMenu", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class CharacterMenuScene : SceneBase<CharacterMenuScene, CharacterMenuScene.Argument>
{
    /// <param name="HasLost">The player has just lost, or is too weak for the next match: the screen then always suggests a way to get stronger.</param>
    public sealed record Argument(bool HasLost);

    [Layout] readonly LevelupMagnificationDisplay levelupMagnification = null!;
    [Layout] readonly StrongerLineUpTag strongerLineUp = null!;
    [Layout] readonly GainTag trainingTag = null!, deepenTrust = null!;

    [Layout] readonly SceneObject trustMark = null!, tacticsMark = null!;
    [Layout] readonly Door membersDoor = null!;

    /// Other ways to get stronger, shown when no girl can be trained.
    [Layout] readonly SceneObject otherWays = null!, scoutWay = null!;
    [Layout] readonly Door trainingWay = null!, awakeningWay = null!, matchWay = null!;
    [Layout] readonly Button trustWay = null!;

    /// The first one stands in front.
    [Layout] readonly LiveFigure[] members = [];

    protected override void SceneStart(Argument? argument)
    {
        trustWay.OnOneClick(() => TrustDeepening.DeepenAll(() => Run(NameNextStep(hasLost: true))));
        NetworkManager.I.ConnectBackGround(new(new CharactersLevelupCampaignTask()) { OnSuccess = ShowCampaign });
        NetworkManager.I.ConnectBackGround(new(new TacticsTask()) { OnSuccess = MarkTactics });
        strongerLineUp.OnLinedUp += () => Run(NameNextStep(argument?.HasLost == true));
        Run(NameNextStep(argument?.HasLost == true));
        var girls = Player.Character.Characters.OrderByDescending(card => card.Evaluation.EvaluationScoreRaw)
            .Select(card => card.CharacterProfileId).Distinct().Select(PersonIds.Of).ToList();
        foreach (var (i, figure) in members.Index()) figure.Person = girls.ElementAtOrDefault(i) ?? "";
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.TransToCharacterMenu);
    }

    // Suggests steps one after another, starting with free ones.
    IEnumerator NameNextStep(bool hasLost)
    {
        deepenTrust.Show("TeamDeepenTrust", Player.CharacterProfiles.GainByDeepening, 0, () => TrustDeepening.DeepenAll(() => Run(NameNextStep(hasLost))));
        trustMark.Active = !deepenTrust.Object.Active && (Player.CharacterProfiles.PaidSteps.Count > 0 || Player.CharacterProfiles.Learners.Any());
        trainingTag.Object.Active = otherWays.Active = false;
        yield return strongerLineUp.Compare();
        if (strongerLineUp.Object.Active) yield break;
        // Nobody is sent to a training that the team wouldn't notice, or that brings less than somebody new.
        var best = BestTraining.Find();
        if (best?.IsWorthIt != true) best = null;
        if (best == null && hasLost) ShowOtherWays();
        else if (FindPupil(best) is { } pupil)
        {
            membersDoor.Place = $"levelup/{pupil.Girl.id}";
            trainingTag.ShowTraining(pupil);
        }
        else if (best != null)
        {
            membersDoor.Place = $"levelup/{Player.Character.NextToTrain()!.id}";
            trainingTag.ShowTraining(best, "TeamTrainTogether", () => Run(NameNextStep(hasLost)));
        }
    }

    static Prospect? FindPupil(BestTraining? best) => !Player.Mypage.IsNewcomer && best?.Awakens != true
        && Prospect.Find(forTrainer: best == null) is { } pupil && pupil.Gain > (best?.Gain ?? 0) ? pupil : null;

    void ShowOtherWays()
    {
        otherWays.Active = true;
        // Steps that are possible now come first, free ones before the others. Steps that take a while come last.
        int trust = Player.CharacterProfiles.GainByDeepening;
        int learners = trust > 0 ? 0 : Player.CharacterProfiles.Learners.Count();
        trustWay.Object.Active = trust + learners > 0;
        matchWay.Object.Active = !trustWay.Object.Active;
        trustWay.Object.Find<Text>("label").Value = Localize.I.Format(trust > 0 ? "TeamWayTrust" : "TrustLearnAll", trust, 0, learners);
        var pupil = Prospect.Find(forTrainer: true);
        trainingWay.Object.Active = pupil != null;
        if (pupil != null) Name(trainingWay, pupil.Girl, pupil.Words);
        var next = pupil == null ? Player.Character.NextToAwake() : null;
        awakeningWay.Object.Active = next != null;
        if (next?.Goal is { } goal)
            Name(awakeningWay, next, Localize.I.Format("TeamWayAwakening", next.ProfileMaster?.CardName, goal.Thing, goal.Held, goal.Needed));
        // Two suggestions are enough: more would cover the girls.
        scoutWay.Active = pupil == null && next == null;
    }

    static void Name(Door way, Character girl, string words) => (way.Place, way.Object.Find<Text>("label").Value) = ($"awakening/{girl.id}", words);

    void MarkTactics()
    {
        if (!Destroyed) tacticsMark.Active = TacticsCommon.IsAnyUnlockable;
    }

    void ShowCampaign()
    {
        if (!Destroyed) levelupMagnification.SetLevelupCampaignMagnification(Player.LevelupCampaign.Data);
    }

    // The list of members leads here, no matter where the player opened it.
    public override void SceneBackKeyDelegate() => SceneManager.I.LeaveRooms();
}
