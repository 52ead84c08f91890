using System.Numerics;

namespace Quorvin.Scene.Stair;

/// The map of a chapter's stages.
public sealed class ChapterLayout
{
    public enum TransitionButtonType { ItemExchange, Scout, TownMap }

    /// The special settings of a match stage.
    public sealed class CustomStageSetting
    {
        public uint stageId;
        public uint stageIconId; // 0 keeps the default icon
        public bool showBossEffect;

        /// The icon contains its own characters, so the captain is hidden.
        public bool showEnemyIcon;

        // The numbers of small characters. 0 shows none.
        public int allySdCharacterId = 1;
        public bool allySdCharacterHandReverse;
        public int enemySdCharacterId = 990;
        public bool enemySdCharacterHandReverse;
        public Vector2 stageIconLocalPosition;
        public Vector2 stageIconLocalScale = Vector2.One;

        // Empty keeps the default music.
        public string confirmationBgmName = "", matchBgmName = "";
    }

    Dictionary<uint, CustomStageSetting>? customStages;

    public List<uint> stages = [];
    public float laneLength;
    public List<PeriodLayout.SymbolLayout> symbolLayout = [];

    /// The connections also determine the order of the stages.
    public List<PeriodLayout.ConnectorLayout> connectorLayout = [];

    public string backgroundImagePath = "";
    public string bgmName = "";

    /// The names of particles in the air.
    public List<string> air = [];

    public List<CustomStageSetting> customStageSettings = [];

    // Two items whose amounts are shown in the header.
    public int item1Id, item2Id;
    public string item1Category = "", item2Category = "";

    public TransitionButtonType transitionButtonType;

    /// Shows the header's button and items only during the bonus period.
    public bool enableInBonusPeriod;

    /// The button leads to this section of the exchange, or to this scouting.
    public int shopId;

    public Dictionary<uint, CustomStageSetting> CustomStageIconDictionary => customStages ??= customStageSettings.ToDictionary(setting => setting.stageId);
}
