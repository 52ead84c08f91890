using System.Text.Json.Serialization;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Model;

/// The line-up for a training story.
public partial class SuccessOrder
{
    /// A pitcher stays on the mound for the whole story.
    public const int AllTurns = 7;

    [JsonPropertyName("characters")] public List<TeamCharacter> Characters = [];
    [JsonPropertyName("storyId")] public int StoryId;
    [JsonPropertyName("captainId")] public ulong CaptainId;

    /// Of one that was loaded from a set.
    [JsonIgnore] public string OrderName { get; set; } = "";

    /// The story can't be played any more.
    public bool Expired => Player.SuccessStory.ShowableStories.All(story => story.storyId != StoryId);

    public int TeamGradePoint => new SuccessMyOrder(Characters).TeamGradePoint;

    /// Those whom the story asks for stand where it wants them.
    public bool MeetsConditions =>
        Manager.Master.SuccessOrderCondition.CheckCondition(StoryId, place => GetByBattingOrder(place)?.Character?.CharacterProfileId);

    /// The nine of the team, to begin with.
    public static SuccessOrder LinkMatchOrder()
    {
        var starters = Player.Team.Data?.order?.GetStartingMembers().Copies() ?? [];
        if (starters.Find(cell => cell.pitcherTurn > 0) is { } pitcher) pitcher.pitcherTurn = AllTurns;
        return new() { Characters = starters };
    }

    public TeamCharacter? GetByBattingOrder(int battingOrder) => Characters.Find(cell => cell.battingOrder == battingOrder);

    /// One of her cards is in it.
    public bool InOrder(Character character) =>
        character.CharacterMaster is { } card && Characters.Exists(cell => cell.Character?.CharacterMaster?.IsSameGroup(card) == true);

    /// A place for each of the nine. Where somebody is missing, or has gone, it is empty.
    public SuccessOrder CompleteWithDummy()
    {
        Characters = Characters.Completed(SuccessMyOrder.StartingMemberOrderMax);
        return this;
    }

    /// Captains are not compared.
    public bool IsEqual(SuccessOrder? other) => other?.StoryId == StoryId && Characters.TrueForAll(mine =>
        other.Characters.Find(theirs => theirs.battingOrder == mine.battingOrder) is { } theirs
        && (theirs.id, theirs.position, theirs.pitcherTurn) == (mine.id, mine.position, mine.pitcherTurn));
}
