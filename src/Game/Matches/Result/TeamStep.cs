using Quorvin.Scene.CharacterTraining;
using Quorvin.Scene.MyPage;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.TacticsTree;

namespace Quorvin.Scene.MatchResult;

/// A step that makes the team stronger now.
/// <param name="Title">The text on the button.</param>
/// <param name="Words">The captain's comment.</param>
/// <param name="Gain">The gain in strength, or 0 if it isn't known.</param>
/// <param name="Take">Does the step. If it is done at once, it then calls the given action.</param>
/// <param name="LeadsAway">Whether it is done on another screen.</param>
/// <param name="Spends">Whether it costs the club's savings.</param>
public sealed record TeamStep(string Title, string Words, int Gain, Action<Action> Take, bool LeadsAway = true, bool Spends = false)
{
    /// As a share of the team's strength. If all steps bring less, a new member helps more.
    const double LeastGain = 0.01;

    /// First comes a step for the players who caused the defeat, then the step that brings most. Of two equal steps, the free one
    /// comes first. As long as a pitcher is too weak for the rival, nobody else's training is suggested, like before the match.
    /// <param name="better">The smallest change of the line-up that helps.</param>
    /// <param name="loss">Tells which kind of player the team needs if nobody can improve.</param>
    public static TeamStep? Find(LineUpProposal? better, Loss loss)
    {
        var best = FindBest(better, loss);
        return best is { Spends: true } && ScoutButton.FreePlace != null ? Scout(loss) : best;
    }

    static TeamStep? FindBest(LineUpProposal? better, Loss loss) => Mend(better, loss.WeakOnes)
        ?? Best(better == null ? null : LineUp(better), Trust) ?? TrainOrReplace([.. loss.WeakArms.Except(loss.WeakOnes)])
        ?? (loss.WeakOnes.Count > 0 && ScoutButton.IsAffordable ? Scout(loss) : null) ?? Best(Together, Training, Newcomer)
        ?? (loss.IsByLateRelief ? new(Localize.I.Get("MatchResultRelief"), loss.Tip!, 0, _ => SceneUtility.ChangeSceneByPath("order/notes"))
            : ScoutButton.IsAffordable ? Scout(loss)
            : !TacticsCommon.IsAnyUnlockable ? null
            : new(Localize.I.Get("MatchResultLearnTactic"), Localize.I.Get("MatchResultStepTactic"), 0, _ => SceneUtility.ChangeSceneByPath("tactic")));

    static TeamStep? Best(params TeamStep?[] steps) => steps.OfType<TeamStep>()
        .Where(step => step.Gain >= Player.Team.StrengthWith() * LeastGain).MaxBy(step => step.Gain);

    static TeamStep Scout(Loss loss) =>
        new(Localize.I.Get("MatchResultScout"), loss.Wanted, 0, _ => SceneUtility.ChangeSceneByPath(ScoutButton.FreePlace ?? "gacha"));

    /// A better player, training, or the way to an awakening.
    static TeamStep? Mend(LineUpProposal? better, IReadOnlyList<Character> weak) => weak.Any(girl => girl.id
        == better?.Substitution?.Replaced?.id) ? LineUp(better!)
        : TrainOrReplace(weak)
        ?? (weak.Where(girl => girl.Goal != null).MaxBy(girl => girl.Goal!.Share) is { } next ? AwakeningOf(next, next.Goal!) : null);

    static TeamStep? TrainOrReplace(IReadOnlyList<Character> weak) =>
        weak.Select(TrainingOf).OfType<TeamStep>().Where(step => step.Gain > 0).MaxBy(step => step.Gain) ?? Replace(weak);

    /// Girls who would be better in their positions after a training.
    static TeamStep? Replace(IReadOnlyList<Character> weak) => Player.Mypage.IsNewcomer ? null
        : weak.Select(Prospect.InsteadOf).OfType<Prospect>().MaxBy(prospect => prospect.Gain) is { } better ? Raise(better) : null;

    /// That screen tells where to get the missing items.
    static TeamStep AwakeningOf(Character girl, GrowthGoal goal)
    {
        string? name = girl.ProfileMaster?.firstName;
        return new(Localize.I.Format("MatchResultAwakening", name),
            Localize.I.Format($"MatchResultStepAwakening{Own(girl)}", name, goal.Thing, goal.Needed - goal.Held), 0,
            _ => CharacterTrainingScene.ChangeScene(girl.id, ViewModeName.Awakening), Spends: true);
    }

