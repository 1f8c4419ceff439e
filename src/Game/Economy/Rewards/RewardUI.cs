using static Engine.Anchor;

namespace Trovano;

/// <summary>The stage for presents: they appear one after another, and one touch takes them all.</summary>
public sealed class RewardUI : Component
{
    /// <summary>With more presents than this, equal ones are added up, because there is no room for all of them.</summary>
    const int MostApart = 16;
    const float Width = 680, Gap = 30, FirstAfter = 0.25f, Apart = 0.13f;

    public GameObject? m_contaienr, button;

    /// <summary>The size of a single present, of up to four, and of more.</summary>
    public float m_gridSize1 = 440, m_gridSize2 = 270, m_gridSize5 = 190;

    readonly List<RewardInfo> shown = [];

    /// <summary>True once the player has closed the stage. Whatever is given now needs a new one.</summary>
    public bool IsLeaving { get; private set; }

    [Template("Ostrix/Prefabs/UI/RewardUI")]
    static GameObject Build()
    {
        var root = Kit.Box("RewardUI").Fill();
        var ui = root.Add<RewardUI>();
        root.Add<UIBack>(b => b.hideUIEvent.Add(ui, static u => u.ButtonClose()));
        return root.With(
            Kit.Panel("Veil", Look.Veil, Hue.Violet).Fill().And<Entrance>(static e => e.FadesOnly = true),
            Kit.TouchArea("Wall").Everywhere(),
            Kit.Panel("Rays", Look.Rays).At(Centre, 0, 40, 1500, 1500).And<Entrance>(),
            Kit.Box("Confetti").Fill().And<Confetti>(static c => (c.Pieces, c.Speed) = (80, 300)),
            Kit.Text("Title", "", Theme.Hero.At(86) with { Arc = 700 }).BestFit().Term("dailyReward_Congrats").At(Top, 0, -140, 660, 130)
                .And<Entrance>(),
            Kit.Column("Presents", Gap, Centre).At(Centre, 0, 30, Width, 0).And<FitSize>().Is(out ui.m_contaienr),
            Kit.Button("Take", Hue.Green, "", style: Theme.Big.At(52)).Term("rewardTake").Main().At(Bottom, 0, 90, 400, 124)
                .And<Entrance>(static e => e.Delay = 0.6f).OnClick(ui, static u => u.ButtonClose()).Is(out ui.button));
    }

    /// <summary>Adds more presents to the open stage, so that there is no second window over it.</summary>
    public void Join(IReadOnlyList<RewardInfo> more)
    {
        int known = shown.Count;
        shown.AddRange(more);
        var presents = shown.Count > MostApart ? RewardInfo.Heaped(shown) : shown;
        float size = SetupRewards(presents.Count);
        int inRow = presents.Count switch { 1 => 1, < 5 => 2, < 10 => 3, _ => 4 };
        int place = 0;
        foreach (var rewards in presents.Chunk(inRow))
        {
            var row = Kit.Row("Row", Gap, Centre).Sized(Width, size);
            foreach (var reward in rewards) row.Add(Present(reward, size, delay: place++ < known ? 0 : FirstAfter + (place - known) * Apart));
            m_contaienr!.Add(row);
        }
        Run(Ring(more.Count));
    }

    static GameObject Present(RewardInfo reward, float size, float delay) => RewardItemUI.Of(reward, size).And<Entrance>(e => e.Delay = delay);

    /// <summary>Plays a sound for each present, up to as many as one can tell apart.</summary>
    static Steps Ring(int presents)
    {
        const int most = 8;
        yield return Waits.RealSeconds(FirstAfter);
        for (int i = 0; i < Math.Min(presents, most); i++)
        {
            yield return Waits.RealSeconds(Apart);
            AudioGlobal.UIMissionCompleteTick();
        }
    }

    /// <summary>Clears the stage, and returns the size of each present if there are this many.</summary>
    public float SetupRewards(int count)
    {
        foreach (var old in m_contaienr!.Children) old.DestroyNow();
        return count switch { < 2 => m_gridSize1, < 5 => m_gridSize2, < 10 => m_gridSize5, _ => m_gridSize5 * 0.75f };
    }

    public void ButtonClose()
    {
        if (IsLeaving) return;
        AudioGlobal.UIConfirm();
        IsLeaving = true;
        Object.Leave();
    }
}
