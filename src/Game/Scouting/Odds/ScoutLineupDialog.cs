/*
 * Shows the notice of a scouting or its odds, one at a time. The static Open loads both in
 * parallel and passes them to Show, which fills the page, makes a button for each table of odds
 * and selects the first. Selecting a table rebuilds the lines in ShowTable, and the list fetches
 * them by index whenever it displays a row.
 */
using Quorvin.QKL;

namespace Quorvin.Dialog;

/// The description of a scouting, and all girls in it with their probabilities, which are those that the server uses.
public sealed class ScoutLineupDialog : DialogBase<ScoutLineupDialog, ScoutLineupDialog.Argument>
{
    public sealed record Argument(Gacha gacha, GachaLineup lineup, string notice);

    /// A girl, or the heading of a rarity.
    internal sealed record Line(RarityEnum Rarity, float Share, GachaCharacterProbability? Girl);


    /// <summary>
    /// The list reads this by index, so it must be complete before the list is told the new count.
    /// </summary>
    List<Line> lines = [];

    [Layout] readonly SceneObject ratioView = null!, tables = null!, table = null!;
    [Layout] readonly QKLBase page = null!;
    [Layout] readonly ScrollListPool girls = null!;
    [Layout] readonly Button announcementButton = null!, ratioButton = null!, closeButtonBelow = null!;

    public static void Open(Gacha gacha)
    {
        var (odds, notice) = (new GachasLineupTask(gacha.id), new AnnouncementWithAuthTask((ulong)gacha.announcementId));
        NetworkManager.I.ConnectParallel(new(odds, notice)
        {
            OnSuccess = Answer,
            OnError = error =>
            {
                // The probabilities are still shown when the description can't be loaded.
                if (error.Code == Reason.Ended && odds.GachaLineup != null) Answer();
                else ScoutConfirmProxy.ShowErrorDialog(error);
            },
        });

        // On the error path the lineup has already been checked for null. A missing announcement
        // becomes an empty text.
        void Answer() => Open(new Argument(gacha, odds.GachaLineup!, notice.Announcement?.content ?? ""));
    }

    protected override void OnCreated()
    {
        // Rows with an even index get the background, and headings count as rows too.
        girls.OnShow += (index, row) => row.Get<GachaLineupCharacterListItem>()!.Show(lines[index], index % 2 == 0);
        closeButtonBelow.OnOneClick(Close);
        announcementButton.OnOneClick(() => Turn(toNotice: true));
        ratioButton.OnOneClick(() => Turn(toNotice: false));
    }

    public override void Show(Argument argument)
    {
        page.Destroy();
        page.InitContent(argument.notice, showAfterAuthContent: true);
        // This needs the content from InitContent: the notice comes first if there is any,
        // otherwise the odds.
        Turn(toNotice: page.IsContentExist());
        tables.DestroyChildren();
        List<(Button Button, GachaFixCharacterProbability Odds)> all = [];
        foreach (var way in argument.lineup.variations)
        {
            // The lineup's entry supplies the odds and the scouting's variation with the same id
            // supplies the price. If none matches, PriceOf gets null and returns an empty text.
            string price = PriceOf(argument.gacha.variations.Find(known => known.id == way.id));
            if (way.normal != null) Add(price, way.normal);
            if (way.fix != null) Add(Localize.I.Format("ScoutOddsLast", price), way.fix);
        }
        // A single table leaves nothing to choose, so its button is hidden, but Choose still has
        // to run to fill the list.
        tables.Active = all.Count > 1;
        Choose(all[0].Odds);

        void Add(string title, GachaFixCharacterProbability odds)
        {
            var button = table.Copy<Button>(tables);
            button.Object.Find<Text>("label").Value = title;
            button.OnOneClick(() => Choose(odds));
            all.Add((button, odds));
        }

        void Choose(GachaFixCharacterProbability chosen)
        {
            foreach (var (button, odds) in all) button.Get<ButtonFace>()!.Kind = odds == chosen ? "primary" : "secondary";
            ShowTable(chosen);
        }
    }

    /// <summary>
    /// The button to the notice appears only beside the odds and only if the page has content, so
    /// that it can't lead to an empty page.
    /// </summary>
    void Turn(bool toNotice)
    {
        (page.Object.Active, ratioView.Active) = (toNotice, !toNotice);
        (announcementButton.Object.Active, ratioButton.Object.Active) = (!toNotice && page.IsContentExist(), toNotice);
    }

    /// <summary>
    /// The cases are tried in order: an amount of 0 is free whatever the resource, and every
    /// resource except Star is worded as a ticket.
    /// </summary>
    static string PriceOf(GachaVariation? way) => way switch
    {
        null => "",
        { discountedResourceAmount: 0 } => Localize.I.Get("ScoutFree"),
        { resourceType: GachaVariation.ResourceType.Star } => Localize.I.Format("ScoutPagerLabelStar", way.discountedResourceAmount),
        _ => Localize.I.Format("ScoutPagerLabelGachaTicket", way.discountedResourceAmount),
    };

    void ShowTable(GachaFixCharacterProbability odds)
    {
        lines = [];
        // Lists are matched to rarities by position, so GetLineup must give SSR, SR and R in this
        // order. A null or empty list gets no heading either.
        foreach (var (rarity, some) in new[] { RarityEnum.SSR, RarityEnum.SR, RarityEnum.R }.Zip(odds.GetLineup()))
            if (some is { Count: > 0 })
            {
                // The key is the rarity's name in lower case, "ssr" for SSR, and a missing key
                // gives a share of 0.
                lines.Add(new(rarity, odds.rarities.GetValueOrDefault($"{rarity}".ToLowerInvariant()), null));
                lines.AddRange(some.Select(girl => new Line(rarity, girl.probability, girl)));
            }
        // Headings are included: two SSR and three SR girls make seven rows.
        girls.SetItemCount(lines.Count);
    }
}
