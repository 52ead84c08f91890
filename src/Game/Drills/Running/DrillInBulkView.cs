/*
 * Runs the drills of all fields together. ShowItems fills the items with running drills or
 * recommended girls, and the buttons and bulk actions then go by what the items hold, so it has to
 * come first. Ending drills leads through the result view, whose answer decides whether the panel
 * opens for a new choice or the next drills start. Each action covers only the items whose state
 * allows it.
 */
namespace Quorvin.Scene.Drill;

/// All fields at once: starts, stops or ends every drill that can be.
public sealed class DrillInBulkView : DrillPanel
{
    [Layout] readonly List<DrillInBulkItem> drillInBulkItems = [];
    [Layout] readonly Button stopButton = null!, finishButton = null!, recommendButton = null!, startButton = null!, closeButton = null!;

    /// Whether any drill has ended.
    public static bool SomeAreBack => Player.Drill.Data!.drillFields.Exists(place => place.drill is { Started: true, Completed: true });

    protected override void OnCreated()
    {
        closeButton.OnOneClick(Back);
        stopButton.OnOneClick(CancelBulk);
        finishButton.OnOneClick(FinishBulk);
        startButton.OnOneClick(StartInBulk);
        recommendButton.OnOneClick(() => ShowItems(isAnew: true));
    }

    public override void Back() => Exit(turnOff: true);

    public void Show(bool isAnew = false)
    {
        Enter();
        ShowItems(isAnew);
    }

    /// Takes all results and starts the next drills with one press. The panel opens only when the player has to decide something.
    public void SendOut()
    {
        // The panel may still be closed here, so the items are filled before they are asked for
        // their state.
        ShowItems();
        // Only completed drills are collected, not those that could be ended early for less.
        // StartInBulk is passed on to run after the results, when these fields are free again.
        if (SomeAreBack) Collect(drillInBulkItems.FindAll(item => item.IsStarted && item.Drill.Completed), StartInBulk);
        else if (drillInBulkItems.Exists(item => item.CanStart)) StartInBulk();
        else Show();
    }

    /// <param name="isAnew">Ignores the last members, who otherwise practice again if they can.</param>
    void ShowItems(bool isAnew = false)
    {
        var recommended = Player.Drill.RecommendCharacters(isAnew ? null : Screen.FieldView.LastMembers);
        foreach (var item in drillInBulkItems)
        {
            var members = recommended.GetValueOrDefault(item.DrillFieldId, []);
            var pair = isAnew ? null : Screen.FieldView.DrillCharactersCacheDic.GetValueOrDefault(item.DrillFieldId)?.BuddyProfileIds;
            // The last pair is kept only if both girls are among the members: [3, 8] is dropped
            // when 8 is missing, and the item then pairs girls itself. An empty pair passes the
            // test and stays empty, so girls who practiced without a pair do so again.
            item.Show(members, pair?.TrueForAll(girl => members.Exists(member => member.CharacterProfileId == girl)) == true ? pair : null, SetButtons);
        }
        SetButtons();
    }

    /// <summary>
    /// Items also call this when their drill may be ended, since the field then moves from the stop
    /// button to the finish button.
    /// </summary>
    void SetButtons()
    {
        stopButton.Object.Active = drillInBulkItems.Exists(item => item.IsStarted && !item.IsFinished);
        finishButton.Object.Active = drillInBulkItems.Exists(item => item.IsFinished);
        startButton.Object.Active = recommendButton.Object.Active = drillInBulkItems.Exists(item => !item.IsStarted);
        startButton.OpenUnless(drillInBulkItems.Exists(item => item.CanStart) ? null : "DrillNobodyFree");
    }

    // When the server refuses one drill, those before it still start.
    void StartInBulk()
    {
        var ready = drillInBulkItems.FindAll(item => item.CanStart);
        // After collecting, there may be nobody to send out, and then no request is made.
        if (ready.Count == 0) return;
        List<ApiTask> tasks =
        [
            .. ready.Select(item => new DrillStartTask(item.DrillFieldId, item.Characters.ConvertAll(member => member.Id), item.BuddyProfileIdList)),
            .. DrillFieldView.Favour(drillInBulkItems.SelectMany(item => item.Characters)),
        ];
        NetworkManager.I.Connect(new(tasks)
        {
            OnSuccess = () =>
            {
                Screen.RefreshPreview();
                // SendOut can start drills without opening the panel, and then there is nothing to
                // close.
                if (Object.Active) Back();
            },
        });
    }

    void CancelBulk() => OkCancelDialog.Ask(DrillFieldView.Question("DrillBulkCancelConfirm"), agreed =>
    {
        // Chosen only after the answer, because a drill may have finished while the question was
        // open.
        var running = drillInBulkItems.FindAll(item => item.IsStarted && !item.IsFinished);
        if (!agreed || running.Count == 0) return;
        // Remembers members and pair before the drills are cancelled, so that ShowAnew can suggest
        // the same girls again.
        running.ForEach(item => Screen.FieldView.SetDrillCharactersCache(item.DrillFieldId, item.Drill));
        List<ApiTask> tasks = [.. running.Select(item => new DrillCancelTask(item.DrillFieldId))];
        NetworkManager.I.Connect(new(tasks) { OnSuccess = ShowAnew });
    });

    void FinishBulk()
    {
        var finished = drillInBulkItems.FindAll(item => item.IsFinished);
        // A single drill that would still bring more is enough to ask first.
        if (finished.TrueForAll(item => item.Drill.Completed)) Collect(finished);
        else OkCancelDialog.Ask(DrillFieldView.Question("DrillBulkFinishConfirm"), agreed =>
        {
            if (agreed) Collect(finished);
        });
    }

    /// <summary>
    /// The result view answers null to go on, which runs the next step if there is one. A list,
    /// even an empty one, means that the player wants to choose, so the panel opens with fresh
    /// suggestions.
    /// </summary>
    void Collect(List<DrillInBulkItem> finished, Action? then = null) =>
        Screen.ResultView.Show(finished.ConvertAll(item => item.DrillFieldId), isBulk: true, members =>
        {
            // Has to come before the next step, which would otherwise still find the ended drills
            // in the items and skip their fields.
            ShowAnew();
            if (members != null) Show(isAnew: true);
            else then?.Invoke();
        }, goesOn: then != null);

    void ShowAnew()
    {
        Screen.RefreshPreview();
        ShowItems();
    }
}
