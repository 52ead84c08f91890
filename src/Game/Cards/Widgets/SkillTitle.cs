using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.GUI;

/// The name plate of a skill. It is drawn at most once per frame, no matter how many values change.
public sealed class SkillTitle : Component
{
    const int MaxSkillTitleLength = 14, ShortSkillTitleLength = 9;

    [Layout] readonly Text titleText = null!, levelText = null!;
    [Layout] readonly Shape baseImage = null!;
    [Layout] readonly Marks talentStarImage = null!, skillStarImage = null!;
    [Layout] readonly SceneObject? exIcon, clouds;
    [Layout] readonly Text? maxIcon;
    [Layout] readonly Visual? mask;

    /// Set where several levels of a skill with the same name may be visible.
    [Layout] readonly bool showsLearnedLevel;

    /// Set where skills can grow or are compared. Elsewhere a number without a label would be confusing.
    [Layout] readonly bool showsLevel = true;

    bool isDirty, isPainted;

    public Skill? Skill { get; private set; }

    /// The skill is a talent.
    public bool Inborn { get; private set; }
    public bool Active { get; private set; } = true;

    public void SetSkill(Skill? skill)
    {
        Skill = skill;
        isDirty = true;
        if (!isPainted) Paint();        // a new plate may be visible before its first late frame
    }

    public void SetSkill(Model.Skill skill)
    {
        Inborn = skill.isInborn;
        SetSkill(skill.SkillMaster);
    }

    public void SetSkill(Match.Data.Skill skill)
    {
        Inborn = skill.isInborn;
        SetSkill(skill.SkillMaster);
    }

    public void SetMask(bool on)
    {
        mask?.Object.Active = on;
        mask?.Target = false;
    }

    // A copy of a finished plate needs no drawing.
    protected override void OnCreated() => isDirty |= titleText.Value == "";

    protected override void OnLateFrame()
    {
        if (isDirty) Paint();
    }

    void Paint()
    {
        (isDirty, isPainted) = (false, true);
        titleText.Value = Skill == null ? "" : Shortened(Skill.title);
        levelText.Value = $"{Skill?.level}";
        bool isEx = Skill is { ExSkill: true };
        bool isMax = Inborn && Skill is { ExSkill: false, isWorry: false } && Skill.level == Master.Skill.GetMaxLevelInTree(Skill.skillTreeId);
        exIcon?.Active = isEx;
        maxIcon?.Object.Active = isMax;
        levelText.Object.Active = showsLevel && (Inborn || showsLearnedLevel && Skill?.HasLevels == true) && Skill is { isWorry: false }
            && !(isEx && exIcon != null)
            && !(isMax && maxIcon != null);
        talentStarImage.Object.Active = Skill != null && Inborn;
        skillStarImage.Object.Active = Skill != null && !Inborn;
        string kind = KindOf(Skill);
        baseImage.Fill = Fill.Parse($"gradient.skill{kind}");
        baseImage.Border = Line.Parse(kind == "Ex" ? "2.5:accent.500" : "1.5:white/50");
        clouds?.Active = kind == "Sky";
        bool bright = kind is "Fame" or "Gold";
        titleText.Color = levelText.Color = Theme.Color(bright ? "ink.text" : "white");
        maxIcon?.Color = Theme.Color(bright ? "ink.text" : "ink.textAccentOnDark");
        talentStarImage.On = Theme.Color(bright ? "ink.text" : "accent.300");
        skillStarImage.On = Theme.Color(bright ? "ink.text" : "white");
        baseImage.Color = Theme.Color(Active ? "white" : "#808080");
    }

    static string KindOf(Skill? skill) => skill switch
    {
        { isWorry: true } => "Worry",
        { HallOfFameSkill: true } => "Fame",
        { ExSkill: true } => "Ex",
        { HeavenSkill: true } => "Sky",
        { CaptainSkill: true } => "Captain",
        { EnemySkill: true } => "Rival",
        { GoldSkill: true } => "Gold",
        { RareSkill: true } => "Rare",
        _ => "Normal",
    };

    // Latin letters are narrow enough without shortening.
    static string Shortened(string title) =>
        title.Length < MaxSkillTitleLength || !title.Any(StringExtension.IsJapanese) ? title : title[..ShortSkillTitleLength] + "...";
}
