namespace Trovano;

/// <summary>The gate between two zones.</summary>
public sealed class ZoneTransition : Component
{
    const float PassedWithin = 20;

    /// <summary>Metres ahead of the rider. Any nearer, the letters of the gate stand behind the distance and the prompts of the HUD, and the board is bare without them.</summary>
    const float LettersFadeFrom = 50, LettersGoneAt = 35;

    /// <summary>From here on its beam would hide the sky, and the first catch happens below it.</summary>
    const float GateFadesFrom = 9, GateGoneAt = 1;

    /// <summary>Ground before and behind the gate.</summary>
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
        // The lesson changes the zone before it asks for the gate; everywhere else the gate is laid first.
        int entered = track.nextChunkIsTransition ? track.currentZone + 1 : track.currentZone;
        oldZoneDef = world.activeZones.ElementAtOrDefault(entered - 1);
        newZoneDef = world.activeZones.ElementAtOrDefault(entered);
        boardText?.Value = newZoneDef?.title ?? "";
        if (transitionText is not null && newZoneDef is not null)
        {
            transitionText.Value = string.Join("   ", Enumerable.Repeat(newZoneDef.title, 5));
            // Nobody can read a mirrored sign.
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
        if (Get<MeshRenderer>() is { } gate) (gate.Alpha, gate.Visible) = (Share(GateGoneAt, GateFadesFrom), ahead > GateGoneAt);

        float Share(float none, float all) => Math.Clamp((ahead - none) / (all - none), 0, 1);
    }
}
