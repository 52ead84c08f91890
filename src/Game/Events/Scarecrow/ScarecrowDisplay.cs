/*
 * Passes the score and the current scarecrow from the scripts to its three displays on each
 * Reload, and hides itself in matches of other modes. The remaining hooks follow the state of the
 * match: the button for the scarecrow's details is there only while play is stopped, and the wild
 * view hides the level.
 */
namespace Quorvin.Match.Game.NeoUi;

using Quorvin.Match.Game.NeoUi.Scarecrow;

/// The score and the opponent of a match against the scarecrow.
public sealed class ScarecrowDisplay : Component, NeoMatchUiGadget
{
    [Layout] readonly ScarecrowScoreDisplay scoreDisplay = null!;
    [Layout] readonly ScarecrowPopScoreDisplay popScoreDisplay = null!;
    [Layout] readonly ScarecrowEnemyLevelDisplay enemyLevelDisplay = null!;

    public ReloadType ReloadType => ReloadType.Delay;

    static bool Applies => Context.GameData?.Mode is ScarecrowMode;

    public void Reload()
    {
        Object.Active = Applies;
        if (!Applies) return;
        int score = LuaHelper.GetScarecrowScore();
        bool isNew = !Context.LogicCore.RestoreGame;        // otherwise the score was won before the match was interrupted
        scoreDisplay.Reload(score, isNew);
        popScoreDisplay.PopScore(score, isNew);
        if (LuaHelper.GetCurrentScarecrow() is { } scarecrow) enemyLevelDisplay.Reload(scarecrow);
    }

    public void OnStop() => enemyLevelDisplay.SetButtonActive(true);
    public void OnPlay() => enemyLevelDisplay.SetButtonActive(false);
    public void OnWildView(bool on) => enemyLevelDisplay.Object.Active = !on;
    /// <summary>
    /// Applies is checked again, so that the end of a drama doesn't reveal the display in another
    /// mode.
    /// </summary>
    public void OnDramaMode(bool on) => Object.Active = !on && Applies;
}
