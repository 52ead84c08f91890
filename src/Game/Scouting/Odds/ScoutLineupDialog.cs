using Quorvin.Model;
using Quorvin.Scene;

namespace Quorvin.Dialog;

/// Everybody who may come, and how likely: the server draws by the same numbers.
public sealed class ScoutLineupDialog : DialogBase<ScoutLineupDialog, ScoutLineupDialog.Argument>
{
    public sealed record Argument(Gacha gacha, GachaLineup lineup);

    /// A girl, or the heading of a rarity.
    internal sealed record Line(RarityEnum Rarity, float Share, GachaCharacterProbability? Girl);

    List<Line> lines = [];
    Argument? argument;

    [Layout] readonly SceneObject tables = null!, table = null!;
    [Layout] readonly ScrollListPool girls = null!;
    [Layout] readonly Button announcementButton = null!, closeButtonBelow = null!;

    public static void Open(Gacha gacha)
    {
        var request = new GachasLineupTask(gacha.id);
        NetworkManager.I.Connect(new(request) { OnSuccess = () => Open(new Argument(gacha, request.GachaLineup!)) });
    }

    protected override void OnCreated()
    {
        girls.OnShow += (index, row) => row.Get<GachaLineupCharacterListItem>()!.Show(lines[index], index % 2 == 0);
        closeButtonBelow.OnOneClick(Close);
        announcementButton.OnOneClick(() => AnnouncementScene.ChangeScene(new() { showAfterAuthContent = true, annoucementId = argument!.gacha.announcementId }, SceneOption.Additive));
    }

    public override void Show(Argument argument)
    {
        this.argument = argument;
        tables.DestroyChildren();
        List<(Button Button, GachaFixCharacterProbability Odds)> all = [];
        foreach (var way in argument.lineup.variations)
        {
            string price = PriceOf(argument.gacha.variations.Find(known => known.id == way.id));
            if (way.normal != null) Add(price, way.normal);
            if (way.fix != null) Add(Localize.I.Format("ScoutOddsLast", price), way.fix);
        }
        tables.Active = all.Count > 1;
        Choose(all[0].Odds);

        void Add(string title, GachaFixCharacterProbability odds)
        {
            var button = table.Copy<Button>(tables);
            button.Object.Find("label")!.Get<Text>()!.Value = title;
            button.OnOneClick(() => Choose(odds));
            all.Add((button, odds));
        }

        void Choose(GachaFixCharacterProbability chosen)
        {
            foreach (var (button, odds) in all) button.Get<ButtonFace>()!.Kind = odds == chosen ? "primary" : "secondary";
            ShowTable(chosen);
        }
    }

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
        foreach (var (rarity, some) in new[] { RarityEnum.SSR, RarityEnum.SR, RarityEnum.R }.Zip(odds.GetLineup()))
            if (some is { Count: > 0 })
            {
                lines.Add(new(rarity, odds.rarities.GetValueOrDefault($"{rarity}".ToLowerInvariant()), null));
                lines.AddRange(some.Select(girl => new Line(rarity, girl.probability, girl)));
            }
        girls.SetItemCount(lines.Count);
    }
}
