using R3;

namespace Quorvin.Model;

public class PlayerGachaController : PlayerModelController<PlayerGacha>
{
    readonly PerWorld<Subject<GachaConversion>> updates = new(() => new());

    public Gacha? GetScout(int scoutId) => Data?.gachas.Find(gacha => gacha.id == scoutId);

    /// The ten of a new club, once. Whoever can have them does well to wait with all training.
    public Gacha? FirstTen =>
        Data?.gachas.Find(gacha => gacha.IsStartDash() && gacha.variations.Exists(way => way is { IsDrawPossible: true, IsAffordable: true }));

    public GachaConversion? GetConversion(uint pointId) => Data?.conversions.Find(conversion => conversion.pointId == pointId);

    /// The limits and prices of a draw as they are after it.
    public void UpdateVariation(int scoutId, GachaVariation variation)
    {
        if (GetScout(scoutId) is { } gacha)
            gacha.variations = [.. gacha.variations.Where(known => known.id != variation.id).Append(variation).OrderBy(known => known.id)];
        // Home hears of it later, but nobody is to be sent to a draw that is over.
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
