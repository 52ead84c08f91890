namespace Quorvin.Scene.Drill;

/// A field to choose, and whether it needs anything.
public sealed class DrillLevelUpFieldPreview : Component
{
    [Layout] readonly SceneObject ballonLevelUp = null!, ballonEffectUp = null!;
    [Layout] readonly Text lvText = null!;

    [Layout] public int DrillFieldId { get; private set; }

    public Action? OnClick { get; set; }

    protected override void OnCreated() => Get<Button>().OnOneClick(() => OnClick?.Invoke());

    public void Refresh(DrillLevelUpField.Mode mode)
    {
        var field = Player.Drill.Get(DrillFieldId)!;
        ballonLevelUp.Active = mode == DrillLevelUpField.Mode.LevelUp && field.IsLevelupable();
        ballonEffectUp.Active = mode == DrillLevelUpField.Mode.Boost && !field.IsBoosted();
        lvText.Value = Localize.I.Format($"DrillLevelUpFieldPreviewText{DrillFieldId}", field.level);
    }
}
