namespace Trovano;

public sealed partial class CameraController
{
    public void AddShake(ShakeEvent shake, GameObject source) { }
    public void Flash(Colour color, float duration) { }
    public void SetAmbientPfx(bool inGame) { }
    void StepEffects() { }
}
