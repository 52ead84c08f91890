/*
 * Edits a private copy of the player's policy note and sends it to the server on submit. SetPolicy
 * carries a note into the toggles, LoadPolicyFromUi carries the toggles back into the note, and
 * Show redraws everything that is derived from it. Leaving goes through
 * TryShowModifyWarningDialog, which compares the copy with the stored note.
 */
using R3;

namespace Quorvin.Scene.OrderFormation.UI;

/// The notes with the team's automatic behavior in a match. Changes apply when the player saves them.
public sealed class PolicyNoteView : Component, IOrderFormationView, IAsksBeforeLeaving
{
    /// <summary>
    /// One press moves the border by 5 in the displayed text, which divides by 100.
    /// </summary>
    const int StaminaBorderUnit = 500;
    /// <summary>
    /// The value at which the gauge is full: a border of 3000 reads 30 and fills 0.3 of it.
    /// </summary>
    const float FullStamina = 10_000;

    [Layout] readonly Toggle autoSubOn = null!, autoSubOff = null!, pickUnregisteredPitcher = null!, forceSafe = null!;

    /// In the order of <see cref="PolicyNote.StealMode"/>.
    [Layout] readonly List<Toggle> stealModes = [];

    [Layout] readonly Button staminaBorderIncreaseButton = null!, staminaBorderDecreaseButton = null!, setDefaultButton = null!, submitButton = null!;
    [Layout] readonly Text staminaBorderText = null!, stealText = null!, othersText = null!, closerText = null!;
    [Layout] readonly Gauge staminaBorderBar = null!;
    [Layout] readonly SceneObject autoSubOptionBase = null!, autoSubOffText = null!;
    [Layout] readonly PolicyNoteBromide pitcher = null!, otherPitcher = null!, closer = null!, runner = null!;

    /// <summary>
    /// The working copy. It differs from the stored note until it is submitted.
    /// </summary>
    PolicyNote note = PolicyNote.DefaultPolicy;
    /// <summary>
    /// While filling is set, changes of the toggles come from the code and not from the player.
    /// </summary>
    bool isOpen, filling;

    static int StaminaBorderMax => SharedConstants.I.policyNote.staminaBorderMax;

    protected override void OnCreated()
    {
        foreach (var toggle in new[] { autoSubOn, autoSubOff, pickUnregisteredPitcher, forceSafe }.Concat(stealModes))
            Own(toggle.Changes.Subscribe(_ => LoadPolicyFromUi()));
        staminaBorderIncreaseButton.OnClick(() => MoveStaminaBorder(StaminaBorderUnit));
        staminaBorderDecreaseButton.OnClick(() => MoveStaminaBorder(-StaminaBorderUnit));
        setDefaultButton.OnOneClick(() => SetPolicy(PolicyNote.DefaultPolicy));
        submitButton.OnOneClick(() => Submit(true));
    }

    public void Enter()
    {
        Get<ViewMovingController>()!.Enter();
        // Entering again while the view is open must not replace unsaved changes with the stored
        // note.
        if (isOpen) return;
        isOpen = true;
        SetPolicy(Player.PolicyNote.Data?.policyNote ?? PolicyNote.DefaultPolicy);
        // A player without a stored note gets the default one saved right away, without a message.
        if (Player.PolicyNote.Data?.policyNote == null) Submit(false);
    }

    public void Exit()
    {
        isOpen = false;
        Get<ViewMovingController>()!.Exit();
    }

    /// Keeps the player's changes.
    public void Reload() => Show();

    /// <summary>
    /// True means that the dialog has taken over and will call afterCheck itself; on false the
    /// caller has to go on. After the answer afterCheck runs in both cases, without waiting for the
    /// save to finish.
    /// </summary>
    public bool TryShowModifyWarningDialog(Action afterCheck)
    {
        if (!CheckModify()) return false;
        OkCancelDialog.ShowYesNoDialog(Localize.I.Get("PolicyNoteViewModifyWarningTitle"),
            Localize.I.Get("PolicyNoteViewModifyWarningDescription")).Subscribe(saves =>
        {
            if (saves) Submit(false);
            afterCheck();
        });
        return true;
    }

