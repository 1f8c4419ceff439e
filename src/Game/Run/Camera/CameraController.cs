namespace Trovano;

/// <summary>The camera rig of the whole game: it follows its target softly, shakes, and shows the effects of a ride.</summary>
[Order(70)]
public sealed partial class CameraController : Singleton<CameraController>
{
    public Animator? anim;
    public GameObject? target, logo3dStraight, logo3dAngled;

    /// <summary>The flat ground below worlds that build no ground of their own.</summary>
    public MeshRenderer? bg;

    public Camera? mainCamera;
    public readonly List<Camera> cameras = [];

    /// <summary>
    /// How much of the way to its target the camera goes in a sixtieth of a second, from 0 to 1. Charging animals lower it, and so leave
    /// the camera behind.
    /// </summary>
    public float lerpSpeed = 0.2f, defaultLerpSpeed;

    public string animTriggerCamToZoo = "transitionToZoo", animTriggerCamToGame = "transitionToGame", animTriggerLaunch = "launchGame",
        animTriggerLaunchSpace = "launchSpaceGame", animTriggerCameraCapture = "animalCaptured", animTriggerCameraReset = "camReset",
        animTriggerCharacterSelect = "tut_characterSelect", animTriggerCharacterSelect2 = "tut_characterSelect2";

    public override void OnCreate()
    {
        defaultLerpSpeed = lerpSpeed;
        Object.GetAll(cameras, hidden: true);
        mainCamera ??= Camera.Main ?? cameras.FirstOrDefault();
    }

    public override void OnStart() => target ??= CameraTarget.Instance.Object;

    public override void OnAfterUpdate()
    {
        Follow();
        StepEffects();
        KeepRiderInSight();
        if (mainCamera is { } eye) LookAlong(eye);
        RefreshInitCameraBtn();
    }

    /// <summary>On a ride the road is drawn winding. All other cameras take over what the main camera sees.</summary>
    void LookAlong(Camera eye)
    {
        bool isOnTheRoad = GM.Instance.gameState is GameState.Game or GameState.Paused;
        eye.Winding = isOnTheRoad ? LevelSpawner.Existing?.RoadSeenFrom(eye.Object.Position.Z, Player.Instance.Position.Z) : null;
        foreach (var camera in cameras)
        {
            if (camera == eye) continue;
            camera.FieldOfViewDegrees = eye.FieldOfViewDegrees;
            camera.LocalPosition = eye.LocalPosition;
            camera.Object.Rotation = eye.Object.Rotation;
        }
    }

    void Follow()
    {
        if (GM.Instance.gameState == GameState.Paused || target is not { } leader) return;
        float step = TimeManager.Instance.Paused ? Time.RealStep : Time.Step;
        Position = Vector3.Lerp(Position, leader.Position, Math.Clamp(lerpSpeed * 60 * step, 0, 1));
    }

    /// <summary>Tells the camera where the rider is, so that tree crowns and arches in front of him are not drawn over him.</summary>
    void KeepRiderInSight()
    {
        bool isOut = GM.Instance.gameState is GameState.Game or GameState.Paused;
        mainCamera?.Subject = isOut ? Player.Existing?.Position : null;
    }

    /// <summary>Puts the camera at its target at once, for a change of place. It also returns to its usual speed.</summary>
    public void SnapCameraToTarget()
    {
        lerpSpeed = defaultLerpSpeed;
        if (target is { } leader) Position = leader.Position;
    }

    public void SetupLights(bool inGame)
    {
        var area = Area.None;
        if (inGame)
        {
            if (LevelSpawner.Instance.LoadedWorldMeta is { } world) area = world.area;
            else Log.Warning("Trying to get world meta without loaded world");
        }
        WorldLightController.Instance.SwitchLights(area);
        ThemeManager.Instance.SetupLights();
        ThemeManager.Instance.SetSceneEffect(area);
    }

    public void SwitchBackgroundMaterial(Skin? ground)
    {
        bg?.Skin = ground;
    }

    public void SwitchOnGroundPlane(bool switchOn)
    {
        bg?.Object.On = switchOn;
    }

    /// <summary>The logo flies off over the player's head.</summary>
    public Steps LogoCoroutine()
    {
        if (logo3dAngled is not { } logo) yield break;
        var home = logo.LocalPosition;
        yield return Seconds(0.1f);
        yield return All(Auto.MoveTo(logo, home + new Vector3(0, 20, -30), 0.7f, Ease.CubeIn));
        logo.On = false;
        yield return Seconds(0.1f);
        logo.LocalPosition = home;
    }
}
