/*
 * Leads the player through three choices that depend on each other: a visitor, a skill that she
 * can learn, and a story that teaches it. Choosing on one level rebuilds the levels below and
 * clears their choice, so skill and story always belong to the current guest. The submit button
 * opens only when a story is chosen, and Submit then hands the story and skill on before it closes
 * the dialog with the visitor. Sending a visitor off starts again from Renew.
 */
using Quorvin.Characters;
using Quorvin.Success;
using R3;

namespace Quorvin.Dialog;

/// Players of other schools who practice here. Answers with the one who joins a story to learn a skill; the player can also end their stay.
public sealed class SuccessVisitorDialog : DialogBase<SuccessVisitorDialog, Unit, Visitor>
{
    [Layout] readonly SceneObject visitorOrigin = null!, noParticipation = null!, skillOrigin = null!, skills = null!, storyOrigin = null!, namePlate = null!;
    [Layout] readonly ScrollView visitorList = null!, storyList = null!;
    [Layout] readonly LiveFigure figure = null!;
    [Layout] readonly Text schoolText = null!, girlText = null!, skillNote = null!, storyNote = null!;
    [Layout] readonly ExchangeResourcePart requiredItems = null!;
    [Layout] readonly Button backButton = null!, sendOffButton = null!, submitButton = null!;

    /// <summary>
    /// The three selected rows. Each is reset to null when its list is rebuilt, because the old row
    /// is destroyed with the list.
    /// </summary>
    ParticipationItem? guest;
    SkillTitleListItem? skill;
    StoryTitleListItem? story;

    public override void Load()
    {
        backButton.OnOneClick(OnBackEvent);
        sendOffButton.OnOneClick(SendOff);
        submitButton.OnOneClick(Submit);
        // OpenUnless takes the key of the reason why a button is closed, or null to open it.
        // Without a guest the condition is false, so the button stays closed.
        Watch(() => guest?.MayLeave == true, may => sendOffButton.OpenUnless(may ? null : "VisitorStillPractices"));
    }

    public override void Show() => Renew();

    // Sorts sister schools first, and girls who haven't learned anything yet.
    void Renew()
    {
        var rows = visitorList.Content!.Object;
        rows.DestroyChildren();
        // Must be cleared before the first row is selected, or Select would change the look of a
        // destroyed row.
        guest = null;
        ParticipationItem? first = null;
        // False sorts before true, so friends lead, then those whose practice has no
        // learnableSkillId; ties are ordered by returnAt.
        foreach (var visitor in (Player.Visitor.Data?.visitors ?? []).OrderBy(visitor => visitor.user?.Category != Friendship.FriendCategory.Friend)
            .ThenBy(visitor => visitor.practice?.learnableSkillId != null).ThenBy(visitor => visitor.practice?.returnAt))
        {
            var row = visitorOrigin.Copy<ParticipationItem>(rows);
            row.Show(visitor, Select);
            first ??= row;
        }
        (noParticipation.Active, sendOffButton.Object.Active, namePlate.Active, figure.Object.Active) =
            (first == null, first != null, first != null, first != null);
        // Select fills the skills and stories, too; without visitors, the empty list clears both.
        if (first != null) Select(first);
        else ShowSkills([]);
    }

    void Select(ParticipationItem chosen)
    {
        // A second press on the same row would otherwise rebuild the lists and lose the chosen
        // skill and story.
        if (chosen == guest) return;
        guest?.SetSelectedAppearance(false);
        (guest = chosen).SetSelectedAppearance(true);
        var girl = chosen.Visitor.userCharacter;
        figure.Person = PersonIds.Of(girl?.CharacterProfileId ?? 0);
        (schoolText.Value, girlText.Value) = (chosen.Visitor.user?.SchoolNameWithSuffix ?? "", girl?.ProfileMaster?.FullName ?? "");
        DataHidingManager.CheckUpdateModel(() => ShowSkills(chosen.IsSisterSchool ? SkillsFor(chosen.Visitor) : []));
    }

