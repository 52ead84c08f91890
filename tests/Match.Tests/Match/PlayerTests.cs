/*
 * Builds players from Lua tables like those of a running match and checks what PlayerBase makes of
 * them: which skills light up, what a copy keeps and how the member of the order is found. A
 * Scorebook supplies the team and the game behind Context, and OnField writes a table for the
 * first card into the script host. The Lua functions for the bench are defined before any player
 * is built.
 */
using Quorvin.Match.Data;
using Quorvin.Model;
using Quorvin.Scripting;
using LuaCharacter = Quorvin.Match.NeoLogic.LuaData.Character;

namespace Quorvin.Match;

public sealed class PlayerTests
{
    const int Talent = 30011; // the first card has this talent from the start

    readonly Scorebook book = new();
    readonly ScriptHost scripts = new(_ => null);
    /// <summary>
    /// Field initialisers run from top to bottom, so this list is read after Scorebook has opened
    /// the school.
    /// </summary>
    readonly Character card = Player.Character.Characters[0];

    public PlayerTests()
    {
        Player.TutorialProgress.Set(new() { finished = true });
        LuaHelper.Script.Run("""
            function PlayerActiveBenchSkill() return true end
            function PlayerActiveBenchCount() return 1 end
            """);
    }

    /// <summary>
    /// Each call replaces the global table with a new one; players made from an earlier table keep
    /// that one. The text in firing becomes the list that triggeredSkill returns.
    /// </summary>
    LuaCharacter OnField(int battingOrder, string firing)
    {
        scripts.Run($$"""
            who = { id = {{card.id}}, characterId = {{card.characterId}}, battingOrder = {{battingOrder}}, position = 3, skinCharacterId = 0, condition = { value = 5 },
                skills = { {id=30011,granted=false} }, triggeredSkill = function() return { {{firing}} } end, passiveSkills = function() return {} end }
            """);
        return new(scripts.Globals.Child("who"));
    }

    /// <summary>
    /// Writes "30011+" for a skill that is lit and "30011-" for one that isn't, in the order of the
    /// list.
    /// </summary>
    static string Shown(PlayerBase player) => string.Join(' ', player.CurrentTriggeredSkills.Select(skill => $"{skill.id}{(skill.inActive ? "-" : "+")}"));

    [Theory]
    [InlineData(1, "30011", "30011+ 30011-")]
    [InlineData(1, "30011,30011", "30011+ 30011+")]
    [InlineData(10, "30011", "30011+ 30011-")] // the bench lends the skills of one player
    [InlineData(11, "30011", "30011- 30011-")]
    public void Of_two_equal_skills_one_firing_lights_up_the_first(int battingOrder, string firing, string shown)
    {
        // Leaves the card with just the talent, then adds a second skill of the same id, so two
        // entries compete for each firing.
        card.AllSkills.RemoveAll(skill => skill.skillId != Talent);
        card.AllSkills.Add(new() { skillId = Talent, active = true });
        Assert.Equal(shown, Shown(new(OnField(battingOrder, firing), false)));
    }

    [Fact]
    public void A_copy_keeps_what_was_and_a_dump_never_grows()
    {
        var live = new PlayerBase(OnField(1, ""), false);
        var then = new PlayerBase(live);
        // The new firing must not reach the copy, which was made while nothing fired.
        OnField(1, "30011");
        Assert.Contains("30011-", Shown(then));
        var lua = OnField(1, "30011");
        // Five players from one table all read the condition of 5; a value that was added to at
        // each reading would climb.
        for (int n = 0; n < 5; n++) Assert.Equal(5, new PlayerBase(lua, false).OrderMember!.PlayerCharacter!.Condition);
        var dump = Assert.IsType<CharacterMatchDump>(book.Game.playerTeam.GetMember(card.id)!.PlayerCharacter);
        Assert.Same(card, dump.OriginModel);
    }

    [Fact]
    public void A_stranger_is_reported_once()
    {
        using var log = new LogLines();
        // The team was built under the old id, so the order has nobody numbered 77. Three lookups
        // must leave one line in the log.
        card.id = 77;
        var stranger = new PlayerBase(OnField(1, ""), true);
        for (int n = 0; n < 3; n++) Assert.Null(stranger.OrderMember);
        Assert.Single(log.Lines, line => line.Contains("memberId: 77"));
    }
}
