namespace Trovano;

/// <summary>The camera rig of the whole game: it follows its target softly, trembles, and wears the effects of the run.</summary>
[Order(70)]
public sealed partial class CameraController : Singleton<CameraController>
{
    public Animator? anim;
    public GameObject? target, logo3dStraight, logo3dAngled;

    /// <summary>The flat ground of worlds that make none of their own.</summary>
    public MeshRenderer? bg;

    public Camera? mainCamera;
    public readonly List<Camera> cameras = [];

    /// <summary>The share of the way to its target in a sixtieth of a second. Charging animals leave the camera behind.</summary>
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

    /// <summary>On a ride the road winds for the eye. All other cameras see what the main one sees.</summary>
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

    /// <summary>Flyers pass through crowns and arches, and a catch may stop the time just there.</summary>
    void KeepRiderInSight()
    {
        bool isOut = GM.Instance.gameState is GameState.Game or GameState.Paused;
        mainCamera?.Subject = isOut ? Player.Existing?.Position : null;
    }

    /// <summary>To another place. Whoever had left it behind has no part in that.</summary>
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
