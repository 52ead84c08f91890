/*
 * Presents one player at a time, remembered in shown, with grades, stamina and a list of skills
 * that opens on demand. Set changes the player and ends by calling SetStatusOnly, which can also
 * be called alone when only the values have changed. SetActiveSkillView opens and closes the
 * details for the button, for presses elsewhere and for a change of player.
 */
namespace Quorvin.Match.AtBatDrama;

using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;

/// The current values and skills of the batter or pitcher.
public sealed class StatusDisplay : Component
{
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly Text fullName = null!, battingOrder = null!, ballSpeed = null!, freshness = null!, reason = null!;

    /// Her grades. The numbers behind them are listed with the skills.
    [Layout] readonly StatusSpriteSelector[] meet = null!, power = null!, control = null!;
    [Layout] readonly Gauge stamina = null!;
    [Layout] readonly SceneObject reasonPlate = null!;
    [Layout] readonly SceneObject[] fielderObjects = null!, pitcherObjects = null!;
    [Layout] readonly ToggleButton skillButton = null!;
    [Layout] readonly SkillDetailView skillDetailView = null!;

    PlayerBase? shown;

    protected override void OnCreated()
    {
        // The button's state means closed, the opposite of the view's Active, so it is negated
        // here and in the watch below, which keeps the button right when the details close by
        // another way.
        skillButton.Set(closed => SetActiveSkillView(!closed));
        Watch(() => skillDetailView.Object.Active, open => skillButton.SetState(!open));
    }

    /// Closes the details when the player presses something else.
    protected override void OnFrame()
    {
        if (World.Pointer.Down && World.Pointer.Over?.InParents<StatusDisplay>() != this) SetActiveSkillView(false);
    }

    public void Set(PlayerBase player, Statuses statuses)
    {
        // Has to come before SetStatusOnly, which takes the player for the grades from here.
        shown = player;
        bool isPitcher = player.IsPitcher;
        fullName.Value = player.PlayerCharacter?.ProfileMaster?.FullName ?? "";
        position.Position = player.PlaceNow;
        battingOrder.Value = player.Role;
        foreach (var part in fielderObjects) part.Active = !isPitcher;
        foreach (var part in pitcherObjects) part.Active = isPitcher;
        SetActiveSkillView(false);
        skillButton.Object.Active = !AtBatView.IsLesson;
        // A tired pitcher may have got better grades through a skill, so the reason is shown.
        reason.Value = isPitcher && player.LuaModel!.PercentageOfStamina() < Pitcher.Tired ? RankReason.For(player) : "";
        reasonPlate.Active = reason.Value != "";
        SetStatusOnly(statuses);
    }

    public void SetStatusOnly(Statuses now)
    {
        // Stamina is a share and Pitcher.Tired a percentage, so 0.25 is compared as 25.
        bool isTired = 100 * now.Stamina < Pitcher.Tired;
        // Before the first Set there is no player, and the grades are left alone while speed and
        // stamina are still written.
        if (shown is { } player)
        {
            var card = player.PlayerCharacter?.FielderStatus;
            // Without a FielderStatus the current value stands in for the card's, so 62 is passed
            // as 62 and 62.
            foreach (var one in meet) one.SetStatus((int)now.Meet, card?.meet ?? (int)now.Meet);
            foreach (var one in power) one.SetStatus((int)now.Power, card?.power ?? (int)now.Power);
            foreach (var one in control) one.SetStatus((int)now.Control, StatusRealTimeDisplay.UsualControl(player, (int)now.Control, isTired));
        }
        ballSpeed.Value = $"{now.BallSpeed:F0}{Localize.I.Get("KPH")}";
        stamina.Value = now.Stamina;
        freshness.Key = StatusRealTimeDisplay.FreshnessAt(100 * now.Stamina).Word;
    }

    public void SetActiveSkillView(bool active)
    {
        // Without a player there is nothing to list, so even a request to open closes the view.
        if (active && shown != null) skillDetailView.Show(shown);
        else skillDetailView.Close();
    }
}