    /// <summary>
    /// Leaves out the skill she has already learned and skills that no playable story teaches, so
    /// each offered skill leads to at least one story. The highest gradePoint comes first.
    /// </summary>
    static List<Model.Master.Skill> SkillsFor(Visitor visitor) => [.. (visitor.userCharacter?.GetLearnableSkills(visitor: true) ?? [])
        .Where(skill => skill.id != visitor.GetLearnedSkill()?.id && StoriesFor(skill).Any()).OrderByDescending(skill => skill.gradePoint)];

    static IEnumerable<UserSuccessStory> StoriesFor(Model.Master.Skill skill) => Player.SuccessStory.Teaching(skill.id).Where(story => story.Playable);

    void ShowSkills(List<Model.Master.Skill> offered)
    {
        skills.DestroyChildren();
        skill = null;
        foreach (var offer in offered)
        {
            var item = skillOrigin.Copy<SkillTitleListItem>(skills);
            item.SetSkill(offer);
            item.SetOnClick(() => Select(item));
        }
        // An empty list has two explanations: a sister school's girl has nothing left to learn
        // here, while others are offered nothing at all. Without a guest there is no note.
        skillNote.Value = offered.Count > 0 || guest == null ? ""
            : Localize.I.Get(guest.IsSisterSchool ? "StoryTrainingVisitorKnowsAll" : "StoryTrainingNotSister");
        // Needed even if no skill is offered, because it removes the previous guest's stories and
        // closes the submit button.
        ShowStories();
    }

    void Select(SkillTitleListItem chosen)
    {
        if (chosen == skill) return;
        skill?.SetSelected(false);
        (skill = chosen).SetSelected(true);
        ShowStories();
    }

    void ShowStories()
    {
        var rows = storyList.Content!.Object;
        rows.DestroyChildren();
        story = null;
        // Closed until Select finds a story, which is what lets Submit rely on guest, skill and
        // story being set.
        submitButton.OpenUnless("NothingChosenYet");
        requiredItems.SetEmpty();
        StoryTitleListItem? first = null;
        foreach (var found in skill == null ? [] : StoriesFor(skill.Skill!))
        {
            var item = storyOrigin.Copy<StoryTitleListItem>(rows);
            item.SetStory(found);
            item.SetSelected(false);
            item.SetOnClick(() => Select(item));
            first ??= item;
        }
        // The hint appears only if there are skills to choose from; otherwise skillNote already
        // tells why nothing is listed.
        storyNote.Value = skill == null && skills.Children.Count > 0 ? Localize.I.Get("StoryTrainingChooseSkill") : "";
        // A single story needs no choice, so it is selected at once and the submit button opens.
        if (rows.Children.Count == 1) Select(first!);
    }

    void Select(StoryTitleListItem chosen)
    {
        story?.SetSelected(false);
        (story = chosen).SetSelected(true);
        // The price depends on both story and skill. The skill is set here, because story rows
        // exist only while one is chosen.
        if (Master.SuccessPointExchange.Find(chosen.Story.storyId, skill!.Skill!.id) is { } row) requiredItems.SetResource(row.RequireResource);
        submitButton.OpenUnless(null);
    }

    void Submit()
    {
        SuccessDeckAutoCompositionTempData.I.Set(story!.Story, skill!.Skill!, girl: null, composes: false);
        SuccessManager.I.SetSelectedStoryToSuccessManager(story.Story);
        Close(guest!.Visitor);
    }

    /// <summary>
    /// The guest is read when the player agrees, not when the question appears. Renew then selects
    /// the first of the remaining visitors.
    /// </summary>
    void SendOff() => Own(OkCancelDialog.ShowSimpleDialog(Localize.I.Get("SuccessPracticeParticipationSendOffTitle"),
        Localize.I.Get("SuccessPracticeParticipationSendOff"))
        .Where(yes => yes)
        .Subscribe(_ => NetworkManager.I.Connect(new(new VisitorSendOffTask(guest!.Visitor.user!.id, guest.Visitor.userCharacter!.id)) { OnSuccess = Renew })));
}
