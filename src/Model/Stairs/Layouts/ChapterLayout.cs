using System.Numerics;

namespace Quorvin.Scene.Stair;

/// The map of a chapter's stages.
public sealed class ChapterLayout
{
    public enum TransitionButtonType { ItemExchange, Scout, TownMap }

    /// How a match stage differs from the others.
    public sealed class CustomStageSetting
    {
        public uint stageId;
        public uint stageIconId; // 0 keeps the usual icon
        public bool showBossEffect;

        /// The icon shows its own characters, and the pin stays away.
        public bool showEnemyIcon;

        // Small characters, by number. 0 shows none.
        public int allySdCharacterId = 1;
        public bool allySdCharacterHandReverse;
        public int enemySdCharacterId = 990;
        public bool enemySdCharacterHandReverse;
        public Vector2 stageIconLocalPosition;
        public Vector2 stageIconLocalScale = Vector2.One;

        // Empty keeps the usual music.
        public string confirmationBgmName = "", matchBgmName = "";
    }

    Dictionary<uint, CustomStageSetting>? customStages;

    public List<uint> stages = [];
    public float laneLength;
    public List<PeriodLayout.SymbolLayout> symbolLayout = [];

    /// Also tells which stage follows which.
    public List<PeriodLayout.ConnectorLayout> connectorLayout = [];

    public string backgroundImagePath = "";
    public string bgmName = "";

    /// What falls or flies there, by the names of particles.
    public List<string> air = [];

    public List<CustomStageSetting> customStageSettings = [];

    // Two items of which the header tells how many there are.
    public int item1Id, item2Id;
    public string item1Category = "", item2Category = "";

    public TransitionButtonType transitionButtonType;

    /// The header shows its button and the items only then.
    public bool enableInBonusPeriod;

    /// The exchange or the scouting to which the button leads.
    public int shopId;

    public Dictionary<uint, CustomStageSetting> CustomStageIconDictionary => customStages ??= customStageSettings.ToDictionary(setting => setting.stageId);
}
