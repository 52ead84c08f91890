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

    /// One that can't be built is left out, and the others are shown all the same.
    static StageSet? Build<T>(string layout, SceneObject parent, StageState state, Action<T> fill) where T : StageSetAnimationController
    {
        SceneObject? scene = null;
        try
        {
            scene = Layouts.Get(Stage + layout).Copy(parent);
            var controller = scene.Get<T>()!;
            fill(controller);
            Arrangement.Vary(scene);
            HeadStart.DrawPictures(scene, inactive: true);      // while the scenes before it are on
            return new(controller, state);
        }
        catch (Exception e)
        {
            scene?.Destroy();
            World.Current.Report(e, parent);
            return null;
        }
    }

    static Libretto LibrettoOf(params ReadOnlySpan<StageSet?> scenes)
    {
        var libretto = new Libretto();
        foreach (var scene in scenes) libretto.EnqueueSetQueue(scene);
        return libretto;
    }

    static ICharacter? Rival(ulong? memberId) => memberId is { } id ? Match.rivalTeam.GetMember(id)?.PlayerCharacter : null;

    /// One of the player's as her card was at first.
    static ICharacter? AsNew(Member? member) => member?.character?.CreateCharacter(1);

    /// Who of the player's side stands there now.
    static ICharacter? Defender(Position.Index position) => Shown(CurrentInning.defenceTeam.order.PositionAt((int)position), opponent: false);

    static ICharacter? Shown(NeoLogic.LuaData.Character? somebody, bool opponent) =>
        somebody == null ? null : new PlayerBase(somebody, opponent).PlayerCharacter;

    static void SetScore(ScoreController board, IUsableAtBat atBat, GameSituation before)
    {
        board.SetScore(new(before), new(atBat.AfterGameSituation));
        board.SetSchoolName(Match.playerTeam.SchoolName, Match.rivalTeam.SchoolName);
        board.SetInningNumber(atBat.InningNumber, atBat.TopFlag);
    }
}
