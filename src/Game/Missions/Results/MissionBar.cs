using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// A mission that a ride has completed: first its tick appears, then its coins, which fly to the counter at the top. On the star ship a mission
/// brings a star instead, which is on the card from the start.
/// </summary>
public sealed class MissionBar : Component
{
    public const float Height = 128;
    const float BeforeTick = 0.35f, PopSeconds = 0.2f, Pop = 1.3f, BeforeCoins = 0.2f, CoinsSeconds = 0.3f, BeforeDouble = 0.3f;

    /// <summary>The place of the mission in the list.</summary>
    public int missionIndex = -1;
    public Text reward = null!;
    public GameObject tick = null!, tickDouble = null!, coins = null!;
    public int coin { get; private set; }

    static MissionRewardScreen Screen => MissionRewardScreen.Instance;
    static bool BringsCoins => MissionManager.Instance.GetActiveMissionController() is { airshipOwnerType: ZooAirshipType.REGULAR };

    public static GameObject Build(Mission mission, int slot)
    {
        const float side = Height - 28;
        var (tick, second) = (Kit.Tick("Tick", 50).Hidden(), Kit.Tick("TickDouble", 50).Hidden());
        var reward = Kit.Text("Reward", "", Theme.Number.At(38), Left).Fill(58, 0, 0, 0);
        var coins = Kit.Box("Coins").At(Right, -16, 0, 172, 64).With(Kit.Icon("Icon", "coin", 56).At(Left), reward).Hidden();
        var picture = Kit.Panel("Picture", Look.Picture, Hue.Gold).At(Left, 14, 0, side, side).With(MissionPicture.Build(mission, side).At(Centre));
        if (mission.isBossMission) npsMissionStar.AddTo(picture)?.SetupBoss();
        else npsMissionStar.AddTo(picture)?.Setup(mission.difficulty, mission.areaReq);
        return Kit.Panel("Mission", Look.Card, Hue.Gold, 24).Sized(620, Height).And<Entrance>().And<ReadsInOrder>().With(
            picture,
            Kit.Text("Text", mission.localizedDesc, Theme.Head.At(28) with { Leading = 1.05f }, Left, wraps: true).Fill(side + 36, 8, 190, 8),
            BringsCoins ? coins : Kit.Icon("Star", "star", 76).At(Right, -64),
            tick.At(BottomLeft, side - 30, 4), second.At(BottomLeft, side - 66, 4)).And<MissionBar>(b =>
            {
                (b.missionIndex, b.coin, b.reward) = (slot, mission.missionValue, reward.Get<Text>()!);
                (b.tick, b.tickDouble, b.coins) = (tick, second, coins);
            });
    }

    /// <summary>Pays first and celebrates afterwards. A player who leaves in the middle has his coins.</summary>
    public Steps MissionComplete()
    {
        bool pays = BringsCoins;
        if (pays) Screen.OnTheWay += coin;
        bool doubled = MissionManager.Instance.RewardMission(missionIndex, resolveRewards: true);
        if (doubled && pays) Screen.OnTheWay += coin;
        yield return All(Screen.Pause(BeforeTick));
        yield return All(ShowTick(tick));
        if (doubled)
        {
            yield return All(Screen.Pause(BeforeDouble));
            yield return All(ShowTick(tickDouble));
            coin *= 2;
        }
        if (!pays) yield break;
        yield return All(Screen.Pause(BeforeCoins));
        reward.Write($"+{coin:N0}");
        coins.On = true;
        AudioGlobal.FXCurrency(5, false);
        yield return All(Grow(coins, 0.15f, CoinsSeconds, Ease.BackOut));
        Screen.SendCoins(coins.Find("Icon")!.Rect, coin);
    }

    static Steps ShowTick(GameObject tick)
    {
        tick.On = true;
        AudioGlobal.UIMissionCompleteTick();
        yield return All(Grow(tick, Pop, PopSeconds, Ease.SineIn));
    }

    /// <summary>Uses real time, because the game's own time may stand still behind the results.</summary>
    static Steps Grow(GameObject what, float from, float duration, Easing easing)
    {
        for (float time = 0; time < duration && !Screen.IsHurried; time += Time.RealStep)
        {
            what.LocalScale = new(from + (1 - from) * easing.At(time / duration));
            yield return NextFrame;
        }
        what.LocalScale = Vector3.One;
    }
}
