using Quorvin.Model;
using R3;

namespace Quorvin.Scene;

/// Everybody who has come, the best of them large.
public sealed class GachaResultView : Component
{
    GachaResultScene.Argument? resultArgument;

    [Layout] readonly ScoutResult scoutResult = null!;
    [Layout] readonly SingleGachaResult best = null!;
    [Layout] readonly SceneObject exchangePointMenu = null!;
    [Layout] readonly Text exchangePointTitle = null!, exchangePointAmount = null!;
    [Layout] readonly Gauge exchangeGauge = null!;
    [Layout] readonly ScoutConfirmButton retryButton = null!;
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated()
    {
        okButton.OnOneClick(Back);
        scoutResult.OnScoutResultItemClick = item => best.SetCharacter(item.Model);
        scoutResult.OnScoutResultItemLongPress = item => CharacterDetailDialog.Open(new(item.Model));
        Watch(() => Player.User.User, _ => ShowRetry());
    }

    public void Show(GachaResultScene.Argument argument)
    {
        resultArgument = argument;
        Object.Active = true;
        List<ICharacter> all = [.. argument.characters, .. argument.materials];
        scoutResult.SetCharacters(all);
        best.SetCharacter(argument.characters.OrderByDescending(girl => girl.Rarity).ThenByDescending(girl => girl.isNew).First());
        ShowTies(argument.gacha?.GetConversion());
        ShowRetry();
        AudioManager.I.PlaySe(argument.characters.Max(girl => girl.Rarity) switch { >= RarityEnum.SSR => "se_024", RarityEnum.SR => "se_023", _ => "se_022" });
        // The extras are in the school's box already; the game only hears of them.
        if (argument.freebies.Count > 0) NetworkManager.I.ConnectBackGround(new(new ItemsTask()));
    }

    void ShowTies(GachaConversion? ties)
    {
        exchangePointMenu.Active = ties != null;
        if (ties == null) return;
        exchangePointTitle.Value = ties.title;
        exchangePointAmount.Value = $"{ties.point}/{ties.highestPoint}";
        exchangeGauge.Value = (float)ties.point / ties.highestPoint;
    }

    void ShowRetry()
    {
        if (resultArgument == null) return;
        bool again = resultArgument is { gacha: not null, gachaVariation.IsDrawPossible: true };
        retryButton.Object.Active = again;
        if (again) retryButton.SetScout(resultArgument.gacha!, resultArgument.gachaVariation!);
    }

    public void Back() => ScoutTopScene.ChangeScene(new(resultArgument?.gacha?.id));
}
