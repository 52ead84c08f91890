/*
 * Lets the player pick a story and difficulty, arrange a line-up and start a run. SceneStart
 * fetches the player's data and Begin then fills the screen: SetStories rebuilds the banners of
 * one difficulty, FindInitial picks a story and Select shows it. The selection is kept in
 * Manager.SelectedStory rather than in the scene, so Unmask can read it again after another screen
 * has been on top. Go and OpenLineUp pass through IsOpen, which checks that the selected story can
 * still be played.
 */
using System.Collections;
using Quorvin.Success;
using Quorvin.Success.Data;
using R3;

namespace Quorvin.Scene;

/// The screen on which a training story is started. Everything is preselected, and a press changes it.
[TipsTag("success")]
[SceneManifest("SuccessPreparation")]
public sealed class SuccessPreparationScene : SceneBase<SuccessPreparationScene, SuccessPreparationScene.Argument>
{
    public sealed record Argument(int StoryId);

    [Layout] readonly StoryPoster poster = null!;
    [Layout] readonly Toggle[] difficulties = [];
    [Layout] readonly SceneObject eventBadge = null!, difficultySelectButton = null!, bannerOrigin = null!, storyList = null!, more = null!;
    [Layout] readonly SceneObject[] fitting = [];
    [Layout] readonly Button eventModeButton = null!, learnerButton = null!, lineUpButton = null!, orderListButton = null!,
        settingsButton = null!, visitorButton = null!,
        goButton = null!;
    [Layout] readonly Text eventEnds = null!;
    [Layout] readonly CountPopupBalloon visitorPopup = null!;
    [Layout] readonly StoryInformation information = null!;
    [Layout] readonly RunParty party = null!;

    readonly List<StorySelectStoryListItem> banners = [];
    /// <summary>
    /// Empty until Begin has run, which is how Unmask knows that there is nothing to refresh yet.
    /// Sorted by priority and then id, and the searches below rely on that order.
    /// </summary>
    UserSuccessStory[] stories = [];
    UserSuccessStory.Difficulty difficulty;
    /// <summary>
    /// Used once: FindInitial clears it, so that a later change of difficulty doesn't jump back to
    /// the suggested story.
    /// </summary>
    int? suggestedStoryId;
    /// <summary>
    /// showingDifficulty is true while SetStories moves the toggles itself, so their handlers don't
    /// take that for a press. arranging is true from the moment a line-up is opened out of the
    /// order list until Unmask has returned there.
    /// </summary>
    bool showingDifficulty, arranging;

    static SuccessManager Manager => SuccessManager.I;
    UserSuccessStory? Selected => Manager.SelectedStory.Value;
    UserSuccessStory? Event => Array.Find(stories, story => story.isEvent);

    protected override void OnCreated()
    {
        goButton.OnOneClick(Go);
        lineUpButton.OnOneClick(() => OpenLineUp());
        foreach (var (i, toggle) in difficulties.Index())
            Own(toggle.Changes.Subscribe(on =>
            {
                // Skips the toggle that is being switched off, changes made by SetStories, and a
                // press on the difficulty already shown. Without the second check, SetStories
                // would call itself again through the toggles.
                if (!on || showingDifficulty || (UserSuccessStory.Difficulty)i == difficulty) return;
                // Begin prefers this stored choice to the difficulty computed from the team's
                // strength.
                Manager.DifficultyMode = (UserSuccessStory.Difficulty)i;
                // An event story can still be selected afterwards, because FindInitial accepts one
                // of the current group whatever its difficulty. The next step then moves to the
                // last playable banner, if there is one.
                SetStories((UserSuccessStory.Difficulty)i);
                // A player who asks for normal stories shouldn't see an event story.
                if (Selected?.isEvent == true && banners.FindLast(banner => banner.Story.Playable) is { } other) Select(other.Story);
            }));
        eventModeButton.OnOneClick(() => Select(Event));
        learnerButton.OnOneClick(() => SuccessDeckAutoCompositionDialog.Start(null));
        orderListButton.OnOneClick(ShowOrders);
        settingsButton.OnOneClick(() => RunStart.AskForSettings(party.Order, Selected!, party.Helper));
        visitorButton.OnOneClick(() => SuccessVisitorDialog.Ask(then: visitor =>
        {
            ShowVisitors();
            if (visitor != null) OpenLineUp(visitor);
        }));
        Watch(() => party.Fitting, suited =>
        {
            // The marks are ordered like the values of Difficulty. When nothing fits, all of them
            // are switched off.
            foreach (var (i, mark) in fitting.Index()) mark.Active = suited != null && i == (int)suited.StoryDifficulty;
        });
    }

