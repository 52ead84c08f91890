using R3;

namespace Quorvin.Model;

public class PlayerGachaController : PlayerModelController<PlayerGacha>
{
    readonly PerWorld<Subject<GachaConversion>> updates = new(() => new());

    public Gacha? GetScout(int scoutId) => Data?.gachas.Find(gacha => gacha.id == scoutId);

    /// The free ten-card draw of a new club. Before it, all training should wait.
    public Gacha? FirstTen =>
        Data?.gachas.Find(gacha => gacha.IsStartDash() && gacha.variations.Exists(way => way is { IsDrawPossible: true, IsAffordable: true }));

    public GachaConversion? GetConversion(uint pointId) => Data?.conversions.Find(conversion => conversion.pointId == pointId);

    /// Updates the limits and prices after a draw.
    public void UpdateVariation(int scoutId, GachaVariation variation)
    {
        if (GetScout(scoutId) is { } gacha)
            gacha.variations = [.. gacha.variations.Where(known => known.id != variation.id).Append(variation).OrderBy(known => known.id)];
        // The home screen loads its data later, but must not point at a free draw that was used.
        if (variation is { type: GachaVariation.GachaVariationType.Daily, IsDrawPossible: false } && Player.Mypage.Data?.mypage is { } home)
            home.icon.displayFreeGachaIcon = false;
    }

    public void UpdateAndNotify(GachaConversion? conversion)
    {
        if (conversion == null) return;
        Data?.conversions.RemoveAll(known => known.pointId == conversion.pointId);
        Data?.conversions.Add(conversion);
        updates.Value.OnNext(conversion);
    }

    public Observable<GachaConversion> ConversionUpdateAsObservable() => updates.Value;
}
