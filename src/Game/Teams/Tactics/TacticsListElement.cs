/*
 * Shows one tactic as a row that can be tapped, with its name, icon and colors taken from an
 * argument. Init fills the row and clears its selection; afterwards SetLearned and SetSelected
 * change only their own marks.
 */
using SkiaSharp;

namespace Quorvin.Scene.TacticsTree;

/// A tactic in the list.
public sealed class TacticsListElement : Component
{
    public sealed class Argument
    {
        public int nodeId, level;
        public Picture? icon;
        public string name = "";
        public bool learned;
        public SKColor bgColor;

        /// The color of the cell behind the icon of an unlocked tactic.
        public Fill? cellColor;
        public Action<int>? onSelected;
    }

    Argument? argument;

    [Layout] readonly Image iconImage = null!;
    [Layout] readonly Text nameText = null!;
    [Layout] readonly SceneObject learnedImage = null!, selectedImage = null!;
    [Layout] readonly Visual coloredBack = null!;
    [Layout] readonly Shape iconBack = null!;

    /// <summary>
    /// Minus one until Init has received an argument.
    /// </summary>
    public int NodeId => argument?.nodeId ?? -1;

    protected override void OnCreated() => Get<Button>().OnOneClick(() => argument?.onSelected?.Invoke(NodeId));

    public void Init(Argument? argument)
    {
        // Null leaves the row as it was, including its selection.
        if (argument == null) return;
        this.argument = argument;
        iconImage.Picture = argument.icon;
        // The star appears from level 1, so a tactic of level 0 shows its bare name.
        nameText.Value = argument.level > 0 ? $"{argument.name} <color=sky.700>★{argument.level}</color>" : argument.name;
        (coloredBack.Color, iconBack.Fill) = (argument.bgColor, argument.cellColor);
        SetLearned(argument.learned);
        SetSelected(false);
    }

    /// <summary>
    /// The colored cell behind the icon is switched together with the mark, so cellColor is visible
    /// only on learned rows.
    /// </summary>
    public void SetLearned(bool learned) => learnedImage.Active = iconBack.Object.Active = learned;
    public void SetSelected(bool selected) => selectedImage.Active = selected;
}
