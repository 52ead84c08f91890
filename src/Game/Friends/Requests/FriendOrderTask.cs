/*
 * Requests a sister school's team by its id and the team skill setting, then completes the
 * answered match from the same argument.
 */
using Quorvin.Model;

namespace Quorvin.Scripts.GameScripts.Network.Task;

/// The team of a sister school, for a practice match as the player wants it.
public class FriendOrderTask(PracticeMatchTask.Argument argument) : ApiTask<MatchDetail>(Get, "/friendships/friend_order")
{
    public MatchDetail? FriendOrder => Answer;

    protected override void PrepareRequest()
    {
        AddRequestBody("friendId", argument.Friend.id);
        AddRequestBody("teamSkillAvailability", argument.TeamSkillAvailability);
    }

    /// <summary>
    /// Weather, batting order and called inning aren't part of this request, so they are written
    /// into the answer here; without an answer nothing is changed.
    /// </summary>
    protected override void UpdateModel()
    {
        if (Answer is not { } match) return;
        (match.weather, match.batFirst, match.calledInning) = (argument.Weather, argument.BatFirst, argument.CalledInning);
        (match.resourceAmount, match.orivelleStairsGameStageRequireResourceId) = (0, 0);
        (match.schoolName, match.schoolSuffix) = (argument.Friend.schoolName, argument.Friend.schoolSuffix);
        match.stadiumId = SharedConstants.I.match.stadiums.ownSchool;
    }
}
