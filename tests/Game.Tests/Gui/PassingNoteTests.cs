/*
 * Checks how notes queue up: repeated words are left out, and the next note appears when the one
 * before is gone.
 */
namespace Quorvin.GUI;

/// Messages that a screen with room for them shows for a moment.
public sealed class PassingNoteTests : GameFixture
{
    [Fact]
    public void Notes_wait_for_each_other_but_nothing_is_said_twice()
    {
        foreach (string words in new[] { "Full", "Full", "Full", "Weaker" }) PassingNote.Show(words);
        // Drop takes away the waiting "Weaker" but leaves the first "Full", so "Stronger" is next.
        PassingNote.Drop();
        PassingNote.Show("Stronger");
        game.Step();
        var notes = game.Roots.SelectMany(root => root.AllInChildren<PassingNote>(inactive: true)).ToList();
        Assert.Equal([("Full", true), ("Stronger", false)],
            notes.Select(note => (note.Object.InChildren<Text>(inactive: true)!.Value, note.Object.ActiveInTree)));
        game.Until(() => notes[1].Object.ActiveInTree);
        Assert.True(notes[0].Destroyed);
    }
}