    void SetPolicy(PolicyNote policy)
    {
        // Copied so that editing changes neither the stored note nor the shared default.
        note = policy.Copy();
        // Each assignment below can raise a change event. Without the flag, LoadPolicyFromUi would
        // read toggles that are only partly set and write them into the note.
        filling = true;
        (note.autoSub ? autoSubOn : autoSubOff).IsOn = true;
        (pickUnregisteredPitcher.IsOn, forceSafe.IsOn) = (note.pickUnregisteredPitcher, note.forceSafe);
        stealModes[(int)note.ToStealMode()].IsOn = true;
        filling = false;
        Show();
    }

    void LoadPolicyFromUi()
    {
        if (filling) return;
        (note.autoSub, note.pickUnregisteredPitcher, note.forceSafe) = (autoSubOn.IsOn, pickUnregisteredPitcher.IsOn, forceSafe.IsOn);
        var mode = (PolicyNote.StealMode)stealModes.FindIndex(toggle => toggle.IsOn);
        // The mode is computed from the note, so the note's steal settings are only touched when
        // another mode was picked.
        if (mode != note.ToStealMode()) note.SetStealMode(mode);
        Show();
    }

    void MoveStaminaBorder(int step)
    {
        // Steps stop at the limits: 300 minus 500 gives 0.
        note.staminaBorder = Math.Clamp(note.staminaBorder + step, 0, StaminaBorderMax);
        Show();
    }

    void Show()
    {
        staminaBorderText.Value = Localize.I.Format("PolicyNoteStaminaBorder", note.staminaBorder / 100);
        staminaBorderBar.Value = note.staminaBorder / FullStamina;
        staminaBorderIncreaseButton.Interactable = note.staminaBorder < StaminaBorderMax;
        staminaBorderDecreaseButton.Interactable = note.staminaBorder > 0;
        (autoSubOptionBase.Active, autoSubOffText.Active) = (note.autoSub, !note.autoSub);
        // An empty list of allowances gives 0 here, where Max alone would throw.
        stealText.Value = Localize.I.Format($"NotesSteal{note.ToStealMode()}Text",
            SharedConstants.I.policyNote.stealBorderAllowanceValue.DefaultIfEmpty().Max());
        pitcher.Show("pitch-2");
        // Show returns whether the note applies to anybody, which also decides the text below the
        // photo.
        othersText.Key = otherPitcher.Show(note.pickUnregisteredPitcher ? "pitch-2" : "stand") ? "NotesOthersText" : "NotesNoOthers";
        closerText.Key = closer.Show(note.forceSafe ? "pitch-2" : "stand") ? "NotesCloserText" : "NotesNoCloser";
        runner.Show(note.ToStealMode() switch { PolicyNote.StealMode.Positive => "run", PolicyNote.StealMode.Careful => "walk", _ => "stand" });
    }

    /// <summary>
    /// A missing stored note counts as modified, so the first submit isn't skipped.
    /// </summary>
    bool CheckModify() => Player.PolicyNote.Data?.policyNote is not { } stored || !note.IsSame(stored);

    void Submit(bool showSaveNotification)
    {
        // Unchanged notes cause no request.
        if (!CheckModify()) Conclude();
        else NetworkManager.I.Connect(new TaskListInfo(new PolicyNoteUpdateTask(note))
        {
            OnSuccess = () =>
            {
                // The answer may arrive after the view was left; it then neither refills the
                // toggles nor shows a message.
                if (!isOpen) return;
                // Starts again from the stored note, so that the next comparison finds no changes.
                SetPolicy(Player.PolicyNote.Data!.policyNote!);
                Conclude();
            },
        });

        // Saving unchanged notes shows the same message.
        void Conclude()
        {
            if (showSaveNotification) PassingNote.Show(Localize.I.Get("NotesSaved"));
        }
    }
}