    protected override void SceneStart(Argument? argument)
    {
        suggestedStoryId = argument?.StoryId;
        NetworkManager.I.ConnectParallel(new(new StoriesTask(), new UserTask(), new VisitorTask(), new SuccessOrderTask(), new SuccessExchangeableItemTask(),
            new SupportersTask())
        {
            CheckAssetUpdate = true,
            OnSuccess = Begin,
        });
    }

    public override void SceneBackKeyDelegate()
    {
        // The first press only folds the party; the next one leaves the screen.
        if (party.Unfolded) party.Unfolded = false;
        else base.SceneBackKeyDelegate();
    }

    /// The screen on top may have been the line-up of a story with another difficulty.
    public override void Unmask()
    {
        base.Unmask();
        if (stories.Length == 0) return;
        // A normal story brings back the list of its own difficulty. An event story has no banner,
        // so for it, or for no selection, the present list stays and only the details are
        // refreshed.
        if (Selected is { isEvent: false } story) SetStories(story.StoryDifficulty);
        else Select(Selected);
        if (arranging) Run(ReturnToOrders());
    }

    void ShowOrders() => SuccessOrderListDialog.Ask(then: story =>
    {
        if (story == null) return;
        // Has to be set before the line-up opens on top, since Unmask reads it when that screen
        // closes.
        arranging = true;
        SuccessOrderCompositionScene.ChangeScene(new() { story = story, isNotStartable = true }, SceneOption.Additive);
    });

    // Dialogs are closed at a change of screens, so this one has to be opened again.
    IEnumerator ReturnToOrders()
    {
        // Cleared first, so that the next Unmask doesn't open the list once more.
        arranging = false;
        yield return Wait.While(() => SceneManager.I.Requesting);
        ShowOrders();
    }

    void Begin()
    {
        SuccessDeckAutoCompositionTempData.I.Clear();
        stories = [.. Player.SuccessStory.ShowableStories.OrderBy(story => story.priority).ThenBy(story => story.storyId)];
        // Until the tutorial is finished, the difficulty choice, line-up, learner, visitor and
        // event buttons are hidden or disabled.
        bool taught = SuccessPreparationTutorialHelper.IsFinished;
        difficultySelectButton.Active = more.Active = lineUpButton.Object.Active = learnerButton.Interactable = taught;
        difficulties[^1].Interactable = Player.SuccessStory.HardStoryExist;
        ShowVisitors();
        eventModeButton.Object.Active = taught && Event != null;
        // Without an event the date is an empty text, which isn't seen because the event button is
        // hidden. The badge below stays off, too, since null is not equal to 0.
        eventEnds.Value = Localize.I.Format("ObtainingRouteUntil", $"{Event?.EndAt:M/d H:mm}");
        eventBadge.Active = Event?.playCount == 0;
        SetStories(Manager.DifficultyMode ?? FittingDifficulty());
        Run(Manager.GoOn(free: () => Run(SuccessPreparationTutorialHelper.Guide(learnerButton.Object, storyList, party.Object))));
    }

    void ShowVisitors()
    {
        var visitors = Player.Visitor.Data?.visitors ?? [];
        visitorButton.Object.Active = SuccessPreparationTutorialHelper.IsFinished && visitors.Count > 0;
        // Counts the visitors from whom no skill has been learned yet.
        visitorPopup.Count = visitors.Count(visitor => visitor.GetLearnedSkill() == null);
    }

    void SetStories(UserSuccessStory.Difficulty wanted)
    {
        var first = FindInitial(wanted);
        // The list follows the story that was found, not the wish. If another difficulty is wanted
        // but the suggested story is Lite, the banners and toggles show Lite. An event story
        // leaves the wanted difficulty in place.
        difficulty = first is { isEvent: false } ? first.StoryDifficulty : wanted;
        storyList.DestroyChildren();
        banners.Clear();
        foreach (var story in stories.Where(story => !story.isEvent && story.StoryDifficulty == difficulty))
        {
            var banner = bannerOrigin.Copy<StorySelectStoryListItem>(storyList);
            banner.SetStory(story, () => Select(story));
            banners.Add(banner);
        }
        // Guards the assignments below, each of which may trigger the handlers from OnCreated.
        showingDifficulty = true;
        foreach (var (i, toggle) in difficulties.Index()) toggle.IsOn = i == (int)difficulty;
        showingDifficulty = false;
        // Comes last, because Select marks the chosen one among the banners just created.
        Select(first);
    }

