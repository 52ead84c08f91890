using Quorvin.Skit;
using Quorvin.TownMap;
using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.Dialog;

/// Plays a skit and answers at its end. There is no answer if the player leaves early.
public sealed class SkitDialog : DialogBase<SkitDialog, SkitDialog.Argument, int?>
{
    public sealed record Argument(int SkitId)
    {
        public int QuestId { get; init; }

        /// For the log.
        public string SpotName { get; init; } = "";
        public TimePeriod TimePeriod { get; init; }

        /// The clothes that the girls wore on the previous screen.
        public string? Outfit { get; init; }
        public BackgroundTimeSlot Sky { get; init; } = BackgroundTimeSlot.Daylight;

        /// The skit is being replayed and isn't logged again.
        public bool IgnoreLogStore { get; init; }
    }

    [Layout] readonly SkitController skit = null!;
    [Layout] readonly SkitLogView skitLogView = null!;
    [Layout] readonly Button logButton = null!;

    Argument argument = null!;

    public override void Load()
    {
        skit.OnComplete += Complete;
        logButton.OnOneClick(() => skitLogView.ShowCurrent(Log, skit.Heard));
    }

    public override void Show(Argument argument)
    {
        this.argument = argument;
        logButton.Object.Active = !argument.IgnoreLogStore;
        skit.Sky = argument.Sky;
        if (argument.Outfit is { } outfit) skit.Dress(outfit);
        skit.PlaySkit(argument.SkitId);
    }

    SkitLogStore.SkitLog Log => new()
    {
        id = argument.SkitId,
        title = Player.Quest.GetById(argument.QuestId, force: true)?.Title ?? "DebugMode",
        spotName = argument.SpotName,
        timePeriod = argument.TimePeriod,
        selectedOptions = [.. skit.SelectedOptionIds],
    };

    void Complete()
    {
        if (!argument.IgnoreLogStore) SkitLogStore.Add(Log);
        Close(0);
    }

    protected override void OnBackEvent()
    {
        if (skitLogView.Object.Active) skitLogView.Hide();
        else base.OnBackEvent();
    }
}
