using Quorvin.Dialog.CharacterTrustDetail;
using Quorvin.Model.Master;
using Quorvin.Scene.CharacterTrustDetail.TrustPanelSection;

namespace Quorvin.Scene;

/// Raises the trust of all girls for whom there are enough points, and teaches the team the skills that become available.
public static class TrustDeepening
{
    /// Shows the gain and the cost first.
    public static void DeepenAll(Action done)
    {
        var paid = Player.CharacterProfiles.PaidSteps;
        var outlook = new TrustOutlook(paid.ToDictionary());
        var steps = paid.ToDictionary(paid => paid.Girl, paid => (paid.Step.rank, paid.Step.level));
        var price = PanelOpenRequirements.Of(paid.SelectMany(paid => Master.TrustGrowthCurve.GetBetween(paid.Girl, StepOf(paid.Girl), steps[paid.Girl])));
        int strength = Player.Team.StrengthWith();
        TrustDeepeningDialog.Open(new(
            [.. steps.Keys.Union(outlook.Learners).Select(girl => new TrustDeepeningDialog.Growth(
                girl, StepOf(girl), steps.GetValueOrDefault(girl, StepOf(girl)), outlook.Learners.Contains(girl)))],
            price.MaterialRequirements ?? [], (strength, strength + outlook.Gain), close => Deepen(paid, strength, close + done)));
    }

    static void Deepen(List<(int Girl, TrustGrowthCurve Step)> paid, int strength, Action done) =>
        Send(paid.Select(paid => new TrustGrowTask(paid.Girl, paid.Step.id, rankUp: paid.Step.rank > StepOf(paid.Girl).Rank)), () => FindSupporters(learned =>
        {
            done();
            AudioManager.I.PlaySe(Sound.LevelUp);
            if (learned.Count == 0) PassingNote.Show(Localize.I.Format("TrustDeepened", paid.Count));
            else SkillsByGirlDialog.Open(new(learned, strength, Player.Team.StrengthWith()));
        }));

    /// If cards leave that the game has chosen as supporters, others replace them first, so that no skill is lost.
    public static List<ApiTask> ReplaceBefore(IReadOnlyCollection<ulong> leaving, params ApiTask[] tasks) =>
        [.. Place(new SupporterPool(leaving: leaving).InsteadOfLeaving()), .. tasks];

    /// Warns about girls who lose a supporter with these cards and for whom there is no replacement. Null when there is none.
    public static string WarningBefore(IReadOnlyCollection<ulong> leaving)
    {
        string[] girls = [.. new SupporterPool(leaving: leaving).Deserted.Select(girl => Master.CharacterProfile.Get(girl)?.firstName).OfType<string>()];
        return girls.Length == 0 ? "" : Localize.I.Format("TrustDeserted", Localize.I.List(girls));
    }

    static IEnumerable<ApiTask> Place(List<(TrustNode Place, Model.Character Supporter)> pairs) =>
        pairs.Select(pair => new TrustNodeAttachTask(pair.Place.id, pair.Supporter.id, byGame: true));

    static (int Rank, int Level) StepOf(int girl) => Player.CharacterProfiles.GetOrCreateByProfileId(girl).Step;

    static void FindSupporters(Action<List<SkillsByGirlDialog.Lesson>> then) =>
        Send(Place(new SupporterPool().For(Player.CharacterProfiles.OfTeam)), () => Teach(then));

    // Distributes all points where they are most useful. The player can change this on the board at any time.
    static void Teach(Action<List<SkillsByGirlDialog.Lesson>> then)
    {
        var lessons = (
            from girl in Player.CharacterProfiles.Learners
            let profile = Player.CharacterProfiles.GetByProfileId(girl)!
            from type in Enum.GetValues<SkillNodeType>()
            where profile.GetRemainSkillPoint(type) > 0
            select (Girl: girl, Type: type, Skills: SkillPointSharing.ShareRest(profile, type), Known: profile.GetTrustNodeSkills(type).ToList())).ToList();
        Send(lessons.Select(lesson => new TrustNodeExchangeTask(lesson.Girl, new DistributeInformation(lesson.Skills, null).CategoryIds, lesson.Type)),
            () => then([..
                from lesson in lessons
                group lesson.Skills.Except(lesson.Known) by lesson.Girl into girl
                let skills = girl.SelectMany(skills => skills).Select(skill => skill.SkillModel).ToList()
                where skills.Count > 0
                select new SkillsByGirlDialog.Lesson(girl.Key, skills)]));
    }

    static void Send(IEnumerable<ApiTask> tasks, Action then)
    {
        List<ApiTask> list = [.. tasks];
        if (list.Count == 0) then();
        else NetworkManager.I.Connect(new(list) { OnSuccess = then });
    }
}
