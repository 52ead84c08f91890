using Quorvin.Model;

namespace Quorvin.Scripts.GameScripts.Network.Task;

/// Starts a practice match against a sister school. The match engine reads <see cref="ApiTask.ResponseText"/>.
public class PracticeMatchTask(PracticeMatchTask.Argument argument) : ApiTask(Get, "/friendships/practice_matches")
{
    public sealed class Argument
    {
        public required Friendship Friend { get; init; }
        public int Weather { get; init; }

        /// The player's team bats first.
        public bool BatFirst { get; init; }

        /// A big lead ends the match from here on.
        public int CalledInning { get; init; }
        public bool TeamSkillAvailability { get; init; }
        public List<int>? TagIdList { get; init; }
    }

    protected override void PrepareRequest()
    {
        AddRequestBody("friendId", argument.Friend.id);
        AddRequestBody("weather", argument.Weather);
        AddRequestBody("calledInning", argument.CalledInning);
        AddRequestBody("batFirst", argument.BatFirst);
        AddRequestBody("teamSkillAvailability", argument.TeamSkillAvailability);
        AddRequestBody("tagIdList", argument.TagIdList);
    }
}
