using static Engine.Anchor;

namespace Trovano;

/// <summary>Pays the missions that a ride has completed, which is the best moment of its end. A touch makes it faster.</summary>
public sealed class MissionRewardScreen : Singleton<MissionRewardScreen>
{
    const float BetweenBars = 0.45f, AfterBars = 1.6f, BeforeGoingOn = 1, FadeSeconds = 0.25f;

    /// <summary>
    /// In a tall window, these are the parts of the height that a wide window shows. Of the bars and the rays it shows less, and so larger.
    /// </summary>
    static readonly (float From, float To) Seen = (56, 1056), SeenOfBars = (280, 1000), SeenOfRays = (500, 1260);

    static readonly Purse purse = new("coin", static () => EconomyManager.Instance.CurrentMoney - (Existing?.OnTheWay ?? 0));

    public GameObject rewardView = null!, continueButton = null!, backing = null!;
    MultiCoins multiCoins = null!;
    Hurry hurry = null!;
    bool continuePressed;

    /// <summary>Coins that are paid already, but still fly to the counter on the screen.</summary>
    public int OnTheWay { get; set; }

    /// <summary>True once the player has touched the screen, because he wants to see the end.</summary>
    public bool IsHurried => hurry.IsOn;

    [Template("HUD/MissionRewardsScreen")]
    static GameObject Build()
    {
        var backing = Kit.Panel("Backing", Look.Veil, Hue.Violet).Everywhere().And<Entrance>(static e => e.FadesOnly = true);
        var touch = Hurry.Build("Hurry");
        var bars = Kit.Column("Content", 16, Centre).At(Centre, 0, 0, 640, 3 * MissionBar.Height + 40).InWide(Centre, SeenOfBars.From, SeenOfBars.To);
        var rewards = Kit.Box("Rewards").Fill().With(
            Kit.Panel("Rays", Look.Rays).At(Centre, 0, 240, 1100, 1100).InWide(Centre, SeenOfRays.From, SeenOfRays.To),
            Kit.Box("Cheer").Fill().InWide(Centre, Seen.From, Seen.To).And<Confetti>(static c => (c.Pieces, c.Speed) = (60, 240)).With(
                Kit.Text("Title", "", Theme.Hero.At(66) with { Arc = 1400 }).Term("missionDone").At(Centre, 0, 330, 680, 90).And<Entrance>()),
            bars, Purse.Row(purse));
        var wheel = MultiCoins.Build();
        var go = Kit.Button("Done", Hue.Green, "", style: Theme.Big).Term("missionContinue").Main().At(Bottom, 0, 90, 388, 112).And<Entrance>().Hidden();
        var below = Kit.Box("Below").Fill().InWide(Centre, Seen.From, Seen.To).With(go);
        var root = Kit.Box("MissionRewardsScreen").Fill().With(backing, touch, rewards, wheel, below).Hidden();
        var screen = root.Add<MissionRewardScreen>(s => (s.rewardView, s.continueButton, s.backing, s.multiCoins, s.hurry) =
            (rewards, go, backing, wheel.Get<MultiCoins>()!, touch.Get<Hurry>()!));
        touch.OnClick(screen, static s => s.GoOnIfSeen());
        go.OnClick(screen, static s => s.Continue());
        return root;
    }

    GameObject Bars => rewardView.Find("Content")!;
    GameObject Cheer => rewardView.Find("Cheer")!;

    static List<MissionProgress> Complete =>
        MissionManager.Instance.GetActiveMissionController()?.trackedMissions.FindAll(static slot => slot.missionInstance is { status: MissionStatus.complete })
        ?? [];

    public bool HasToPay => Complete.Count > 0;

    /// <param name="startDark">True if another screen was here before.</param>
    /// <param name="forceDoubleCoins">True if a film may be offered for the coins of the ride.</param>
    public Steps ShowMissions(bool startDark = false, bool forceDoubleCoins = false)
    {
        (OnTheWay, continuePressed, hurry.IsOn) = (0, false, false);
        var complete = Complete;
        if (complete.Count == 0 && !MayTurnTheWheel(forceDoubleCoins))
        {
            Object.On = false;
            yield break;
        }
        AudioGlobal.SwitchToPaused(0.01f);
        Bars.Refill([]);
        (Object.On, rewardView.On, Cheer.On, continueButton.On, multiCoins.Object.On) = (true, true, complete.Count > 0, false, false);
        // Asked before they are paid, because then others take their places.
        double read = Time.Real + complete.Select(static slot => UIToast.SecondsToRead(slot.missionInstance!.localizedDesc)).DefaultIfEmpty().Max();
        if (complete.Count > 0) yield return All(Pay(complete));
        // Asked again, because the coins of the missions count as well.
        if (complete.Count == 0 || MayTurnTheWheel(forceDoubleCoins))
        {
            // The wheel takes the place of the missions.
            yield return All(Pause((float)(read - Time.Real)));
            Bars.Refill([]);
            (Cheer.On, multiCoins.Object.On) = (false, true);
            yield return All(Pause(BeforeGoingOn));
        }
        // A hand that has hurried the missions on must not leave the wheel before the player has seen it.
        continueButton.Get<Button>()!.OnlyOnceSeen = multiCoins.Object.On;
        continueButton.On = true;
        yield return Until(() => continuePressed);
        yield return All(Close());
    }

    /// <summary>
    /// Whether the wheel that multiplies the ride's coins is shown. If a film is possible but the ride brought no coins,
    /// the results make the offer instead.
    /// </summary>
    static bool MayTurnTheWheel(bool forceDoubleCoins)
    {
        if (!forceDoubleCoins) return false;
        if (UIControllerManager.Instance.IsRunWorthMultiplying) return true;
        MissionOfferBars.Instance.ValidateProposal_EndGameDoubleCoinAd();
        return false;
    }

    Steps Pay(List<MissionProgress> complete)
    {
        foreach (var slot in complete)
        {
            var bar = Bars.Add(MissionBar.Build(slot.missionInstance!, slot.slotIdx)).Get<MissionBar>()!;
            bar.Run(bar.MissionComplete());
            // Done with the last pay and not when the player goes on: a full set brings the ship among the stars a level, and he must
            // get it even if he closes the game here.
            if (slot == complete[^1]) MissionManager.Instance.PostMissionRewards();
            yield return All(Pause(BetweenBars));
        }
        yield return All(Pause(AfterBars));
    }

    Steps Close()
    {
        OnTheWay = 0;
        AudioGlobal.SwitchToUnpaused(FadeSeconds);
        continueButton.Leave(() => continueButton.On = false);
        if (multiCoins.Object.On) multiCoins.Run(multiCoins.HideView());
        yield return RealSeconds(FadeSeconds);
        Bars.Refill([]);
        Object.On = false;
    }

    internal Steps Pause(float seconds) => hurry.Pause(seconds);

    /// <summary>The counter begins to grow when the first coin lands.</summary>
    internal void SendCoins(UIRect from, int amount)
    {
        if (Object.Find("Rewards/Counters/coin/Icon") is not { } goal) return;
        Kit.FlyCoins(Object, from, goal.Rect).Landed.Add(this, screen => screen.OnTheWay = Math.Max(0, screen.OnTheWay - amount));
    }

    /// <summary>If everything is paid and nothing is offered, any touch goes on.</summary>
    void GoOnIfSeen()
    {
        if (continueButton.On && !multiCoins.Object.On) Continue();
    }

    public void Continue()
    {
        RunDistenceAnalytic.Instance.resetAttemptTime();
        continuePressed = true;
    }
}
