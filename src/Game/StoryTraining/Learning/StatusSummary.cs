/*
 * Shows one of three groups for a learner: the grades of her skills, her pitcher values or her
 * fielder values. SetLearner fills the texts and images and ends in Switch, which activates a
 * single group. ShowMode is kept between learners, so the same group stays open from girl to girl
 * where it applies.
 */
namespace Quorvin.Success.SkillSelection;

/// The grade of a girl's skills before and after the choice. A button switches to her values.
public sealed class StatusSummary : Component
{
    public enum Mode { SkillStatus, PitcherStatus, FielderStatus }

    [Layout] readonly Text meetText = null!, powerText = null!, agilityText = null!, defenceText = null!;
    [Layout] readonly Text ballSpeedText = null!, accuracyText = null!, staminaText = null!;
    [Layout] readonly Image beforeSkillGradeImage = null!, afterSkillGradeImage = null!;
    [Layout] readonly PostingArrow skillPostingArrow = null!;
    [Layout] readonly SceneObject skillStatusGroup = null!, pitcherStatusGroup = null!, fielderStatusGroup = null!;
    [Layout] readonly Button switchButton = null!;

    /// <summary>
    /// Whether the current girl has pitcher values. SetLearner sets it before it calls Switch,
    /// which depends on it.
    /// </summary>
    bool pitches;

    public Mode ShowMode { get; private set; }

    protected override void OnCreated() => switchButton.OnClick(() => Switch(GetNextMode(ShowMode)));

    /// <summary>
    /// Relies on the order of the enum: skills, pitcher, fielder, then skills again.
    /// </summary>
    public static Mode GetNextMode(Mode mode) => mode is Mode.SkillStatus or Mode.PitcherStatus ? mode + 1 : Mode.SkillStatus;

    public void SetLearner(Learner learner)
    {
        var girl = learner.Character;
        pitches = girl.PitcherStatus != null;
        if (girl.FielderStatus is { } fielder)
            (meetText.Value, powerText.Value, agilityText.Value, defenceText.Value) =
                ($"{fielder.meet}", $"{fielder.power}", $"{fielder.agility}", $"{fielder.defence}");
        // Without pitcher values these texts keep their old content, but Switch doesn't show their
        // group then.
        if (girl.PitcherStatus is { } pitcher)
            (ballSpeedText.Value, accuracyText.Value, staminaText.Value) = ($"{pitcher.ballSpeed}km/h", $"{pitcher.accuracy}", $"{pitcher.stamina}");
        var (before, after) = (learner.GradeBefore, learner.GradeAfter);
        (beforeSkillGradeImage.Picture, afterSkillGradeImage.Picture) = (RankIcon.GetSprite(before), RankIcon.GetSprite(after));
        skillPostingArrow.SetByValue(before, after);
        skillPostingArrow.Object.Active = before != after;
        Switch(ShowMode);
    }

    void Switch(Mode mode)
    {
        // For a girl who doesn't pitch, a press on the skills asks for PitcherStatus and lands on
        // FielderStatus; the next press returns to the skills.
        ShowMode = mode == Mode.PitcherStatus && !pitches ? Mode.FielderStatus : mode;
        skillStatusGroup.Active = ShowMode == Mode.SkillStatus;
        pitcherStatusGroup.Active = ShowMode == Mode.PitcherStatus;
        fielderStatusGroup.Active = ShowMode == Mode.FielderStatus;
    }
}
