namespace Trovano;

/// <summary>Switches cameras on and off, and can show only some layers.</summary>
public sealed class DebugController : Singleton<DebugController>
{
    public Camera[] cameras = [];
    public Layers testLayerMask;

    Camera? main;
    Layers defaultMainCullingMask;
    ClearMode usual;

    public override void OnCreate()
    {
        if ((main = Camera.Main) is not null) (defaultMainCullingMask, usual) = (main.Sees, main.Clear);
    }

    public void ToggleCamera(int i) => cameras[i].Enabled = !cameras[i].Enabled;

    /// <summary>Shows only some layers on a plain background, or everything again.</summary>
    public void SwitchMainCameraMask()
    {
        if (main is { Alive: true })
            (main.Sees, main.Clear) = main.Sees == defaultMainCullingMask ? (testLayerMask, ClearMode.Colour) : (defaultMainCullingMask, usual);
    }
}
