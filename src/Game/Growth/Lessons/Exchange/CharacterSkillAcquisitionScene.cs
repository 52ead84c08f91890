/*
 * Leads through three steps of which one is visible at a time: selection, confirmation and result.
 * SelectionStep reports a lesson and a girl to Begin, which either starts Teaching directly or
 * opens the ConfirmationStep. Both ways end in ShowResult, and ShowSelection starts over with a
 * fresh list.
 */
using Quorvin.Scene.CharacterSkillAcquisition;

namespace Quorvin.Scene;

/// All available lessons for the whole club.
[TipsTag("common")]
[SceneManifest("CharacterSkillAcquisition", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class CharacterSkillAcquisitionScene : SceneBase<CharacterSkillAcquisitionScene>
{
    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly SelectionStep selection = null!;
    [Layout] readonly ConfirmationStep confirmation = null!;
    [Layout] readonly SceneObject result = null!;
    [Layout] readonly LessonResult lessonResult = null!;
    [Layout] readonly Button skillAcquisition = null!;

    /// <summary>
    /// Registers the place "lessons" before the first scene; the jump goes through
    /// RequestBeforeChangeScene, so the scene changes only when that call runs the callback.
    /// </summary>
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => Places.Add(new("lessons", _ => CharacterTrainingScene.RequestBeforeChangeScene(() => ChangeScene())));

    protected override void SceneStart()
    {
        selection.OnSubmit = Begin;
        confirmation.OnLearned = ShowResult;
        skillAcquisition.OnOneClick(ShowSelection);
        ShowSelection();
    }

    /// The player has to answer a question only if the girl has no free slot.
    void Begin(CandidateSkill candidate, Character character)
    {
        var lesson = new Lesson(character, candidate.Skill);
        var (lower, learned) = (lesson.Lower, lesson.Learned);
        // An active result needs no choice from the player, so the confirmation step is skipped,
        // and the result shows the same lower and learned skills that were given to Teaching.
        if (learned.active)
        {
            Teaching.Begin(character, lower, learned, before => ShowResult(before, character, lower, learned));
            return;
        }
        Show(confirmation.Object, "CharacterSkillAcquisitionConfirmation");
        confirmation.Show(character, candidate.Skill);
    }

    void ShowSelection()
    {
        Show(selection.Object, "CharacterSkillAcquisitionSelection");
        selection.SetCandidate();
    }

    void ShowResult(Character before, Character character, Skill? removed, Skill learned)
    {
        Show(result, "CharacterSkillAcquisitionResult");
        lessonResult.Show(before, character, removed, learned);
    }

    void Show(SceneObject step, string titleKey)
    {
        foreach (var other in new[] { selection.Object, confirmation.Object, result }) other.Active = other == step;
        commonHeader.SetTitle(titleKey);
    }

    public override void SceneBackKeyDelegate()
    {
        // Back from the confirmation keeps the list and the choice, as SetCandidate isn't called;
        // back from the result rebuilds both, since a lesson was taken in between.
        if (confirmation.Object.Active) Show(selection.Object, "CharacterSkillAcquisitionSelection");
        else if (result.Active) ShowSelection();
        else base.SceneBackKeyDelegate();
    }
}
