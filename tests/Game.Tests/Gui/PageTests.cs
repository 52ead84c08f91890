using Quorvin.Network;
using Quorvin.QKL;

namespace Quorvin;

public class PageTests
{
    readonly TestHost host = new();
    readonly StaticPageView page;

    public PageTests()
    {
        page = host.Show("""<ScrollView name="page" use="Common/ScrollList" component="StaticPageView" scrollRect="#page" parent="#content" />""").Get<StaticPageView>()!;
        _ = new FakeServer(request => request.Path.EndsWith(".svg")
            ? new() { Content = new ByteArrayContent(request.Method == "HEAD" ? [] : ContentFiles.Read("art/ui/icons/home.svg")!) }
            : FakeServer.Json(request.Path.Split('/')[^1]));
    }

    string Shown => string.Join(' ', page.Object.AllInChildren<Text>().Select(text => text.Value));

    [Fact]
    public void A_page_that_comes_late_does_not_join_the_next_one()
    {
        host.World.Sequences.Run(page.Load("first"));
        host.World.Sequences.Run(page.Load("second"));
        host.Step(5);
        Assert.Equal("second", Shown);
        host.World.Sequences.Run(page.Load("third"));
        page.Destory();
        page.InitContent("help", true);
        host.Step(5);
        Assert.Equal("help", Shown);
    }

    [Fact]
    public void A_picture_may_come_when_its_page_is_gone()
    {
        page.InitContent("[imageweb='a.svg']", true);
        host.Step();
        page.Destory();
        host.Step(5);
    }
}
