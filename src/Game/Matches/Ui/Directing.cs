namespace Quorvin.Match.Game.Ui;

using R3;

/// How many scenes a match shows beside the field, chosen with four radio buttons.
public sealed class Directing : Component
{
    public enum Frequently { Full, Middle, Light, SuperLight }

    static readonly PerWorld<int> Chosen = new(() => Preference.LoadDirecting);

    [Layout] readonly Toggle fullToggle = null!, middleToggle = null!, lightToggle = null!, superLightToggle = null!;

    public static int DirectingVolume { get => Chosen.Value; set => Chosen.Value = value; }

    /// The player's choice, except while something is being explained or shown slowly. At the fastest the highlights are enough.
    public static Frequently SelectedFrequently => Sequence.Sequence.IsTutorial || Speed.IsSlow ? Frequently.Full
        : (Frequently)(IsBrief ? Math.Max(DirectingVolume, (int)Frequently.Middle) : DirectingVolume);

    /// Scenes come to the point at once.
    public static bool IsBrief => DirectingVolume >= (int)Frequently.SuperLight || Speed.IsFastest && !Sequence.Sequence.IsTutorial;

    /// Who watches the plays fast knows what they are about.
    public static bool HasShortBanners => IsBrief || Speed.ScenePace > 1;

    protected override void OnCreated()
    {
        Toggle[] toggles = [fullToggle, middleToggle, lightToggle, superLightToggle];
        for (int i = 0; i < toggles.Length; i++)
        {
            int level = i;
            Own(toggles[i].Changes.Subscribe(on =>
            {
                if (on) DirectingVolume = level;
            }));
        }
        Watch(() => DirectingVolume, level => toggles[level].IsOn = true);
    }
}
