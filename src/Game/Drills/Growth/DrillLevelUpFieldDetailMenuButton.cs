/*
 * Shows one benefit with its title, chance and marks, and reports taps to whoever has set OnClick,
 * so that the owner decides which line is selected.
 */
namespace Quorvin.Scene.Drill;

/// A line with one of a field's benefits.
public sealed class DrillLevelUpFieldDetailMenuButton : Component
{
    [Layout] readonly Text title = null!, raffle = null!;
    [Layout] readonly SceneObject arrow = null!, newMark = null!;

    public DrillMenuButtonResponse MenuButtonResponse { get; private set; } = null!;
    public Action<DrillLevelUpFieldDetailMenuButton>? OnClick { get; set; }

    /// Whether the explanation belongs to this line.
    public bool Selected { set => arrow.Active = value; }

    protected override void OnCreated() => Get<Button>().OnOneClick(() => OnClick?.Invoke(this));

    public void Init(DrillMenuButtonResponse response, bool isNew)
    {
        MenuButtonResponse = response;
        (title.Value, raffle.Value) = (response.Title, response.RaffleDescription);
        newMark.Active = isNew;
        // Lines are reused for other entries, so an arrow from the previous one has to go.
        Selected = false;
    }
}
