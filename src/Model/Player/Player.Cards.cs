/*
 * Adds the controllers for characters, teams, buddies and memorials to Player. Holding puts each
 * one into the shared list when its field is initialized, and Player.Clear goes through that list.
 * A controller created without Holding would be left out and keep the previous player's data.
 */
using Quorvin.Model;

namespace Quorvin.Manager;

public static partial class Player
{
    public static readonly PlayerCharacterController Character = Holding(new PlayerCharacterController());
    public static readonly PlayerWarehousesController Warehouses = Holding(new PlayerWarehousesController());
    public static readonly PlayerMaterialCharacterController MaterialCharacter = Holding(new PlayerMaterialCharacterController());
    /// <summary>
    /// MissionProgressReferenceLibrary reads the trust rank and level from here; a missing profile
    /// counts there as progress 1.
    /// </summary>
    public static readonly PlayerCharacterProfileController CharacterProfiles = Holding(new PlayerCharacterProfileController());
    public static readonly PlayerCharacterVoiceController CharacterVoice = Holding(new PlayerCharacterVoiceController());
    public static readonly PlayerTeamController Team = Holding(new PlayerTeamController());
    public static readonly CharacterSkillAcquisitionListController CharacterSkillAcquisitionList = Holding(new CharacterSkillAcquisitionListController());
    public static readonly PlayerMemorialLinkController MemorialLink = Holding(new PlayerMemorialLinkController());
    public static readonly PlayerMemorialPhotoController MemorialPhoto = Holding(new PlayerMemorialPhotoController());
    public static readonly PlayerBuddiesController Buddies = Holding(new PlayerBuddiesController());
    public static readonly PlayerBuddyAchievementController BuddyAchievement = Holding(new PlayerBuddyAchievementController());
    /// <summary>
    /// A new controller must implement IPlayerData, or Holding doesn't accept it.
    /// </summary>
    public static readonly PlayerUnlockTacticsController UnlockTactics = Holding(new PlayerUnlockTacticsController());
}
