using Quorvin.Model.Master;

namespace Quorvin.TownMap;

/// Shows who has an errand at a place, or when a girl will come. A press leads to her. Over the map, it shows when there is something new to do.
public sealed class ErrandNote : Component
{
    [Layout] readonly Text words = null!;
    [Layout] readonly SceneObject mark = null!, arrow = null!, clock = null!;

    QuestStep? waiting;
    (QuestStep Step, DateTime At)? coming;
    bool isForTown;

    /// Whether this note shows when a girl will come, so that no other clock is needed.
    public bool CountsDown => coming != null && Object.ActiveInTree;

    public Action<QuestStep>? Selected { get; set; }

    protected override void OnCreated()
    {
        Get<Button>().OnOneClick(() => Selected?.Invoke(waiting!));
        EveryFrame(CountDown);
    }

    public void Show(int spotId)
    {
        isForTown = false;
        Show(TownManager.GetErrands(spotId).FirstOrDefault(step => step.location == spotId), spotId);
    }

    /// While a girl is waiting, the pins show it.
    public void ShowForTown()
    {
        isForTown = true;
        if (QuestOracle.GetNowStep().Any(step => step is { SecretStep: false, Valid: true })) Object.Active = false;
        else Show(null, null);
    }

    void Show(QuestStep? waits, int? spotId)
    {
        waiting = waits;
        coming = waiting == null ? TownManager.GetNextErrand(spotId) : null;
        string? note = waiting != null ? Describe(waiting)
            : coming != null ? ""
            : Player.Quest.ValidQuests.Exists(quest => quest is { returns: true, IsDone: true }
                && quest.StartSteps.Exists(step => (spotId ?? step.location) == step.location))
                ? Localize.I.Get("TownDoneToday")
            : null;
        Object.Active = note != null;
        words.Value = note ?? "";
        CountDown();
        arrow.Active = Get<Button>()!.Interactable = waiting != null;
        mark.Active = waiting?.Valid == true; // the mark is hidden if the player can't do the errand yet
        clock.Active = waiting == null;
    }

    // A day in town lasts one hour, so the player's clock would be confusing.
    void CountDown()
    {
        if (coming is not var (next, at)) return;
        double minutes = Math.Max(1, Math.Ceiling((at - TimeManager.Now).TotalMinutes));
        words.Value = Localize.I.Format(isForTown ? "TownNextErrand" : "TownComes", NameIn(next), minutes, next.SpotData?.Title);
    }

    /// Names the girl and her request.
    public static string Describe(QuestStep step) =>
        Localize.I.Format(step.EventType == QuestStep.QuestEventType.MiniGame ? "TownWaitsToBat" : "TownWaits", NameIn(step));

    static string NameIn(QuestStep step) => step.JizoStep ? Localize.I.Get("TownJizo") : step.CharacterProfile!.CardName;
}
