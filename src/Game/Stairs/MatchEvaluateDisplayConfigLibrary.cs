/*
 * Finds the display part that belongs to a stage in a list of pairs, and answers None for a stage
 * that isn't listed.
 */
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Match.Data;

/// The stages that count home runs or stolen bases.
public sealed class MatchEvaluateDisplayConfigLibrary : DataLibrary<MatchEvaluateDisplayConfigLibrary>, IDataLibrary
{
    public static string Path => "Game/Data/MatchEvaluateDisplayConfigLibrary";

    public List<MatchEvaluateDisplayConfig> ConfigList { get; set; } = [];

    public sealed class MatchEvaluateDisplayConfig
    {
        public uint StageId;
        public EvaluateDisplayPartType DisplayPartType;
    }

    /// <summary>
    /// If a stage is listed twice, the first entry counts. Callers get None instead of null for an
    /// unknown id.
    /// </summary>
    public EvaluateDisplayPartType GetByStageId(uint stageId) =>
        ConfigList.Find(config => config.StageId == stageId)?.DisplayPartType ?? EvaluateDisplayPartType.None;
}
