using Quorvin.Dialog;
using Quorvin.GUI;
using Quorvin.Scene;

namespace Quorvin;

/// The screen of the sister schools, from the first request to a practice match.
public sealed class SisterSchoolListTests : IDisposable
{
    const int Marin = 921, Minato = 905, Closed = 1004, Neighbour = 1001;

    readonly TestGame game = TestGame.Ready(whole: true);

    public void Dispose() => game.Dispose();

    void Enter(object sisters)
    {
        game.Become("sisters", sisters);
        Places.Find("sisterschool")!.Go(new("sisterschool", false));
        game.Step();
        game.Until(() => game.Shows<SisterSchoolListScene>());
        game.Host.Seconds(0.6f);
    }

    void Tap(string name)
    {
        game.Tap(name);
        game.Host.Seconds(0.6f);
    }

    string Words(string name) => game.Host.Find(name).Get<Text>()!.Value;
    bool Sees(string name) => game.Roots.Any(root => root.Find(name) is { ActiveInTree: true });

    void Picture(string name) { if (Environment.GetEnvironmentVariable("PICTURES") is { } folder) game.Host.SavePicture($"{folder}/{name}.png"); }

    [Fact]
    public void A_request_is_answered_and_a_school_can_be_left_again()
    {
        Enter(new { friends = new[] { Closed, Neighbour, 922, 907, 1009, 1014 }, asking = new[] { Marin } });
        Picture("list");
        Assert.True(Sees("approvalCount"));
        Tap("requestTab");
        Picture("requests");
        Tap("aprovalButton");
        Picture("approve");
        Tap("okButton");
        game.Until(() => game.Shows<OkCancelDialog>());
        game.Host.Seconds(0.6f);
        Picture("approved");
        Tap("okButton");
        Picture("after");
        Tap("sisterTab");
    }

    [Fact]
    public void A_school_is_found_by_its_number_and_asked()
    {
        Enter(new { friends = Array.Empty<int>() });
        Picture("empty");
        game.Host.Find("inputId").Get<Engine.TextInput>()!.Value = $"{Minato}";
        Picture("typed");
        Tap("idSearch");
        game.Until(() => game.Shows<SisterSchoolRequestConfirmDialog>());
        game.Host.Seconds(0.6f);
        Picture("found");
        Tap("confirm");
        game.Until(() => game.Shows<OkCancelDialog>());
        game.Host.Seconds(0.6f);
        Picture("asked");
    }
}
