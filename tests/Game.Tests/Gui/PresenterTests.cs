/*
 * Checks how TemplatePathPresenter builds its content from a layout, exchanges it and tells those
 * who wait for it. Two small layouts are held in a MemoryContent, which Dispose releases after
 * each test.
 */
namespace Quorvin;

public sealed class PresenterTests : IDisposable
{
    readonly MemoryContent content = new();
    readonly TestHost host = new();

    public PresenterTests()
    {
        content["layouts/Card/A.xml"] = """<Text name="a">A</Text>""";
        // This layout presents itself again inside, so showing it must not nest without end.
        content["layouts/Card/B.xml"] = """<Object name="b"><TemplatePathPresenter templatePath="Card/B" /></Object>""";
    }

    public void Dispose() => content.Dispose();

    [Fact]
    public void One_content_stands_in_for_another_late_in_the_frame()
    {
        var card = host.Show("""<TemplatePathPresenter templatePath="Card/A" />""").Get<TemplatePathPresenter>()!;
        Assert.Equal("A", card.GetContent<Text>()!.Value);
        card.TemplatePath = "Card/B";
        // Setting the path doesn't exchange the content at once: the old one stays until the frame
        // is stepped.
        Assert.Equal("A", card.Content!.Name);
        host.Step();
        Assert.Equal("B", card.Content.Name);
        Assert.Single(card.Object.Children);

        var copy = card.Object.Copy<TemplatePathPresenter>(card.Object.Parent);
        host.Step();
        // The content was copied along with the presenter, which must not build a second one
        // beside it.
        Assert.Single(copy.Object.Children);
        card.TemplatePath = "";
        host.Step();
        Assert.Null(card.Content);
        Assert.NotNull(copy.Content);
    }

    [Fact]
    public void Who_asks_early_is_told_when_the_content_is_there()
    {
        var page = host.Show("""<Object active="false"><TemplatePathPresenter name="card" templatePath="Card/A" /></Object>""");
        string? told = null;
        page.Find("card")!.Get<TemplatePathPresenter>()!.GetContent<Text>(text => told = text.Value);
        Assert.Null(told);
        // The request was kept while the page was inactive, and is answered during this
        // assignment, before any frame.
        page.Active = true;
        Assert.Equal("A", told);
    }
}
