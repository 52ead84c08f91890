using Quorvin.Model.Master;

namespace Quorvin;

/// What is agreed with a sister school before a practice match.
public static class PracticeParts
{
    extension(MatchConfirmationScene.Argument match)
    {
        public ArgPractice? argPractice { get => match.Part<ArgPractice>(); set => match.Keep(value); }
    }

    public sealed class ArgPractice
    {
        public Friendship? Friend;
        public MatchDetail? FriendOrderDetail;
        public bool TeamSkillAvailability;
        public List<CompetitionChallengeTag> TagList = [];
        public PracticeMatchConfigDialog.Argument? LastArgument; // what the player had chosen
    }
}
