namespace Trovano;

/// <summary>The camera rig of the whole game.</summary>
[Order(70)]
public sealed class CameraController : Singleton<CameraController>
{
    public Animator? anim;
    public GameObject? logo3dStraight, logo3dAngled, target;

    public void AddShake(ShakeEvent shake, GameObject source) { }
    public void Flash(Colour color, float duration) { }
    public void SetupLights(bool inGame) { }
    public void SetAmbientPfx(bool inGame) { }
    public void SnapCameraToTarget() { }
    public Steps LogoCoroutine() { yield break; }
    public void InitCameraPos() { }
    public void RefreshInitCameraBtn() { }
}
