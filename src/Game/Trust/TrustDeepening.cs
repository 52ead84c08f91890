using Quorvin.Dialog.CharacterTrustDetail;
using Quorvin.Model.Master;
using Quorvin.Scene.CharacterTrustDetail.TrustPanelSection;

namespace Quorvin.Scene;

/// Deepens the trust of everybody whose points reach, teaches the team the skills that have come into reach, and says what has come of it.
public static class TrustDeepening
{
    public static void DeepenAll(Action done)
    {
        var paid = Player.CharacterProfiles.PaidSteps;
        int before = Player.Team.StrengthWith();
        var steps = paid.ToDictionary(paid => paid.Girl, paid => StepOf(paid.Girl));
        var price = PanelOpenRequirements.Of(paid.SelectMany(paid =>
            Master.TrustGrowthCurve.GetBetween(paid.Girl, StepOf(paid.Girl), (paid.Step.rank, paid.Step.level))));
        Send(paid.Select(paid => new TrustGrowTask(paid.Girl, paid.Step.id, rankUp: paid.Step.rank > StepOf(paid.Girl).Rank)), () => FindSupporters(learners =>
        {
            done();
            AudioManager.I.PlaySe(Sound.LevelUp);
            TrustDeepenedDialog.Open(new([.. steps.Keys.Union(learners).Select(girl => new TrustDeepenedDialog.Growth(
                girl, steps.GetValueOrDefault(girl, StepOf(girl)), StepOf(girl), learners.Contains(girl)))], price.MaterialRequirements ?? [], (before, Player.Team.StrengthWith())));
        }));
    }

    /// Before cards go by these tasks, others take the places that the game has given them: so no skill is forgotten.
    public static List<ApiTask> ReplaceBefore(IReadOnlyCollection<ulong> leaving, params ApiTask[] tasks) =>
        [.. Place(new SupporterPool(leaving: leaving).InsteadOfLeaving()), .. tasks];

    /// Says who loses a supporter with these cards, since nobody else would do. Nothing when all find another one.
    public static string WarningBefore(IReadOnlyCollection<ulong> leaving)
    {
        string[] girls = [.. new SupporterPool(leaving: leaving).Deserted.Select(girl => Master.CharacterProfile.Get(girl)?.firstName).OfType<string>()];
        return girls.Length == 0 ? "" : Localize.I.Format("TrustDeserted", string.Join(Localize.I.Get("ScoutNoteSeparator"), girls));
    }

    static IEnumerable<ApiTask> Place(List<(TrustNode Place, Model.Character Supporter)> pairs) =>
        pairs.Select(pair => new TrustNodeAttachTask(pair.Place.id, pair.Supporter.id, byGame: true));

    static (int Rank, int Level) StepOf(int girl) => Player.CharacterProfiles.GetOrCreateByProfileId(girl).Step;

    static void FindSupporters(Action<HashSet<int>> then) =>
        Send(Place(new SupporterPool().For(Player.CharacterProfiles.OfTeam)), () => Teach(then));

    // All points go where they are worth most. Her board can share them out anew at any time.
    static void Teach(Action<HashSet<int>> then)
    {
        var lessons = (
            from girl in Player.CharacterProfiles.Learners
            let profile = Player.CharacterProfiles.GetByProfileId(girl)!
            from type in Enum.GetValues<SkillNodeType>()
            where profile.GetRemainSkillPoint(type) > 0
            select (Girl: girl, Type: type, Skills: SkillPointSharing.ShareRest(profile, type))).ToList();
        Send(lessons.Select(lesson => new TrustNodeExchangeTask(lesson.Girl, new DistributeInformation(lesson.Skills, null).CategoryIds, lesson.Type)),
            () => then([.. lessons.Select(lesson => lesson.Girl)]));
    }

    static void Send(IEnumerable<ApiTask> tasks, Action then)
    {
        List<ApiTask> list = [.. tasks];
        if (list.Count == 0) then();
        else NetworkManager.I.Connect(new(list) { OnSuccess = then });
    }
}
