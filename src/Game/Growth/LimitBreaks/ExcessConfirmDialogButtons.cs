using System.Numerics;

namespace Quorvin.Scene;

/// One button for each status on which limit breaks can be placed.
public sealed class ExcessConfirmDialogButtons : Component
{
    [Layout] readonly ExcessStatusButton meetButton = null!, powerButton = null!, agilityButton = null!, defenceButton = null!;

    /// Of pitchers only.
    [Layout] readonly ExcessStatusButton ballSpeedButton = null!, accuracyButton = null!, staminaButton = null!;

    /// Hitters leave so much room below.
    [Layout] readonly float roomOfPitchers;

    readonly Dictionary<ExcessStatusButton, int> codes = [];

    /// By status, in the order in which they were placed.
    readonly List<int> steps = [];

    /// The player has changed nothing yet.
    bool isProposal;

    public Excesses Selected => steps.Aggregate(new Excesses(), (placed, status) => placed.IncrByStatusType(status));

    /// So many are to be placed. With one more press the first of them moves.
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

    /// Each where it is worth most.
    public void Propose(Func<Excesses, int> worthOf)
    {
        Clear();
        while (Missing > 0 && OpenStatuses is { Count: > 0 } open) Place(open.MaxBy(status => worthOf(Selected.IncrByStatusType(status))));
        Change(isProposal: true);
    }

    /// Each press may fill one up.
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
