namespace Trovano;

/// <summary>What the HUD does while the player runs, and when a run begins or pauses.</summary>
public sealed partial class UIController
{
    /// <summary>Out of every picture.</summary>
    static readonly Vector3 offScreen = new(-1000, 0, 0);

    /// <summary>The height follows the rider this softly, a part of the way each frame.</summary>
    const float RingRise = 0.2f;

    float moneyDisplayTimer;
    bool prevShowCaptureRing;

    public GameObject? pauseButton, pauseMenu, pauseSelfieButton, pauseZooButton;
    public Text? pauseCountdown;

    /// <summary>Follows the rider, and fills while an animal is being caught.</summary>
    public RadialIndicator? radialIndicator;

    /// <summary>Beside the saddle, across from the lasso hand: by the hat it met a giraffe's head, and above it hid the way.</summary>
    public Vector3 radialOffset = new(2.4f, 1.6f, -1.4f);
    public bool showCaptureRing;

    /// <summary>The coins of this run; they show for a while after each change.</summary>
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
        // Beside the missions in a wide window, if there are any.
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
