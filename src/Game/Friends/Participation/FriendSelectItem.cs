/*
 * Shows one school in the list and reports a press on it.
 */
namespace Quorvin.Scene.Participation;

/// A school that a girl can visit.
public sealed class FriendSelectItem : Component
{
    [Layout] readonly FriendshipDisplayItems school = null!;
    [Layout] readonly Button selectButton = null!;

    Friendship model = new();
    Action<Friendship>? selectEvent;

    /// <summary>
    /// Registered once and reads the fields at the press, so a reused row reports the school it
    /// shows now.
    /// </summary>
    protected override void OnCreated() => selectButton.OnOneClick(() => selectEvent?.Invoke(model));

    public void Show(Friendship model, Action<Friendship> selectEvent)
    {
        (this.model, this.selectEvent) = (model, selectEvent);
        school.Set(model);
    }
}
