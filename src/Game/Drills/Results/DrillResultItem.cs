namespace Quorvin.Scene.Drill;

/// What a drill has done for one of its members, in a few marks.
public sealed class DrillResultItem : Component
{
    [Layout] readonly CharacterListItem characterImage = null!;
    [Layout] readonly Text fullName = null!;
    [Layout] readonly SceneObject levelUpEffect = null!, potentialUpEffect = null!, inbornSkillUpEffect = null!, skillGetEffect = null!, effortUpEffect = null!,
        emptyMessage = null!;
    [Layout] readonly Button detailButton = null!;

    Action? onClickDetail;

    protected override void OnCreated() => detailButton.OnOneClick(() => onClickDetail?.Invoke());

    public void Show(DrillEffect drillEffect, Action onClickDetail)
    {
        this.onClickDetail = onClickDetail;
        if (drillEffect.UserCharacter is not { } girl) return;
        characterImage.SetCharacter(girl, skinOn: true);
        fullName.Value = girl.ProfileMaster?.FullName ?? "";
        var gains = drillEffect.Effects;
        int levels = girl.GetLevelFromTotalExp(girl.exp + gains.OfType<DrillEffectExp>().Sum(gain => gain.AddedExp)) - girl.level;
        levelUpEffect.Active = levels > 0;
        levelUpEffect.InChildren<Text>(inactive: true)!.Value = Localize.I.Format("DrillGainLevel", levels);
        potentialUpEffect.Active = gains.OfType<DrillEffectPotential>().Any();
        inbornSkillUpEffect.Active = gains.OfType<DrillEffectInbornSkill>().Any();
        skillGetEffect.Active = drillEffect.SkillEffects != null || drillEffect.OriginalSkillEffects != null;
        effortUpEffect.Active = gains.Exists(gain => StatusEffort.CheckPlusEffect(girl.StatusEffort, gain));
        detailButton.Object.Active = gains.Count > 0;
        emptyMessage.Active = gains.Count == 0;
    }
}
