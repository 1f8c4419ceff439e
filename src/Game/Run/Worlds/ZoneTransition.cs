namespace Trovano;

/// <summary>The gate between two zones. When the rider passes it, the next zone begins for him.</summary>
public sealed class ZoneTransition : Component
{
    const float PassedWithin = 20;

    /// <summary>
    /// Metres ahead of the rider between which the writing fades. Nearer than that it would be behind the texts of the HUD. The empty board
    /// fades with it.
    /// </summary>
    internal const float LettersFadeFrom = 50, LettersGoneAt = 35;

    /// <summary>
    /// Metres ahead of the rider between which the gate fades. Its beam would hide the sky, and a first catch can happen right below it.
    /// </summary>
    const float GateFadesFrom = 9, GateGoneAt = 1;

    /// <summary>Metres between the camera and a gate behind which one of the gate's towers can stand before it.</summary>
    const float RoomForATower = 3;

    /// <summary>The ground before and behind the gate.</summary>
    public MeshRenderer? oldGround, newGround;

    public ZoneDef? oldZoneDef, newZoneDef;
    public bool hasBeenPassed;
    public Text? transitionText, boardText;
    public MeshRenderer? board;

    public override void OnEnable()
    {
        hasBeenPassed = false;
        var track = LevelSpawner.Instance;
        if (track.currentWorld is not { } world) return;
        // The first lesson changes the zone before its gate is laid. In all other rides the gate is laid first.
        int entered = track.nextChunkIsTransition ? track.currentZone + 1 : track.currentZone;
        oldZoneDef = world.activeZones.ElementAtOrDefault(entered - 1);
        newZoneDef = world.activeZones.ElementAtOrDefault(entered);
        boardText?.Value = newZoneDef?.title ?? "";
        if (transitionText is not null && newZoneDef is not null)
        {
            transitionText.Value = string.Join("   ", Enumerable.Repeat(newZoneDef.title, 5));
            // The gate may be mirrored with its piece, but its writing must stay readable.
            if (transitionText.Object.LossyScale.X < 0) transitionText.Object.LocalScale = transitionText.Object.LocalScale with { X = 1 };
        }
        if (oldGround is not null) oldGround.Skin = oldZoneDef?.groundMaterial;
        if (newGround is not null) newGround.Skin = newZoneDef?.groundMaterial;
    }

    public override void OnUpdate()
    {
        Fade();
        if (hasBeenPassed || Player.Instance.Position.Z <= Position.Z - PassedWithin) return;
        hasBeenPassed = true;
        CameraController.Instance.SwitchBackgroundMaterial(newZoneDef?.groundMaterial);
        Player.Instance.currentZone++;
        LevelSpawner.Instance.CalculateHerdChanceCount(false);
    }

    void Fade()
    {
        float ahead = Position.Z - Player.Instance.Position.Z, letters = Share(LettersGoneAt, LettersFadeFrom);
        transitionText?.Object.GetOrAdd<CanvasGroup>().Alpha = letters;
        boardText?.Object.GetOrAdd<CanvasGroup>().Alpha = letters;
        if (board is not null) (board.Alpha, board.Visible) = (letters, letters > 0);
        if (Get<MeshRenderer>() is { } gate) (gate.Alpha, gate.Visible) = (Share(GateGoneAt, GateFadesFrom), ahead > GoneAt);

        float Share(float none, float all) => Math.Clamp((ahead - none) / (all - none), 0, 1);
    }

    /// <summary>
    /// Metres ahead of the rider at which the gate is gone. A photo shows it whole or not at all: never half of it beside the animal, and never a
    /// tower before the lens.
    /// </summary>
    static float GoneAt => CameraTarget.Existing is { state: CameraTargetState.selfie } && Camera.Main is { } lens
        ? MathF.Max(GateFadesFrom, lens.Position.Z - Player.Instance.Position.Z + RoomForATower)
        : GateGoneAt;
}
