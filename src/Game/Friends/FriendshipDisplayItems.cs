namespace Quorvin.GUI;

/// Who leads another school, and what else a layout wants to know of it: such as what a guest can learn.
public sealed class FriendshipDisplayItems : Component
{
    /// Skills that are named of all that a school teaches.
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

    /// <param name="guest">Where the subject of the school doesn't suit her, she learns something else.</param>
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
