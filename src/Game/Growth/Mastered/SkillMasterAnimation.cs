using Quorvin.Characters;
using Quorvin.Scene.OrivelleAdventure.Logic;
using Character = Quorvin.Model.Master.Character;
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.Scene;

/// She shows a skill that she has learned, with the music turned down.
public sealed class SkillMasterAnimation : Component
{
    [Layout] readonly SkillTitle previousSkill = null!, afterSkill = null!;
    [Layout] readonly Text previousSkillDetail = null!, afterSkillDetail = null!;
    [Layout] readonly SmallFigure figure = null!;
    [Layout] readonly CardFace? card;

    /// The place where she has learned it: another school's ground, or home.
    [Layout] readonly SceneObject bgGround = null!, bgOther = null!;
    [Layout] readonly float fadeBgmVolumeTo = 0.15f, bgmFadeOutTime = 0.3f, bgmFadeInTime = 0.8f;

    DisposableBgmFader? music;

    public Action? OnComplete { get; set; }

    protected override void OnCreated() => Get<AnimationEventOnAction>()!.OnEvent += OnEnd;

    // Restores the music however the animation ends, even if the player leaves early.
    protected override void OnDisabled() => RestoreBgmVolume();

    public void SetSdCharacter(int characterProfileId) =>
        (figure.Person, figure.Motion, figure.Expression) = (PersonIds.Of(characterProfileId), "swing", "serious");

    /// Called by the animation when the skill appears.
    public void Rejoice() => (figure.Motion, figure.Expression) = ("cheer", "laugh");

    public void SetCard(Character row) => card?.Show(row);

    public void SetPreviousSkill(Skill? skill) => Show(previousSkill, previousSkillDetail, skill);

    public void SetAfterSkill(Skill? skill) => Show(afterSkill, afterSkillDetail, skill);

    public void SetAfterSkillDetail(string description) => afterSkillDetail.Value = description;

    public void SetBg(bool participation) => (bgGround.Active, bgOther.Active) = (participation, !participation);

    /// The animation decides what a tap does.
    public void Tap() => Get<Animator>()!.SetTrigger("Tap");

    static void Show(SkillTitle title, Text detail, Skill? skill)
    {
        title.Object.Active = skill != null;
        title.SetSkill(skill);
        detail.Value = skill?.description ?? "";
    }

    void OnEnd(string state)
    {
        if (state == "bgmLow") FadeOutBgmVolume();
        else if (state == "end") OnComplete?.Invoke();
    }

    void FadeOutBgmVolume() => music ??= new(bgmFadeOutTime, fadeBgmVolumeTo, bgmFadeInTime);

    void RestoreBgmVolume()
    {
        music?.Dispose();
        music = null;
    }
}
