namespace Quorvin.GUI;

/// The captain of another school, and other data that a layout may show, such as what a guest can learn there.
public sealed class FriendshipDisplayItems : Component
{
    /// How many of a school's skills are named as examples.
    const int Examples = 2;

    /// For everything, batting, running and fielding, pitching.
    static readonly string[] PolicyIcons = ["ui/icons/team", "ui/icons/bat", "ui/icons/shoe", "ui/icons/pitch"];

    [Layout] readonly Text schoolName = null!, schoolArea = null!, name = null!;
    [Layout] readonly Text? coachingPower, policyName, lessons;
    [Layout] readonly Image? policyLabel;
    [Layout] readonly SceneObject? friendLabel;
    [Layout] readonly Image crest = null!;
    [Layout] readonly CharacterListItem characterIcon = null!;
    [Layout] readonly EpithetDisplay? epithet;

    /// <param name="guest">The girl to send. If the school's subject doesn't suit her, what she learns instead is shown.</param>
    public void Set(Friendship friendship, Character? guest = null)
    {
        bool isTaught = guest == null || friendship.Suits(guest);
        schoolName.Value = friendship.SchoolNameWithSuffix;
        schoolArea.Value = Master.Local.Get(friendship.localId)?.title ?? "";
        name.Value = friendship.name;
        coachingPower?.Value = $"{friendship.coachingPower}%";
        policyName?.Value = isTaught ? Localize.I.Get($"UsherPolicy{friendship.usherPolicy}") : "";
        policyLabel?.Picture = isTaught && PolicyIcons.ElementAtOrDefault(friendship.usherPolicy) is { } icon ? Picture.Find(icon) : null;
        string[] skills = lessons == null ? [] : [.. AwayLessons.Examples(AwayLessons.For(friendship.usherPolicy, guest)).Select(skill => skill.title)];
        lessons?.Value = Localize.I.Format(skills.Length > Examples ? "ParticipationLessons" : "ParticipationLessonsAll",
            Localize.I.List(skills.Take(Examples)));
        friendLabel?.Active = friendship.Category == Friendship.FriendCategory.Friend
            || Player.Friendship.AllFriends.Exists(friend => friend.id == friendship.id);
        crest.Picture = Crests.Of(friendship.schoolName, friendship.leaderCharacter?.uniform);
        characterIcon.SetCharacter(friendship.leaderCharacter, skinOn: true);
        epithet?.SetEpithet(friendship.epithetId);
        epithet?.Object.Active = friendship.epithetId != 0;
    }
}
