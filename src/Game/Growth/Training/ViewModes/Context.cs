namespace Quorvin.Scene.CharacterTraining;

/// What the views of the training screen share. The lists are the same objects everywhere, so that there is one choice.
public sealed class Context
{
    public CharacterTrainingScene trainingScene = null!;

    public ulong targetPlayerCharacterId;

    /// As she was read last.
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

    /// Without another question.
    public bool awakens;

    /// What helps her still has to be laid in. Later the choice is the player's.
    public bool proposes;
}
