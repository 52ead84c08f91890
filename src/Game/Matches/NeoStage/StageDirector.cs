namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.Match.Data;
using Quorvin.Model;
using static Libretto;
using Position = Quorvin.Model.Position;

/// Builds the scenes between two plays: each is a layout that sleeps until its turn comes.
public static partial class StageDirector
{
    const string Stage = "Match/Stage/";

    static Data.Game Match => Context.GameData!;
    static NeoLogic.LuaData.Inning CurrentInning => Match.LogicCore.CurrentInning();

    /// <param name="fill">False when there is nothing to show after all.</param>
    static StageSet? Build<T>(string layout, SceneObject parent, StageState state, Func<T, bool> fill) where T : StageSetAnimationController
    {
        var scene = Layouts.Get(Stage + layout).Copy(parent);
        try
        {
            if (scene.Get<T>() is { } controller && fill(controller)) return new(controller, state);
        }
        catch
        {
            scene.Destroy();
            throw;
        }
        scene.Destroy();
        return null;
    }

    static StageSet? Build<T>(string layout, SceneObject parent, StageState state, Action<T> fill) where T : StageSetAnimationController =>
        Build<T>(layout, parent, state, scene =>
        {
            fill(scene);
            return true;
        });

    static Libretto LibrettoOf(params ReadOnlySpan<StageSet?> scenes)
    {
        var libretto = new Libretto();
        foreach (var scene in scenes) libretto.EnqueueSetQueue(scene);
        return libretto;
    }

    /// A rival as her card was at first: without the looks that its owner has given it.
    static ICharacter? Rival(ulong? memberId) => memberId is { } id ? AsNew(Match.rivalTeam.GetMember(id)) : null;

    static ICharacter? AsNew(Member? member) => member?.character?.CreateCharacter(1);

    /// Who of the player's side stands there now.
    static ICharacter? Defender(Position.Index position) => Shown(CurrentInning.defenceTeam.order.PositionAt((int)position), opponent: false);

    static ICharacter? Shown(NeoLogic.LuaData.Character? somebody, bool opponent) => somebody == null ? null : new PlayerBase(somebody, opponent).PlayerCharacter;

    static void SetScore(ScoreController board, IUsableAtBat atBat, GameSituation before)
    {
        board.SetScore(new(before), new(atBat.AfterGameSituation), setFont: true);
        board.SetSchoolName(Match.playerTeam.SchoolName, Match.rivalTeam.SchoolName);
        board.SetInningNumber(atBat.InningNumber, atBat.TopFlag);
    }
}
