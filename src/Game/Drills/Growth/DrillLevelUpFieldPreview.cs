/*
 * Shows one field's name and balloon in the choice of DrillLevelUpField, which sets OnClick and
 * passes its mode to Refresh. Calls switches the parent of both balloons, so hiding them doesn't
 * disturb what Refresh has chosen.
 */
namespace Quorvin.Scene.Drill;

/// A field in the choice, with a balloon when it needs something.
public sealed class DrillLevelUpFieldPreview : Component
{
    [Layout] readonly SceneObject balloons = null!, balloonLevelUp = null!, balloonEffectUp = null!;
    [Layout] readonly Text lvText = null!;

    [Layout] public int DrillFieldId { get; private set; }

    public Action? OnClick { get; set; }

    /// Whether the balloon is visible.
    public bool Calls { set => balloons.Active = value; }

    protected override void OnCreated() => Get<Button>().OnOneClick(() => OnClick?.Invoke());

    public void Refresh(DrillLevelUpField.Mode mode)
    {
        var field = Player.Drill.Get(DrillFieldId)!;
        balloonLevelUp.Active = mode == DrillLevelUpField.Mode.LevelUp && field.IsAffordable;
        // The balloon may have just been hidden, so inactive children have to be searched too.
        balloonLevelUp.InChildren<Text>(inactive: true)!.Value = Localize.I.Format("DrillCanGrow", field.GainByNextLevel);
        balloonEffectUp.Active = mode == DrillLevelUpField.Mode.Boost && !field.IsBoosted();
        lvText.Value = field.NameWithStars;
    }
}
