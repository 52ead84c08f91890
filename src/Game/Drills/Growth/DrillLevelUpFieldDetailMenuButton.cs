namespace Quorvin.Scene.Drill;

/// A line of what a field offers.
public sealed class DrillLevelUpFieldDetailMenuButton : Component
{
    [Layout] readonly Text title = null!, raffle = null!;
    [Layout] readonly SceneObject arrow = null!;

    public DrillMenuButtonResponse MenuButtonResponse { get; private set; } = null!;
    public Action<DrillLevelUpFieldDetailMenuButton>? OnClick { get; set; }

    /// Its explanation is the one that is shown.
    public bool Selected { set => arrow.Active = value; }

    protected override void OnCreated() => Get<Button>().OnOneClick(() => OnClick?.Invoke(this));

    public void Init(DrillMenuButtonResponse response)
    {
        MenuButtonResponse = response;
        (title.Value, raffle.Value) = (response.Title, response.RaffleDescription);
        Selected = false;
    }
}
