/*
 * Prepares the line-up for a story and shows its strength, helper and learnable skills. Show loads
 * the story's order, then Renew and ShowHelper fill the view. Each change of the order is saved
 * with Renew as the callback, which recalculates strength, fitting difficulty and skills. Choosing
 * a helper refreshes only the helper's part.
 */
using Quorvin.Characters;
using Quorvin.Success.SkillSelection;

namespace Quorvin.Success;

/// The girls for the selected story, and what they can learn there. It is filled automatically; a press unfolds it, and a tap on a face changes it.
public sealed class RunParty : Component
{
    [Layout] readonly LearnerFace[] faces = [];
    [Layout] readonly RankMark teamRank = null!;
    [Layout] readonly Text teamPower = null!, helperName = null!, learnerText = null!, difficultyText = null!;
    [Layout] readonly LiveFigure learner = null!;
    [Layout] readonly SkillTitle learnerSkill = null!;
    [Layout] readonly Portrait helperFace = null!;
    [Layout] readonly PlanningCardTile[] helperCards = [];
    [Layout] readonly SkillTitle[] skills = [];
    [Layout] readonly SceneObject helper = null!, noHelper = null!, nobodyLearns = null!, details = null!;
    [Layout] readonly Button helperButton = null!, learnerButton = null!, strongestButton = null!, skillsButton = null!, partyButton = null!;
    [Layout] readonly Button[] closeButtons = [];

    UserSuccessStory story = new();

    /// <summary>
    /// Null until the first Show, so the other members that use it have to wait for that.
    /// </summary>
    public SuccessMyOrder Order { get; private set; } = null!;
    /// The difficulty that suits the nine. Event stories have only one.
    public UserSuccessStory? Fitting { get; private set; }

    /// All girls are visible, in front of the story.
    public bool Unfolded
    {
        get => details.Active;
        set => details.Active = value;
    }

    /// <summary>
    /// Looked up on each access, so a newly chosen helper is seen without storing her here. Null
    /// without a helper.
    /// </summary>
    public Supporter? Helper => SuccessManager.I.HelperFor(story);

    /// <summary>
    /// Empty places are left out, so an index in this list may differ from the place in the
    /// line-up.
    /// </summary>
    List<Character> Nine => [.. Order.GetStartingMemberList().Select(place => place.Character).OfType<Character>()];

    protected override void OnCreated()
    {
        partyButton.OnOneClick(() => Unfolded = true);
        foreach (var button in closeButtons) button.OnOneClick(() => Unfolded = false);
        // Batting orders start at 1: the face at index 0 replaces the first batter.
        foreach (var (i, face) in faces.Index()) face.OnTapped += () => Replace(i + 1);
        helperButton.OnOneClick(() => SuccessManager.I.ChooseHelper(story, ShowHelper));
        strongestButton.OnOneClick(() =>
        {
            // Changes the order in place before it is saved.
            Order.Strengthen(target: 0);
            RunStart.Save(Order, Renew);
        });
        // The girls and the helper are read at the click, so the dialog gets the current line-up.
        skillsButton.OnOneClick(() => StoryInformationDialog.Open(new StoryInformationDialog.Argument(story.storyId, Nine, Helper)));
    }

    public void Show(UserSuccessStory chosen)
    {
        // Has to be set first, because Renew and the helper lookup read it.
        story = chosen;
        Order = RunStart.NineFor(story.storyId);
        Renew();
        ShowHelper();
    }

    void Replace(int battingOrder)
    {
        var place = Order.GetOrderCharacter(battingOrder);
        SuccessMemberSelectDialog.Ask(new(TrainingCandidates.For(Order.ToSuccessOrder(), place), story.storyId), girl =>
        {
            // Null leaves the line-up as it is, and nothing is saved.
            if (girl == null) return;
            Order.SetOrderCharacter(battingOrder, girl.id);
            RunStart.Save(Order, Renew);
        });
    }

