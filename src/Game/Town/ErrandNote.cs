using Quorvin.Model.Master;

namespace Quorvin.TownMap;

/// Says at a place who waits there with an errand, or when somebody comes. A press goes to whoever waits.
public sealed class ErrandNote : Component
{
    [Layout] readonly Text words = null!;
    [Layout] readonly SceneObject mark = null!, arrow = null!, clock = null!;

    QuestStep? waiting;

    public Action<QuestStep>? Selected { get; set; }

    protected override void OnCreated() => Get<Button>().OnOneClick(() => Selected?.Invoke(waiting!));

    public void Show(int spotId)
    {
        waiting = TownManager.GetErrands(spotId).FirstOrDefault(step => step.location == spotId);
        string? note = waiting != null ? Localize.I.Format("TownWaits", NameIn(waiting))
            : TownManager.GetNextErrand(spotId) is var (next, at) ? Localize.I.Format("TownComes", NameIn(next), at)
            : Player.Quest.ValidQuests.Exists(quest => quest is { returns: true, IsDone: true } && quest.StartSteps.Exists(step => step.location == spotId))
                ? Localize.I.Get("TownDoneToday")
            : null;
        Object.Active = note != null;
        words.Value = note ?? "";
        arrow.Active = Get<Button>()!.Interactable = waiting != null;
        mark.Active = waiting?.Valid == true; // who lacks something for it may still look
        clock.Active = waiting == null;
    }

    static string NameIn(QuestStep step) => step.JizoStep ? Localize.I.Get("TownJizo") : step.CharacterProfile!.firstName;
}
