/*
 * Lays out a girl's trust board and keeps it in line with her profile. The first Refresh calls
 * Build, which creates panels, roads and the walking figure; later calls only renew their states,
 * so an instance stays with the girl it was built for. The steps are refreshed first and in order,
 * since each looks at the one before, and the roads and the count then read the new states. Stand
 * finally moves the figure and the view.
 */
using System.Numerics;
using Quorvin.Dialog.CharacterTrustDetail;
using Quorvin.Model.Master;
using Quorvin.Scene.Stair;
using R3;

namespace Quorvin.Scene.CharacterTrustDetail.TrustPanelSection;

/// The path of trust: one step after another, with places for supporters below some, and the girl on her current step.
public sealed class CharacterTrustPanelView : Component
{
    const float EffectPanelSpace = 132, Wave = 26, StepsInWave = 6, SkillPanelSpace = 128;

    readonly List<EffectPanel> effectPanels = [];
    readonly List<SkillPanel> skillPanels = [];

    [Layout] readonly TimelineChart horizontalScroller = null!;
    [Layout] readonly Text openCondition = null!;
    [Layout] readonly TrustSdCharacter sdCharacter = null!;
    [Layout] readonly SceneObject panelRoot = null!, roads = null!, road = null!, path = null!;
    [Layout] readonly SceneObject rankEffectPanelPrefab = null!, levelEffectPanelPrefab = null!, skillPanelPrefab = null!;

    /// Used by explanations.
    public SceneObject NextStep => effectPanels.Find(panel => panel.PanelState == PanelState.Inactive)?.Object ?? effectPanels[^1].Object;
    /// <summary>
    /// The inactive place nearest to the figure along the path, or null if there is none.
    /// </summary>
    public SceneObject? FreePlace => skillPanels.Where(panel => panel.PanelState == PanelState.Inactive)
        .MinBy(panel => Math.Abs(panel.Rect.Position.X - sdCharacter.Rect.Position.X))?.Object;

    /// Selects a free place, if possible one with a suitable supporter.
    public void FindSupporter(SkillNodeType type) => skillPanels.Where(panel => panel.PanelState == PanelState.Inactive && panel.Node.SkillNodeType == type)
        .MaxBy(panel => panel.IsWaiting)?.Open();

    public void Refresh(int profileId)
    {
        var profile = Player.CharacterProfiles.GetOrCreateByProfileId(profileId);
        bool first = effectPanels.Count == 0;
        if (first) Build(profileId);
        foreach (var panel in effectPanels) panel.Refresh(profile);
        // Find gives null for a node that the profile does not have, and the panel then shows
        // itself as disabled.
        foreach (var panel in skillPanels) panel.Refresh(profile.TrustNodes.Find(node => node.trustNodeId == panel.Node.id));
        // The pairing rests on order: Build adds one connector for each pair of neighbours, so the
        // first belongs to the second step. A road is filled once the step at its end is reached.
        foreach (var (connector, to) in roads.AllInChildren<SymbolConnector>(inactive: true).Zip(effectPanels.Skip(1))) connector.ProgressValue =
            to.PanelState == PanelState.Active ? 1 : 0;
        var panels = effectPanels.Concat<Panel>(skillPanels).ToArray();
        // Steps and supporters count together: 4 of 10 steps and 1 of 3 places give "5/13".
        openCondition.Value = $"{panels.Count(panel => panel.PanelState == PanelState.Active)}/{panels.Length}";

        if (effectPanels.Find(panel => panel.Step == profile.Step) is { } reached) Stand(reached, first);
        else Log.Error($"No panel fits trust level {profile.trustLevel}, rank {profile.trustRank}");
    }

    void Build(int profileId)
    {
        var master = Master.CharacterProfile.Get(profileId)!;
        foreach (var step in Master.TrustGrowthCurve.GetByTrustGrowthGroup(master.trustGrowthGroup))
        {
            int i = effectPanels.Count;
            var panel = (step.level == 1 ? rankEffectPanelPrefab : levelEffectPanelPrefab).Copy<EffectPanel>(panelRoot, $"step{step.rank}{step.level}");
            // The path swings like a sine with a period of six steps: step 1 lies at about (132,
            // 22.5), step 3 at (396, 0) and step 4 at about (528, -22.5).
            panel.Rect.Position = new(EffectPanelSpace * i, Wave * MathF.Sin(i * MathF.Tau / StepsInWave));
            // Has to come before the panel is added, or it would be its own predecessor. The first
            // step gets null.
            panel.Init(profileId, step, effectPanels.LastOrDefault());
            effectPanels.Add(panel);
        }
        // Needs all steps in place, because each supporter's panel is anchored to the step with
        // its rank and level.
        foreach (var node in Master.TrustNode.GetByCharacterProfileId(profileId)) CreateSkillPanel(node);
        foreach (var (from, to) in effectPanels.Zip(effectPanels.Skip(1))) road.Copy<SymbolConnector>(roads).Set(from.Rect, to.Rect, 0);
        horizontalScroller.Set(-effectPanels[^1].Rect.Position.X, 0, []);
        sdCharacter.Init(profileId);
    }

    void CreateSkillPanel(TrustNode node)
    {
        // A node without a matching step gets no panel, so it is missing from the count as well.
        if (effectPanels.Find(panel => panel.Step == (node.requireTrustRank, node.requireTrustLevel)) is not { } anchor)
        {
            Log.Error($"Panel {node.id} leads to no effect and is left out");
            return;
        }
        path.Copy(roads).Rect.Position = anchor.Rect.Position;
        var panel = skillPanelPrefab.Copy<SkillPanel>(panelRoot, $"supporter{node.id}");
        panel.Rect.Position = anchor.Rect.Position - new Vector2(0, SkillPanelSpace);
        panel.Init(node);
        skillPanels.Add(panel);
    }

    void Stand(EffectPanel panel, bool atOnce)
    {
        sdCharacter.Stand(panel, atOnce);
        // At the end of the path, only the places for supporters are left.
        Panel next = panel == effectPanels[^1] && skillPanels.Find(place => place.PanelState == PanelState.Inactive) is { } free ? free : panel;
        // The view takes as long as the figure's walk; on the first build both are placed at once.
        horizontalScroller.AutoMoveToCenter(next.Rect, atOnce ? 0 : TrustSdCharacter.WayTime);
    }

    /// Opens the distribution of the points from supporters.
    public static void OpenTrustSkillDistributeDialog(int profileId, SkillNodeType type)
    {
        DialogManager.CloseAll();
        var profile = Player.CharacterProfiles.GetOrCreateByProfileId(profileId);
        // Without an updated list of skills nothing is sent. After the exchange, a newly learned
        // skill gets its own dialog, and other changes only a short note.
        TrustSkillDistributeDialog.OpenAsObservable(new(profile, type, profile.GetTotalSkillPoint(type))).Where(answer =>
            answer.UpdatedSkillList != null).Subscribe(answer =>
            TrustNodeExchangeTask.RequestExchange(profileId, answer.CategoryIds, type, () =>
            {
                if (answer.NewSkill is { } learned) RareSkillSelectionAcceptDialog.Open(new(profileId, learned.SkillMaster, NodeType: type));
                else PassingNote.Show(Localize.I.Get("TrustSkillDistributeOkDialogBody"));
            }));
    }
}
