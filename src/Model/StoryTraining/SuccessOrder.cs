using System.Text.Json.Serialization;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Model;

/// The line-up for a training story.
public partial class SuccessOrder
{
    /// Pitchers have all roles for the whole story.
    public const int AllTurns = 7;

    [JsonPropertyName("characters")] public List<TeamCharacter> Characters = [];
    [JsonPropertyName("storyId")] public int StoryId;
    [JsonPropertyName("captainId")] public ulong CaptainId;

    /// The name of the saved set from which it was loaded.
    [JsonIgnore] public string OrderName { get; set; } = "";

    /// The story is no longer available.
    public bool Expired => Player.SuccessStory.ShowableStories.All(story => story.storyId != StoryId);

    public int TeamGradePoint => new SuccessMyOrder(Characters).TeamGradePoint;

    /// The girls that the story requires are in their places.
    public bool MeetsConditions =>
        Manager.Master.SuccessOrderCondition.CheckCondition(StoryId, place => GetByBattingOrder(place)?.Character?.CharacterProfileId);

    /// The default is the nine of the team.
    public static SuccessOrder LinkMatchOrder()
    {
        var starters = Player.Team.Data?.order?.GetStartingMembers().Copies() ?? [];
        if (starters.Find(cell => cell.pitcherTurn > 0) is { } pitcher) pitcher.pitcherTurn = AllTurns;
        return new() { Characters = starters };
    }

    public TeamCharacter? GetByBattingOrder(int battingOrder) => Characters.Find(cell => cell.battingOrder == battingOrder);

    /// Contains one of her cards.
    public bool InOrder(Character character) =>
        character.CharacterMaster is { } card && Characters.Exists(cell => cell.Character?.CharacterMaster?.IsSameGroup(card) == true);

    /// Adds empty entries for missing girls, so that there are nine.
    public SuccessOrder CompleteWithDummy()
    {
        Characters = Characters.Completed(SuccessMyOrder.StartingMemberOrderMax);
        return this;
    }

    /// Captains are ignored.
    public bool IsEqual(SuccessOrder? other) => other?.StoryId == StoryId && Characters.TrueForAll(mine =>
        other.Characters.Find(theirs => theirs.battingOrder == mine.battingOrder) is { } theirs
        && (theirs.id, theirs.position, theirs.pitcherTurn) == (mine.id, mine.position, mine.pitcherTurn));
}
