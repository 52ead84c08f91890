/*
 * Checks how the parts of Player keep, announce and forget what the server sends. They are static
 * and shared, so each test opens a school and clears or fills the parts it needs. The tests then
 * set data one or more times and compare what watchers, stacks or the list of new cards make of
 * it.
 */
using R3;

namespace Quorvin.Model;

public class PlayerDataTests
{
    [Fact]
    public void Watchers_hear_of_new_objects_and_on_request_of_old_ones()
    {
        School.Open();
        // Starts from null, so that the first thing heard is the "-" that subscribing itself
        // brings.
        Player.User.Clear();
        var heard = new List<string>();
        using var _ = Player.User.AsObservable().Subscribe(data => heard.Add(data?.user?.fullName ?? "-"));
        var user = new PlayerUser { user = new() { fullName = "A" } };
        Player.User.Set(user);
        Player.User.Set(user);
        Player.User.Set(user, forceNotify: true);
        Player.Clear();
        Player.Clear();
        // Setting the same object again is silent unless forced, and so is clearing what is
        // already empty: five calls after subscribing bring three messages.
        Assert.Equal(["-", "A", "A", "-"], heard);
    }

    [Fact]
    public void Another_school_finds_nothing_of_the_old_one()
    {
        School.Open();
        Player.MaterialCharacter.Set(new() { materials = [new() { id = 1, characterId = 2000011, amount = 3 }] });
        Player.MaterialCharacter.Set(new() { materials = [] });
        Assert.Equal(3, Player.MaterialCharacter.Data!.materials!.Single().amount); // counted by the client itself
        Player.Warehouses.Count = 3;
        Player.Clear();
        Assert.Equal(0, Player.Warehouses.Count);
        // After Clear the lists are empty rather than null, and adding a card without loaded data
        // is ignored, not kept for the next school.
        Assert.Empty(Player.MaterialCharacter.Materials);
        Assert.Empty(Player.Character.Characters);
        Player.MaterialCharacter.Add(2000011, 1);
        Assert.Empty(Player.MaterialCharacter.Materials);
    }

    /// The game adds the first card of a kind by itself, without knowing its number yet.
    [Fact]
    public void A_stack_that_the_server_tells_of_is_held_once()
    {
        School.Open();
        Player.MaterialCharacter.Set(new() { materials = [] });
        Player.MaterialCharacter.Add(2000011, 1);
        Player.MaterialCharacter.Replace(new() { id = 7, characterId = 2000011, amount = 2 });
        // The stack is found by characterId, as the one added here has no id yet. The server's
        // amount replaces the 1 and isn't added to it, so 2 is right and 3 would be wrong.
        Assert.Equal([(7UL, 2)], Player.MaterialCharacter.Materials.Select(stack => (stack.id, stack.amount)));
    }

    [Fact]
    public void Cards_that_come_later_are_new_until_they_grow()
    {
        School.Open();
        PlayerCharacter.newCharacter.Reset();
        Character[] cards = [new() { id = 12 }, new() { id = 34 }, new() { id = 56 }];
        Player.Character.Clear();
        Player.Character.Set(new() { characters = [cards[0]] });
        // The first set after Clear is what the player already owns, so nothing is new. Only cards
        // missing from an earlier set are marked.
        Assert.Empty(PlayerCharacter.newCharacter.CharacterIds());
        Player.Character.Set(new() { characters = [.. cards] });
        Assert.Equal([34UL, 56UL], PlayerCharacter.newCharacter.CharacterIds());
        Player.Character.Update([cards[1]]);     // she was trained
        Assert.Equal([56UL], PlayerCharacter.newCharacter.CharacterIds());
        // The list is read from the stored text each time, and parts that are empty or no number
        // are skipped.
        PrefUtil.SetString("PlayerCharacter.New.NewCharacterId", "12,,x,34");
        Assert.Equal([12UL, 34UL], PlayerCharacter.newCharacter.CharacterIds());
    }
}
