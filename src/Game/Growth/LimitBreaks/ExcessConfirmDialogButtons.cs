using System.Numerics;

namespace Quorvin.Scene;

/// One button for each value that limit breaks can raise.
public sealed class ExcessConfirmDialogButtons : Component
{
    [Layout] readonly ExcessStatusButton meetButton = null!, powerButton = null!, agilityButton = null!, defenceButton = null!;

    /// Only for pitchers.
    [Layout] readonly ExcessStatusButton ballSpeedButton = null!, accuracyButton = null!, staminaButton = null!;

    /// The height that is free when the buttons of pitchers are hidden.
    [Layout] readonly float roomOfPitchers;

    readonly Dictionary<ExcessStatusButton, int> codes = [];

    /// The chosen values, in the order of the presses.
    readonly List<int> steps = [];

    /// The player hasn't changed anything yet.
    bool isProposal;

    public Excesses Selected => steps.Aggregate(new Excesses(), (placed, status) => placed.IncrByStatusType(status));

    /// The number of limit breaks to place. One more press moves the oldest.
    public int Count { get; set; }

    public int Missing => Count - steps.Count;

    public event Action? OnChanged;

    Dictionary<string, ExcessStatusButton> Buttons => field ??= new()
    {
        [nameof(Excesses.meet)] = meetButton,
        [nameof(Excesses.power)] = powerButton,
        [nameof(Excesses.agility)] = agilityButton,
        [nameof(Excesses.defence)] = defenceButton,
        [nameof(Excesses.ballSpeed)] = ballSpeedButton,
        [nameof(Excesses.accuracy)] = accuracyButton,
        [nameof(Excesses.stamina)] = staminaButton,
    };

    protected override void OnCreated()
    {
        var types = SharedConstants.I.statusType;
        Bind(meetButton, types.meet);
        Bind(powerButton, types.power);
        Bind(agilityButton, types.agility);
        Bind(defenceButton, types.defence);
        Bind(ballSpeedButton, types.ballSpeed);
        Bind(accuracyButton, types.control);
        Bind(staminaButton, types.stamina);
    }

    void Bind(ExcessStatusButton button, int status)
    {
        codes[button] = status;
        button.Button.OnClick(() => Place(status));
    }

    void Place(int status)
    {
        if (Missing == 0) steps.RemoveAt(0);
        steps.Add(status);
        Change(isProposal: false);
    }

    public void Clear()
    {
        steps.Clear();
        Change(isProposal: false);
    }

    /// Places each limit break where it is worth most.
    public void Propose(Func<Excesses, int> worthOf)
    {
        Clear();
        while (Missing > 0 && OpenStatuses is { Count: > 0 } open) Place(open.MaxBy(status => worthOf(Selected.IncrByStatusType(status))));
        Change(isProposal: true);
    }

    /// The list changes with each press, because a value may reach its maximum.
    List<int> OpenStatuses => [.. from code in codes where code.Key.Object.Active && code.Key.Button.Interactable select code.Value];

    void Change(bool isProposal)
    {
        this.isProposal = isProposal;
        OnChanged?.Invoke();
    }

    public void ShowButtons(Character character, Rect dialog)
    {
        var gains = character.CharacterMaster?.CharacterExcess?.ToParam();
        foreach (var (status, button) in Buttons) button.ExcessValue = gains?[status] ?? 0;
        ballSpeedButton.Object.Active = accuracyButton.Object.Active = staminaButton.Object.Active = character.IsPitcher();
        if (!character.IsPitcher()) dialog.Size -= new Vector2(0, roomOfPitchers);
    }

    public void ShowSteps(Excesses held)
    {
        var (before, added) = (held.ToParam(), Selected.ToParam());
        Show((status, button) => button.SetSteps(before[status], added[status], isProposal));
    }

    public void ShowRedoSteps(Excesses origin)
    {
        var (before, chosen) = (origin.ToParam(), Selected.ToParam());
        Show((status, button) => button.SetRedoSteps(before[status], chosen[status]));
    }

    void Show(Action<string, ExcessStatusButton> write)
    {
        foreach (var (status, button) in Buttons)
        {
            write(status, button);
            button.ToggleEnable(Count > 0);
        }
    }
}
