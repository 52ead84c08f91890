/*
 * Joins another player's card with its owner and practice, and presents it as a supporter.
 */
namespace Quorvin.Model;

/// A card of another school that practices here.
public class Visitor
{
    public Friendship? user;
    public Participation? practice;
    /// <summary>
    /// An assigned card passes through OfAnotherPlayer before it is stored.
    /// </summary>
    public Character? userCharacter { get; set => field = value?.OfAnotherPlayer(); }

    public Master.Skill? GetLearnedSkill() => practice?.GetLearnedSkill();

    /// <summary>
    /// Without a user the id is 0, the name empty and isFriend false.
    /// </summary>
    public Supporter ToSupporter() => new()
    {
        id = user?.id ?? 0,
        fullName = user?.name ?? "",
        isFriend = user?.Category == Friendship.FriendCategory.Friend,
        isVisitor = true,
        supportCharacter = userCharacter,
    };
}