    /// <summary>
    /// Makes a story the current one everywhere. With null, the selection and the banner marks are
    /// cleared, while poster, information and party keep what they showed.
    /// </summary>
    void Select(UserSuccessStory? story)
    {
        Manager.SelectedStory.Value = story;
        foreach (var banner in banners) banner.UpdateState(banner.Story == story);
        if (story == null) return;
        poster.Show(story);
        information.SetStory(story);
        party.Show(story);
        (lineUpButton.Interactable, settingsButton.Object.Active) = (story.Playable, !story.FirstPlay);
        StorySession.KnowStory(story.CanBeSkip);
    }

    UserSuccessStory? FindInitial(UserSuccessStory.Difficulty wanted)
    {
        // During the tutorial only its own story is offered, and the suggestion and newly opened
        // stories remain untouched.
        if (!SuccessPreparationTutorialHelper.IsFinished) return Array.Find(stories, story => story.storyId == SharedConstants.I.success.tutorialStoryId);
        int? suggested = suggestedStoryId;
        suggestedStoryId = null;
        // Without a suggestion this finds nothing, since no id equals null.
        if (Array.Find(stories, story => story.storyId == suggested) is { } asked) return asked;
        // Tries a newly opened story, then the current group, then the story started last. The
        // final fallback sorts false before true and takes the last entry: a playable story of the
        // wanted difficulty wins, then a locked one of that difficulty, then a playable one of
        // another. Event stories are left out there.
        return TakeNewStory(wanted) ?? stories.FirstOrDefault(story => story.groupId == Selected?.groupId && (story.isEvent || story.StoryDifficulty == wanted))
            ?? stories.FirstOrDefault(story => story.storyId == Manager.LastStartStoryId && story.StoryDifficulty == wanted)
            ?? stories.Where(story => !story.isEvent).OrderBy(story => story.StoryDifficulty == wanted).ThenBy(story => story.Playable).LastOrDefault();
    }

    // The last run may have unlocked another story.
    UserSuccessStory? TakeNewStory(UserSuccessStory.Difficulty wanted)
    {
        var opened = Player.SuccessStory.NewStoryIds;
        Player.SuccessStory.MarkNewStories();
        int ended = Manager.LastClearStoryId;
        // Reset so that the same finished run isn't announced again; 0 means that no run has ended
        // since.
        Manager.LastClearStoryId = 0;
        // Only stories that require the finished one and have just been opened count. Among them
        // the wanted difficulty comes first, because false sorts before true, then the lowest
        // difficulty, then the lowest id.
        var story = stories.Where(story => ended != 0 && story.requireStoryId == ended && opened.Contains(story.storyId))
            .MinBy(story => (story.StoryDifficulty != wanted, story.StoryDifficulty, story.storyId));
        if (story != null) PassingNote.Show(Localize.I.Format("StoryTrainingNewStory", story.title));
        return story;
    }

    // The difficulty for the story that comes first.
    UserSuccessStory.Difficulty FittingDifficulty()
    {
        // The first playable normal story stands for the group whose difficulties are compared
        // with the team. If none is playable, or nothing fits, Lite is used.
        if (Array.Find(stories, story => story is { isEvent: false, Playable: true }) is not { } first) return UserSuccessStory.Difficulty.Lite;
        int strength = RunStart.NineFor(first.storyId).CalculateTeamGradePoint();
        return Player.SuccessStory.Fitting(first.groupId, strength)?.StoryDifficulty ?? UserSuccessStory.Difficulty.Lite;
    }

    void Go()
    {
        // IsOpen returns true only for a selected, playable story, so Selected can't be null here.
        if (IsOpen()) RunStart.Begin(party.Order, Selected!, party.Helper);
    }

    void OpenLineUp(Visitor? visitor = null)
    {
        if (IsOpen()) TransitionToSuccessOrderCompositionScene(Selected!.storyId, new() { story = Selected, visitor = visitor });
    }

    // The story may have ended while the player was looking at it.
    bool IsOpen()
    {
        if (Selected is { Playable: true }) return true;
        // Closing the dialog starts this scene anew without a suggestion, which loads the stories
        // again.
        DialogUtil.ShowOkDialog(Localize.I.Get("Error"), Localize.I.Get("SuccessNotPlayableBody"), () => ChangeScene(null));
        return false;
    }

    /// The server may have to create the line-up first.
    public static void TransitionToSuccessOrderCompositionScene(int storyId, SuccessOrderCompositionScene.Argument argument,
        SceneOption option = SceneOption.None) =>
        NetworkManager.I.Connect(new(new SuccessOrderTask(storyId),
            new SupportersTask()) { OnSuccess = () => SuccessOrderCompositionScene.ChangeScene(argument, option) });
}
