using Quorvin.Model.Master;

namespace Quorvin.TownMap;

/// Says at a place who waits there with an errand, or when somebody comes. A press goes to whoever waits.
public sealed class ErrandNote : Component
{
    [Layout] readonly Text words = null!;
    [Layout] readonly SceneObject mark = null!, arrow = null!, clock = null!;

    QuestStep? waiting;
    (QuestStep Step, DateTime At)? coming;

    public Action<QuestStep>? Selected { get; set; }

    protected override void OnCreated()
    {
        Get<Button>().OnOneClick(() => Selected?.Invoke(waiting!));
        EveryFrame(CountDown);
    }

    public void Show(int spotId)
    {
        waiting = TownManager.GetErrands(spotId).FirstOrDefault(step => step.location == spotId);
        coming = waiting == null ? TownManager.GetNextErrand(spotId) : null;
        string? note = waiting != null ? Localize.I.Format("TownWaits", NameIn(waiting))
            : coming != null ? ""
            : Player.Quest.ValidQuests.Exists(quest => quest is { returns: true, IsDone: true } && quest.StartSteps.Exists(step => step.location == spotId))
                ? Localize.I.Get("TownDoneToday")
            : null;
        Object.Active = note != null;
        words.Value = note ?? "";
        CountDown();
        arrow.Active = Get<Button>()!.Interactable = waiting != null;
        mark.Active = waiting?.Valid == true; // who lacks something for it may still look
        clock.Active = waiting == null;
    }

    // The town's day is over in an hour, so a time on the player's clock would only puzzle.
    void CountDown()
    {
        if (coming is var (next, at)) words.Value = Localize.I.Format("TownComes", NameIn(next), Math.Max(1, Math.Ceiling((at - TimeManager.Now).TotalMinutes)));
    }

    static string NameIn(QuestStep step) => step.JizoStep ? Localize.I.Get("TownJizo") : step.CharacterProfile!.CardName;
}
