using Quorvin.Model.Master;

namespace Quorvin;

/// The conditions of a practice match against a sister school.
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
        public PracticeMatchConfigDialog.Argument? LastArgument; // the player's choices
    }
}
