namespace Quorvin;

public class LayoutTests
{
    [Fact]
    public void Every_layout_file_is_sound()
    {
        _ = new TestHost();
        var faults = ContentFiles.List("layouts").Where(file => file.EndsWith(".xml"))
            .SelectMany(file => Layouts.Check(file["layouts/".Length..^".xml".Length]));
        Assert.Empty(faults);
    }
}
