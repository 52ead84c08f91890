namespace Quorvin.Scene.CharacterTraining;

/// The data that the views of the training screen share. The lists are the same objects everywhere, so that there is one selection.
public sealed class Context
{
    public CharacterTrainingScene trainingScene = null!;

    public ulong targetPlayerCharacterId;

    /// The girl as she was last loaded.
    public Character selectedCharacter = null!;

    public List<ulong> stuffCharacterIds = [];
    public List<CharacterMaterial> selectedMaterials = [];
    public AwakeningMaterialSelectModeFooter.Selected awakeningMaterials = new();
    public LevelupSetupView levelupSetupView = null!;
    public AwakeningView awakeningView = null!;
    public SkillView skillView = null!;
    public SkillAcquisitionView skillAcquisitionView = null!;
    public HallOfFameView hallOfFameView = null!;
    public SceneObject commonTargetCharacterInformation = null!;
    public string firstViewModeName = ViewModeName.Levelup;
    public int levelupSelectTabMode;

    /// Awakens her without asking again.
    public bool awakens;

    /// Materials are preselected once. After that, the selection is the player's.
    public bool proposes;
}
