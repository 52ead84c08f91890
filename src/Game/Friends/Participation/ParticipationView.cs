/*
 * Shows one practice in whichever stage the player's participation state gives: open to dispatch,
 * under way, or ready to greet. Show is the entry point and sets up the whole view again on each
 * call; the timer's OnReturn calls it again, so the view moves to its last stage without being
 * reopened. The girl and the school come from the argument, but the buttons follow
 * Player.Participation. When a skill can be learned, the Next button leads through ShowSkill to
 * the Finish button; otherwise Finish is there at once.
 */
using System.Collections;
using Quorvin.Characters;
using Quorvin.Scene.Participation;

namespace Quorvin.Scene;

/// One away practice: before she leaves, while she is away, and when she is back.
public sealed class ParticipationView : Component
{
    public const string TitleKey = "Participation";

    /// <summary>
    /// Both the greeting and the skill animation wait on this one state name.
    /// </summary>
    const string PlayedState = "Gone";
    const float LongestAnimation = 4;

    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly CharacterPart characterPart = null!;
    [Layout] readonly FriendshipDisplayItems friendPart = null!;
    [Layout] readonly RewardPart rewardPart = null!;
    [Layout] readonly SkillPart skillPart = null!;
    [Layout] readonly ParticipationButtonGroup buttonGroup = null!;
    [Layout] readonly ReturnTimer returnTimer = null!;
    [Layout] readonly Animator greetAnimation = null!, skillLearnableAnimation = null!;
    [Layout] readonly SmallFigure greetFigure = null!, happyFigure = null!;

    public ParticipationButtonGroup ButtonGroup => buttonGroup;
    public bool RequestFriend => rewardPart.RequestFriend;

    protected override void OnCreated() => returnTimer.OnReturn += () => Show(Player.Participation.Data!.practice!);

    public void Show(Model.Participation participation)
    {
        Object.Active = true;
        commonHeader.SetTitle(TitleKey);
        var (state, character) = (Player.Participation, Player.Character.GetCharacterById(participation.userCharacterId));
        if (character != null) characterPart.SetCharacter(character);
        RefreshFriend(participation.school, character);
        skillPart.Object.Active = false;
        rewardPart.Object.Active = true;
        // Filled now but kept hidden, so that ShowSkill only has to switch the parts over.
        if (character != null && participation.GetLearnedSkill() is { } skill) skillPart.SetSkill(character, skill);
        buttonGroup.DispatchButton.Object.Active = state.Dispatchable;
        // Finish and Next exclude each other here: with Greetable and SkillLearnable both true
        // only Next shows, and ShowSkill swaps it for Finish.
        buttonGroup.FinishButton.Object.Active = state is { Greetable: true, SkillLearnable: false };
        buttonGroup.NextButton.Object.Active = state.SkillLearnable;
        buttonGroup.NextButtonAction = ShowSkill;
        if (!state.Greetable || character == null) return;
        greetFigure.Person = happyFigure.Person = PersonIds.Of(character.CharacterProfileId);
        Run(Greet());
    }

    // A school that this version doesn't know is left out.
    void RefreshFriend(Friendship? school, Character? guest)
    {
        friendPart.Object.Active = school != null;
        if (school != null) friendPart.Set(school, guest);
        // SetReward reads the category and request count of the school before departure, so an
        // unknown school is passed as id 0 with a blank Friendship, not as null.
        rewardPart.SetReward(school?.localId ?? 0, school ?? new());
    }

    void ShowSkill()
    {
        rewardPart.Object.Active = buttonGroup.NextButton.Object.Active = false;
        skillPart.Object.Active = buttonGroup.FinishButton.Object.Active = true;
        Run(Play(skillLearnableAnimation));
    }

    /// <summary>
    /// The happy figure stays hidden until the greeting has played, so the two don't overlap.
    /// </summary>
    IEnumerator Greet()
    {
        happyFigure.Object.Active = false;
        yield return Play(greetAnimation);
        happyFigure.Object.Active = true;
    }

    static IEnumerator Play(Animator animation)
    {
        animation.Object.Active = true;
        yield return animation.WaitFor(PlayedState, LongestAnimation);
        animation.Object.Active = false;
    }
}
