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

    public Excesses Selected { get; private set; } = new();

    /// There is only one to place: it moves to whatever is pressed.
    public bool IsSingle { get; set; }

    /// What one more press could make of them.
    public IEnumerable<Excesses> NextSteps => codes.Where(button => button.Key.Object.Active && button.Key.Button.Interactable)
        .Select(button => Selected.IncrByStatusType(button.Value));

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
        button.Button.OnClick(() => Select((IsSingle ? new() : Selected).IncrByStatusType(status)));
    }

    public void Select(Excesses selected)
    {
        Selected = selected;
        OnChanged?.Invoke();
    }

    public void Clear() => Select(new());

    public void ShowButtons(Character character, Rect dialog)
    {
        var gains = character.CharacterMaster?.CharacterExcess?.ToParam();
        foreach (var (status, button) in Buttons) button.ExcessValue = gains?[status] ?? 0;
        ballSpeedButton.Object.Active = accuracyButton.Object.Active = staminaButton.Object.Active = character.IsPitcher();
        if (!character.IsPitcher()) dialog.Size -= new Vector2(0, roomOfPitchers);
    }

    /// <param name="canSelect">Some are still to be placed.</param>
    public void ShowSteps(Excesses held, bool canSelect)
    {
        var (before, added) = (held.ToParam(), Selected.ToParam());
        Show((status, button) => button.SetSteps(before[status], added[status]), canSelect || IsSingle);
    }

    public void ShowRedoSteps(Excesses origin, bool canSelect)
    {
        var (before, chosen) = (origin.ToParam(), Selected.ToParam());
        Show((status, button) => button.SetRedoSteps(before[status], chosen[status]), canSelect);
    }

    void Show(Action<string, ExcessStatusButton> write, bool canSelect)
    {
        foreach (var (status, button) in Buttons)
        {
            write(status, button);
            button.ToggleEnable(canSelect);
        }
    }
}
