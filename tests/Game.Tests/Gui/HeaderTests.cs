/*
 * Tests the common header in two scenes that both contain it: its help dialog and its back arrow.
 * The help table comes from in-memory content and has a row for Field alone, marked to open on the
 * first transition. Both the content and the game are released in Dispose.
 */
namespace Quorvin;

public sealed class HeaderTests : IDisposable
{
    const string Header = """<Object use="UI/CommonHeader" titleKey="Ok" commonBackButton="true" />""";

    readonly ScreenGame game = new();
    readonly MemoryContent content = new()
    {
        ["data/CommonHeader/Data/CommonHeaderHelpTable.json"] =
            """{"Records":[{"SceneName":"Field","TitleStringKey":"Ok","HelpPath":"7","IsDisplayOnFirstTransition":true}]}""",
    };

    public HeaderTests()
    {
        game.Add("Field", Header);
        game.Add("Bench", Header);
    }

    public void Dispose()
    {
        content.Dispose();
        game.Dispose();
    }

    [Fact]
    public void Help_opens_by_itself_until_it_has_been_seen()
    {
        // The half second after the change gives the help dialog time to appear on its own.
        void Visit()
        {
            game.Go(() => FieldScene.ChangeScene("f"));
            game.Host.Seconds(0.5f);
        }
        Visit();
        Assert.IsType<GuideDialog>(DialogManager.FrontDialog);
        Visit();
        // The second visit finds the help already seen, so it stays shut, but the button still
        // opens it.
        Assert.Null(DialogManager.FrontDialog);
        game.Host.Tap("helpButton");
        Assert.IsType<GuideDialog>(DialogManager.FrontDialog);
    }

    [Fact]
    public void The_newest_header_counts_and_its_arrow_leads_back()
    {
        game.Go(() => FieldScene.ChangeScene("f"));
        var below = CommonHeader.CurrentHeader;
        // An additive scene leaves Field loaded, so its header survives and becomes current again
        // when the arrow closes Bench.
        game.Go(() => BenchScene.ChangeScene("b", SceneOption.Additive));
        Assert.NotSame(below, CommonHeader.CurrentHeader);
        game.Host.Seconds(0.5f);
        game.Go(() => game.Host.Tap("backButton"));
        Assert.Same(below, CommonHeader.CurrentHeader);
    }
}
