using static Engine.Anchor;

namespace Trovano;

/// <summary>The stage for presents: they come out of the dark one after another, and one touch takes them all.</summary>
public sealed class RewardUI : Component
{
    const float GridWidth = 640, Gap = 34;

    public Text? title;
    public GameObject? m_contaienr, button;

    /// <summary>Cells for one present, for up to four, and for more.</summary>
    public float m_gridSize1 = 420, m_gridSize2 = 270, m_gridSize5 = 180;

    readonly List<RewardInfo> shown = [];

    [Template("Ostrix/Prefabs/UI/RewardUI")]
    static GameObject Build()
    {
        var root = Kit.Screen("RewardUI");
        var ui = root.Add<RewardUI>();
        root.Add<UIBack>(b => b.hideUIEvent.Add(ui, static u => u.ButtonClose()));
        var heading = Kit.Text("Title", "", Theme.Hero.At(86) with { Arc = 700 }).Set<Text>(static t => t.BestFit = true);
        (ui.title, ui.m_contaienr) = (heading.Get<Text>(), Kit.Grid("Presents", 1, 0, Gap).And<FitSize>());
        ui.button = Kit.Button("Take", Hue.Green, "", style: Theme.Big.At(52)).Term("rewardTake").Main().At(Bottom, 0, 120, 400, 124)
            .And<Entrance>(static e => e.Delay = 0.5f).OnClick(ui, static u => u.ButtonClose());
        return root.With(
            Kit.Panel("Rays", Look.Rays).At(Centre, 0, 60, 1500, 1500).And<Entrance>(),
            Kit.Box("Confetti").Fill().And<Confetti>(static c => (c.Pieces, c.Speed) = (80, 300)),
            Kit.TouchArea("Wall").Fill(-1000, -1000, -1000, -1000),
            heading.At(Top, 0, -150, 660, 130).And<Entrance>(),
            ui.m_contaienr.At(Centre, 0, 40, GridWidth, 0), ui.button);
    }

    public void Init(bool claimed, IReadOnlyList<RewardInfo> rewards)
    {
        shown.Clear();
        shown.AddRange(rewards);
        title!.Value = Texts.Get(claimed ? "dailyReward_Congrats" : "dailyReward_Reward");
        Fill();
    }

    /// <summary>More has been won while the stage is open: it comes onto the same one, and not as a second window.</summary>
    public void Join(IReadOnlyList<RewardInfo> more)
    {
        shown.AddRange(more);
        Fill();
    }

    void Fill()
    {
        float size = SetupRewards(shown.Count);
        foreach (var reward in shown)
        {
            var item = RewardItemUI.Build(size);
            m_contaienr!.Add(item);
            item.Get<RewardItemUI>()!.Init(reward, false, 1);
        }
    }

    /// <summary>An empty grid whose cells fit so many presents.</summary>
    public float SetupRewards(int count)
    {
        float size = count < 2 ? m_gridSize1 : count < 5 ? m_gridSize2 : m_gridSize5;
        foreach (var old in m_contaienr!.Children) old.DestroyNow();
        m_contaienr.Get<Grid>()!.Columns = count switch { < 2 => 1, < 5 => 2, _ => 3 };
        m_contaienr.Get<Grid>()!.Cell = new(0, size);
        return size;
    }

    public void ButtonClose() => Object.Leave();
}
