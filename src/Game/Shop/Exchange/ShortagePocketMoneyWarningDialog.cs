/*
 * Tells the player how much pocket money is needed and how much she has, and offers a way to more.
 * The farewell button opens the character list in its sell mode and closes the dialog, while the
 * close button just leaves. The caller decides that there is a shortage, as the amounts aren't
 * compared here.
 */
using Quorvin.Scene.CharacterList;

namespace Quorvin.Scene;

/// There is too little pocket money. Farewells bring some.
public sealed class ShortagePocketMoneyWarningDialog
    : DialogBase<ShortagePocketMoneyWarningDialog, ShortagePocketMoneyWarningDialog.ShortagePocketMoneyWarningData>
{
    public sealed record ShortagePocketMoneyWarningData(ulong required, ulong possession);

    [Layout] readonly Text requiredText = null!, possessionText = null!;
    [Layout] readonly Button farewellButton = null!, closeButton = null!;

    public override void Load()
    {
        closeButton.OnOneClick(Close);
        farewellButton.OnOneClick(() =>
        {
            CharacterListScene.ChangeScene(new() { mode = CharacterListViewMode.Sell });
            Close();
        });
    }

    public override void Show(ShortagePocketMoneyWarningData data) =>
        (requiredText.Value, possessionText.Value) = (Localize.I.Format("ExchangeItemShortageMoneyBody", data.required), $"{data.possession}");
}
