namespace Trovano;

/// <summary>What the HUD does during a run, at its start and in its pauses.</summary>
public sealed partial class UIController
{
    /// <summary>A place that no camera sees.</summary>
    static readonly Vector3 offScreen = new(-1000, 0, 0);

    /// <summary>How much of the way to the rider's height the ring goes in each frame.</summary>
    const float RingRise = 0.2f;

    float moneyDisplayTimer;
    bool prevShowCaptureRing;

    public GameObject? pauseButton, pauseMenu, pauseSelfieButton, pauseZooButton;
    public Text? pauseCountdown;

    /// <summary>Follows the rider, and fills while an animal is being caught.</summary>
    public RadialIndicator? radialIndicator;

    /// <summary>
    /// The ring's place beside the saddle, on the other side than the lasso. Near the hat it touched the heads of giraffes, and higher up
    /// it hid the track.
    /// </summary>
    public Vector3 radialOffset = new(2.4f, 1.6f, -1.4f);
    public bool showCaptureRing;

    /// <summary>The coins that the player has. They are shown for some seconds after each change.</summary>
    public GameObject? inGameMoney;
    public float moneyDisplayDuration = 2;

    public OxygenBar? oxygenBar;

    public void OnGameBegin()
    {
        AdManager.Instance.EachRunMoney = 0;
        CustomAnalyticUtils.Instance.iEachRunMissionGetCoins = 0;
        UIControllerManager.Instance.UpdateCurrentGetCoinText(0);
        SetupOxygenUI(WorldManager.Instance.IsOcean);
        HideMissions();
        AudioGlobal.SwitchToUnpaused(0.01f);
    }

    public void OnGamePause()
    {
        pauseMenu.Live?.On = true;
        missionGame.Live?.Show(isPaused: true);
        // In a wide window the menu stands beside the missions, if there are any.
        pauseMenu.Live?.Get<WidePlace>()!.Side = missionGame.Live is { gameView.On: true } ? Anchor.Left : Anchor.Centre;
        oxygenBar.Live?.Disable();
    }

    public void SetupOxygenUI(bool enable)
    {
        if (!oxygenBar.Alive) return;
        if (enable) oxygenBar.Enable();
        else oxygenBar.Disable();
    }

    public void MoneyUpdated()
    {
        if (GM.Instance.gameState == GameState.Game && Player.Instance.state != PlayerState.crashed) moneyDisplayTimer = moneyDisplayDuration;
    }

    public override void OnAfterUpdate()
    {
        if (GM.Instance.gameState == GameState.Game && radialIndicator.Alive) MoveRing(radialIndicator);
        moneyDisplayTimer -= Time.Step;
        inGameMoney.Live?.On = moneyDisplayTimer > 0;
    }

    void MoveRing(RadialIndicator ring)
    {
        if (AnimalCaptureController.Instance.currentState is CaptureState.none or CaptureState.capturing)
        {
            var (rider, height) = (Player.Instance.Position, ring.Position.Y);
            height += (radialOffset.Y + MathF.Max(rider.Y, 0) - height) * RingRise;
            ring.Object.Position = new(rider.X + radialOffset.X, height, rider.Z + radialOffset.Z);
        }
        else ring.Object.Position = offScreen;

        ring.Get<Animator>()?.SetBool(animBoolRadialCapturing, showCaptureRing);
        if (showCaptureRing == prevShowCaptureRing) return;
        prevShowCaptureRing = showCaptureRing;
        if (showCaptureRing) AudioGlobal.StartLoveCounter(Player.Instance.steed.Live is { isBreedingMatch: true });
        else AudioGlobal.StopLoveCounter();
    }
}