    void Renew()
    {
        int strength = Order.CalculateTeamGradePoint();
        teamRank.Rank = $"{TeamEvaluation.ConvertPointToTeamEvaluateEnum(strength)}";
        teamPower.Value = $"{strength:N0}";
        strongestButton.Object.Active = RunStart.CanBeStronger(Order);
        // Also null if no difficulty is found. The description is then empty.
        Fitting = story.isEvent ? null : Player.SuccessStory.Fitting(story.groupId, strength);
        difficultyText.Value = DescribeDifficulty(strength);
        DataHidingManager.CheckUpdateModel(ShowSkills);
    }

    string DescribeDifficulty(int strength)
    {
        if (Fitting == null) return "";
        // Another difficulty suits this strength better, so its name is shown instead of a
        // forecast for this one.
        if (Fitting.storyId != story.storyId) return Localize.I.Format("StoryTrainingOtherFits", Fitting.DifficultyName);
        var (won, matches) = story.MatchesWonBy(strength);
        // Winning no match can still mean that this story fits, as the easiest one. For 3 of 5
        // matches both numbers are shown. The test for 0 comes first, so a story with 0 of 0 is
        // "easiest", too.
        return won == 0 ? Localize.I.Get("StoryTrainingEasiest") : won == matches ? Localize.I.Get("StoryTrainingFitsAll")
            : Localize.I.Format("StoryTrainingFits", won, matches);
    }

    void ShowHelper()
    {
        var girl = Helper?.supportCharacter;
        (helper.Active, noHelper.Active) = (girl != null, girl == null);
        if (girl == null) return;
        helperFace.Shot = FaceRow.FaceOf(girl);
        helperName.Value = girl.ProfileMaster?.FullName ?? "";
        // The deck card takes the first tile and the shop cards follow. If the deck card is null,
        // its tile is hidden and the others keep their places.
        SuccessPlanningCard?[] brought = [girl.GetSuccessDeckCard(), .. girl.GetSuccessShopCards()];
        foreach (var (i, tile) in helperCards.Index())
        {
            // An index past the end gives null as well, which hides the surplus tiles.
            tile.Object.Active = brought.ElementAtOrDefault(i) != null;
            if (brought.ElementAtOrDefault(i) is { } card) tile.Show(card);
        }
    }

    // The girl for whom the run is played comes first, with the skill that the points are saved for.
    void ShowSkills()
    {
        var nine = Nine;
        // The plan holds at most one wish, the saved aim. Without one, or if the plan has no next
        // step, aim is null and the part about the learner is hidden or left alone.
        var aim = new SkillPlan(new(nine, story.storyId, default, null, [], (row, girl) => row.CheckCondition(girl)),
            SuccessManager.I.Aim is { } wish ? [wish] : []).Next;
        // A skill that several girls can learn is listed once. The aimed skill precedes even rarer
        // ones, so the limit set by the number of titles can't cut it off.
        var learnable = nine.SelectMany(girl => girl.GetLearnableSkills(story.storyId)).Distinct()
            .OrderByDescending(skill => skill == aim?.Skill).ThenByDescending(skill => skill.rarity).Take(skills.Length).ToList();
        skills.Fill(learnable, (title, skill) => title.SetSkill(skill));
        (nobodyLearns.Active, learnerButton.Object.Active) = (learnable.Count == 0, aim != null);
        // Without an aim, the first girl in the line-up is shown; an empty line-up has nobody.
        var first = aim?.Learner.Character ?? nine.FirstOrDefault();
        // Paired with the places and not with nine, so that an empty place hides its own face and
        // doesn't shift the others.
        foreach (var (face, place) in faces.Zip(Order.GetStartingMemberList())) face.Show(place.Character, chosen: place.id == first?.id);
        // Replaces only the person and keeps the other settings of the shot.
        if (first != null) learner.Shot = learner.Shot with { Person = PersonIds.Of(first.CharacterProfileId) };
        if (aim == null) return;
        learnerText.Value = Localize.I.Format("StoryTrainingSheLearns", first!.ProfileMaster?.firstName);
        learnerSkill.SetSkill(aim.Skill!);
    }
}
