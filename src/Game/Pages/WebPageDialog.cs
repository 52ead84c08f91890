using System.Text.RegularExpressions;
using System.Web;
using Quorvin.QKL;

namespace Quorvin.Dialog;

/// Shows the game's built-in page for a web address.
public sealed partial class WebPageDialog : DialogBase<WebPageDialog, WebPageDialog.Argument>
{
    /// <param name="Closed">Runs when the player closes the page.</param>
    public sealed record Argument(string Address, Action? Closed = null);

    const string Homepage = "about";

    [Layout] readonly Text titleText = null!, missingText = null!;
    [Layout] readonly StaticPageView page = null!;
    [Layout] readonly Button closeButton = null!;

    Action? closed;

    protected override void OnCreated() => closeButton.OnOneClick(Close);

    public override void Show(Argument argument)
    {
        closed = argument.Closed;
        missingText.Object.Active = false;
        string name = NameOf(argument.Address), title = $"WebPage_{name}";
        titleText.Value = Localize.I.Get(Localize.I.HasKey(title) ? title : "WebPageMissingTitle");
        Run(page.Load($"{name}.txt", text => Fill(text, argument.Address), () => missingText.Object.Active = true));
    }

    public override void Hide()
    {
        var action = closed;
        closed = null;
        action?.Invoke();
    }

    /// The last part of the path, which is the name of the text.
    static string NameOf(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && Name.Match(uri.AbsolutePath) is { Success: true } match ? match.Groups[1].Value : Homepage;

    // Inserts values from the address into the text, such as {user_id}.
    static string Fill(string text, string address)
    {
        var values = HttpUtility.ParseQueryString(new Uri(address).Query);
        return Place.Replace(text, place => values[place.Groups[1].Value] is { Length: > 0 } value ? value : "-");
    }

    [GeneratedRegex("/([a-z_-]+)/?$")]
    private static partial Regex Name { get; }

    [GeneratedRegex(@"\{([a-z_]+)\}")]
    private static partial Regex Place { get; }
}
