namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.Match.Data;

/// Builds the scenes between two plays. Null when there is nothing to show.
public static partial class StageDirector
{
    public static Libretto? GetLibrettoTactics(Tactics tactics, SceneObject parent) => null;
    public static Libretto? GetLibrettoTacticArts(IEnumerable<(int CharacterId, bool PlayAnime, bool PlayBgm)> arts) => null;
    public static Libretto? GetPickOffThrow(IUsableAtBat atBat, SceneObject parent, bool safe) => null;
}
