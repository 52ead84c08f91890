namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.Match.Data;
using Quorvin.Model;
using static Libretto;
using Position = Quorvin.Model.Position;

/// Builds the scenes between two plays. Each is a layout that stays inactive until its turn.
public static partial class StageDirector
{
    const string Stage = "Match/Stage/";

    static Data.Game Match => Context.GameData!;
    static NeoLogic.LuaData.Inning CurrentInning => Match.LogicCore.CurrentInning();

    /// If a scene can't be built, it is left out.
    static StageSet? Build<T>(string layout, SceneObject parent, StageState state, Action<T> fill, string occasion = "") where T : StageSetAnimationController
    {
        SceneObject? scene = null;
        try
        {
            scene = Layouts.Get(Stage + layout).Copy(parent);
            var controller = scene.Get<T>()!;
            fill(controller);
            Arrangement.Vary(scene, occasion);
            HeadStart.DrawPictures(scene, inactive: true);      // drawn while the scenes before it are shown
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

    /// A card of the player's with its original look.
    static ICharacter? AsNew(Member? member) => member?.character?.CreateCharacter(1);

    /// The fielder of the player's side at this position.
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
