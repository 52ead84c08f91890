/*
 * Lists the settings that PreferenceMigrator carries to another device. It exports Target,
 * Optional, the story orders and then Last, and on import it ignores keys that are neither listed
 * here nor story orders. A new entry needs a pair of encryption and data type that the migrator
 * handles: a Plain Long or Plain BoolArray is exported as "" and not written.
 */
using Quorvin.Tutorial;
using static Quorvin.Migration.EncryptionType;

namespace Quorvin.Migration;

public static class MigrationManifest
{
    public const int OrderSetCount = 15;

    /// <summary>
    /// Both SuccessOrder formats take a story id and a slot, as in "SuccessOrder12_3". The import
    /// recognises them by their common start, so that must stay.
    /// </summary>
    public const string
        OrderSetKeyFormat = "order{0}",
        TutorialTipsKeyFormat = "Tutorial.Tips.{0}",
        SuccessOrderKeyFormat = "SuccessOrder{0}_{1}",
        SuccessOrderNameKeyFormat = "SuccessOrderName{0}_{1}";

    /// <summary>
    /// An empty value in the imported text does overwrite these: numbers become 0, strings become
    /// empty.
    /// </summary>
    public static readonly MigrationInfo[] Target =
    [
        new("AnnouncementReadIdJson", Crypted, DataType.String),
        new("BroadcastAlreadyReadIds", Plain, DataType.String),
        new("PlayerCharacter.New.NewCharacterId", Crypted, DataType.String),
        new("ProfileNoteNew", Plain, DataType.Int),
        new("ProfileNoteTips", Plain, DataType.Int),
        new("TacticsTreeNew", Plain, DataType.String),
        new("MusicRoomReadEntityKey", Crypted, DataType.String),
        new("Tutorial.Finished", Plain, DataType.Int),
        new("TutorialTipsC11", Crypted, DataType.Int),
        new("PurchaseStarDialog_AgeOnLastShown", Crypted, DataType.Int),
    ];

    /// For these settings, an empty value doesn't overwrite the one on the other device.
    public static readonly MigrationInfo[] Optional =
    [
        .. Enum.GetNames<TutorialTipsType>().Select(name => new MigrationInfo(string.Format(TutorialTipsKeyFormat, name), Plain, DataType.Int)),
        .. Enumerable.Range(1, OrderSetCount).Select(i => new MigrationInfo(string.Format(OrderSetKeyFormat, i), Crypted, DataType.String)),
        // Experienced players don't need the explanations again on a new device.
        new(TutorialData.ToldKey, Plain, DataType.String),
        new(Match.Data.Game.MomentumKey, Plain, DataType.Int),
    ];

    /// <summary>
    /// Exported after the story orders, but imported under the same rule as Target.
    /// </summary>
    public static readonly MigrationInfo[] Last =
    [
        new("Tutorial.OrivelleStory.GuideShown", Plain, DataType.Int),
        new("Tutorial.OrivelleStory.NotPlay", Plain, DataType.Int),
        new("LoginAnimationPlayedLog", Crypted, DataType.String),
    ];
}
