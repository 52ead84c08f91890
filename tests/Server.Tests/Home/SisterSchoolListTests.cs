/*
 * Drives the sister-school screen by taps and reads its texts back as a player would see them.
 * Enter puts the relations in place, opens the scene and waits until it shows; the tests then go
 * on in that one game, so every tap depends on the dialog which the tap before it has opened or
 * closed.
 */
using Quorvin.Scene;

namespace Quorvin;

/// The screen of the sister schools: the list, the requests, and the search for others.
public sealed class SisterSchoolListTests() : GameFixture(whole: true)
{
    const int Marin = 921, Minato = 905, WithoutRoom = 1004;

    /// <summary>
    /// The relations have to be set before the scene changes, since the scene is filled from them
    /// when it opens.
    /// </summary>
    void Enter(object sisters)
    {
        game.Become("sisters", sisters);
        SisterSchoolListScene.ChangeScene();
        game.Step();
        game.Until(() => game.Shows<SisterSchoolListScene>());
        game.Host.Seconds(0.6f);
    }

    string Words(string name) => game.Host.Find(name).Get<Text>()!.Value;
    /// <summary>
    /// Find throws for a name that isn't on the screen, so absence is read from the exception; a
    /// misspelt name therefore also counts as not seen.
    /// </summary>
    bool Sees(string name) => Record.Exception(() => game.Host.Find(name)) == null;

    [Fact]
    public void A_captain_who_asks_is_accepted_and_left_again()
    {
        Enter(new { asking = new[] { Marin } });
        Assert.Equal((false, false, true, true), (Sees("emptyMessage"), Sees("practiceMatchButton"), Sees("rejectButton"), Sees("approvalCount")));
        Tap("approvalButton");
        foreach (string word in new[] { "harbor", "mackerel" }) Assert.Contains(word, Words("descriptionText")); // her own
        Tap("okButton");
        Assert.Equal((true, false), (Sees("emptyMessage"), Sees("approvalCount")));
        Tap("sisterTab"); // filled in behind its tab
        Assert.Equal(("Shionari Commercial", "1/50", true), (Words("schoolName"), Words("capacityCount"), Sees("trophyRoomButton")));
        Tap("removeButton");
        Tap("okButton");
        Tap("okButton");
        Assert.True(Sees("emptyMessage"));
    }

    [Fact]
    public void A_school_is_found_by_its_number_and_asked()
    {
        Enter(new { friends = new[] { WithoutRoom } });
        Assert.Equal((false, true, false), (Sees("trophyRoomButton"), Sees("trophyRoomDisable"), Sees("idSearch")));
        var field = game.Host.Find("inputId").Get<Engine.TextInput>()!;
        // A number without a school, one too large for 64 bits, and the player's own; each has to
        // end in a dialog and leave the field usable for the next.
        foreach (string unknown in new[] { "77", "99999999999999999999", $"{Player.User.User!.id}" })
        {
            field.Value = unknown;
            Tap("idSearch");
            Assert.True(game.Shows<OkCancelDialog>());
            Tap("okButton");
        }
        field.Value = $"{Minato}";
        Tap("idSearch");
        Assert.True(game.Shows<SisterSchoolRequestConfirmDialog>());
        Tap("confirm");
        Assert.Contains("tomorrow", Words("descriptionText"));
        Tap("okButton");
        Assert.Equal("1/50", Words("capacityCount"));
        // The asked school answers after a day, so the count stays at 1/50 until then, and the
        // scene is opened again to show 2/50.
        game.Pass(TimeSpan.FromDays(1));
        SisterSchoolListScene.ChangeScene();
        game.Step();
        game.Until(() => game.Shows<SisterSchoolListScene>() && Words("capacityCount") == "2/50");
    }
}