    /// The captain speaks about herself.
    static string Own(Character girl) => girl.id == Player.Team.Data?.order?.CaptainId ? "Own" : "";

    static TeamStep LineUp(LineUpProposal better) => better.Substitution is { Coming: var girl, Replaced: var replaced }
        && Player.Team.NameOf(girl, girl.ProfileMaster?.CardName) is var name
        ? new(Localize.I.Format("MatchResultPutIn", name),
            Localize.I.Format(replaced == null ? "MatchResultStepPutIn" : "MatchResultStepPutInFor", name,
                replaced?.ProfileMaster?.CardName), better.Gain,
                done => SceneManager.I.CurrentScene!.Run(StrongerLineUpTag.LineUp(better, done)), LeadsAway: false)
        : new(Localize.I.Get("MatchResultBetterLineUp"), Localize.I.Get("MatchResultStepLineUp"), better.Gain,
            _ => SceneUtility.ChangeSceneByPath(OrderPlaces.Best));

    static TeamStep? Trust
    {
        get
        {
            var paid = Player.CharacterProfiles.PaidSteps.ToDictionary();
            var outlook = new TrustOutlook(paid);
            int[] girls = [.. paid.Keys.Union(outlook.Learners)];
            return girls.Length == 0 ? null
                : new(Localize.I.Get("TrustDetailTitleBoth"), WordsOf("MatchResultStepTrust", girls), outlook.Gain, TrustDeepening.DeepenAll, LeadsAway: false);
        }
    }

    /// New players first have to learn how to train a single girl.
    static TeamStep? Together => !Player.Mypage.IsNewcomer && new TeamTraining() is { Shares.Count: > 1 and var count } together
        ? new(Localize.I.Format("MatchResultTrainTogether", count),
            WordsOf("MatchResultStepTogether", together.Shares.Select(share => share.Girl.CharacterProfileId)), together.Gain,
            _ => CharacterMenuScene.ChangeScene(new(HasLost: true)), Spends: true) : null;

    /// Uses one girl's name, but not the captain's, because she is the one who speaks.
    static string WordsOf(string key, IEnumerable<int> girls)
    {
        int? captain = Player.Team.Data?.order?.Captain?.CharacterProfileId;
        return Localize.I.Format(key, Master.CharacterProfile.Get(girls.OrderBy(girl => girl == captain).First())?.firstName);
    }

    static TeamStep? Training => Player.Character.NextToTrain() is { } girl ? TrainingOf(girl) : null;

    static TeamStep? TrainingOf(Character girl)
    {
        if (girl.NextGrowth is not { } growth) return null;
        string? name = girl.ProfileMaster?.firstName;
        int levels = growth.Step == GrowthStep.Training ? growth.After.level - girl.level : 0;
        return new(growth.WordsWithPrice(name),
            Localize.I.Format((levels > 0 ? "MatchResultStepLevels" : "MatchResultStepGrowth") + Own(girl), name, levels), Player.Team.GainBy(growth.After),
            _ => CharacterTrainingScene.ChangeScene(girl.id, growth.Step == GrowthStep.Awakening ? ViewModeName.Awakening : null), Spends: true);
    }

    /// A member of the club who would play if she were trained.
    static TeamStep? Newcomer => !Player.Mypage.IsNewcomer && Prospect.Find() is { } prospect ? Raise(prospect) : null;

    static TeamStep Raise(Prospect prospect)
    {
        var (girl, gain, place) = prospect;
        string? name = Player.Team.NameOf(girl, girl.ProfileMaster?.firstName);
        return new(Localize.I.Format("MatchResultTrainFor", name), PromiseOf(girl, place, name), gain, _ => CharacterTrainingScene.ChangeScene(girl.id),
            Spends: true);
    }

    /// If another card of the same girl has this position, she is already a starter.
    static string PromiseOf(Character girl, Position.Index place, string? name) => Player.Team.GetTeamCharacters()
        .Exists(cell => cell.Plays && cell.TargetPosition == place && cell.Character?.CharacterProfileId == girl.CharacterProfileId)
        ? Localize.I.Format("MatchResultStepOutgrow", name, girl.ProfileMaster?.firstName)
        : Localize.I.Format("MatchResultStepTrainFor", name, Position.GetPositionName(place).ToLowerInvariant());
}
