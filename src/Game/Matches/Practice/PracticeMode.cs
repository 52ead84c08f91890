/*
 * Fits practice matches into the match flow that the modes share. Enter registers one instance
 * before the first scene, and the methods then work on the scene argument they are given, keeping
 * no state. The practice data is in argPractice, which PracticeMatchConfigDialog.DoMatch fills in;
 * PlayBall turns it into the task for the match.
 */
using Quorvin.Match;
using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// A match against a sister school, with nothing at stake.
public sealed class PracticeMode() : MatchMode(MatchCommon.MatchType.Practice)
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => MatchModes.Add(new PracticeMode());

    public override bool IsSettled => false;
    public override string NothingFound(MatchResultScene.Argument result) => Localize.I.Get("MatchResultPractice");

    /// <summary>
    /// Names what is absent, or gives null if the match can be played. PlayBall needs both
    /// argPractice and its FriendOrderDetail.
    /// </summary>
    public override string? Missing(MatchConfirmationScene.Argument match) => match.argPractice?.FriendOrderDetail == null ? "arg.friendOrder" : null;

    public override MatchDetailOrder? Opponent(MatchConfirmationScene.Argument match) => match.argPractice?.FriendOrderDetail?.order;

    public override List<CompetitionChallengeTag> TagsOf(MatchConfirmationScene.Argument match) => match.argPractice?.TagList ?? [];

    public override ApiTask PlayBall(MatchConfirmationScene.Argument match)
    {
        // Batting order, weather and called inning come from the detail of the match, so a choice
        // left to chance isn't drawn again here.
        var (practice, detail) = (match.argPractice!, match.argPractice!.FriendOrderDetail!);
        return new PracticeMatchTask(new()
        {
            Friend = practice.Friend!,
            Weather = detail.weather,
            BatFirst = detail.batFirst,
            CalledInning = detail.calledInning,
            TeamSkillAvailability = practice.TeamSkillAvailability,
            TagIdList = practice.TagList.ConvertAll(tag => tag.id),
        });
    }

    public override void GoBack(MatchConfirmationScene.Argument match) => SisterSchoolListScene.ChangeScene();

    public override void Record(MatchResultScene.Argument result) { }

    public override void GoOn(MatchResultScene.Argument result) => SisterSchoolListScene.ChangeScene();

    public override bool OffersRematch(MatchResultScene.Argument result) => true;

    /// Lets the player choose other conditions.
    public override void Rematch(MatchResultScene.Argument result)
    {
        // The choices are in the confirmation scene's argument, not in the result. If none were
        // kept, no dialog opens.
        if (MatchConfirmationScene.ArgumentForRematch?.argPractice?.LastArgument is { } chosen) PracticeMatchConfigDialog.Open(chosen);
    }
}
