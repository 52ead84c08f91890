/*
 * Holds the references that the layout binds to the parts of a header, without any logic.
 * CommonHeader finds it on its own object, exposes the widgets as properties and decides which are
 * active, so a new part needs a field here, and a property, a flag and a Show call there.
 */
namespace Quorvin.GUI;

/// The widgets that a header can show, bound by the names of its parts.
public sealed class HeaderGadgetList : Component
{
    /// <summary>
    /// Apply turns this off as a whole until the tutorial is finished.
    /// </summary>
    [Layout] public readonly SceneObject gadgets = null!;
    [Layout] public readonly GlobalMenuButton globalMenuButton = null!;
    [Layout] public readonly CommonBackButton commonBackButton = null!;
    [Layout] public readonly SceneTitle titleOnly = null!;
    [Layout] public readonly ActHeader rankActLeft = null!, rankActRight = null!;
    [Layout] public readonly StarCoinHeader starCoin = null!;
    [Layout] public readonly ShopHeader starCoinWithCharacterCapacity = null!;
    [Layout] public readonly ActInformation actInfo = null!;
    [Layout] public readonly FilteringButton filteringButton = null!;
    [Layout] public readonly DropDown sortDropDown = null!;
    [Layout] public readonly Button filteringOnlyButton = null!, sortButton = null!, teamEffectButton = null!;
    [Layout] public readonly CharacterThumbnailAttentionButton thumbnailAttentionButton = null!;
    [Layout] public readonly Button switchButton = null!, captainChangebutton = null!;
    [Layout] public readonly StarWithCharacterCapacity starWithCharacterCapacity = null!;
    [Layout] public readonly Button buddyColumnChangeButton = null!;
}
