/*
 * Shows two players side by side, with one button that switches both cards together, so they can
 * be compared in the same view. Enabling the component empties both sides and turns suitability
 * off, so players must be set after that. A side without a player shows a message instead.
 */
namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;
using Quorvin.Match.Data;

/// Compares who leaves, on the left, with who might come in.
public sealed class AllyMemberChange : Component
{
    [Layout] readonly CharacterView backCharacter = null!, sendCharacter = null!;
    [Layout] readonly Button switchButton = null!;

    bool showsSuitability;

    protected override void OnCreated() => switchButton.OnOneClick(() => ShowSuitability(!showsSuitability));

    protected override void OnEnabled()
    {
        ShowSuitability(false);
        SetBackCharacter(null);
        SetSendCharacter(null);
    }

    public void SetBackCharacter(PlayerBase? player, bool anybodyThere = true) => Set(backCharacter, player, anybodyThere);
    public void SetSendCharacter(PlayerBase? player, bool anybodyThere = true) => Set(sendCharacter, player, anybodyThere);

    /// <summary>
    /// The flag only matters without a player: true gives the empty message, false the one for no
    /// target.
    /// </summary>
    static void Set(CharacterView view, PlayerBase? player, bool anybodyThere)
    {
        if (player != null) view.Set(player);
        else view.Clear(Localize.I.Get(anybodyThere ? "GameUiAllyMemberChangeEmptyMessage" : "GameUiAllyMemberChangeNoTargetMessage"));
    }

    void ShowSuitability(bool on)
    {
        showsSuitability = on;
        backCharacter.ShowSuitability(on);
        sendCharacter.ShowSuitability(on);
    }
}
