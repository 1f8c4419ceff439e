namespace Trovano;

public sealed class InputBlocker : Component
{
    [Template("HUD/InputBlocker")]
    static GameObject Build() => Kit.Box("InputBlocker").Fill().And<InputBlocker>().Hidden();

    public void BlockInputExcept(GameObject target, Vector3 offset, bool finger) { }
    public void ReOpenInput() { }
}
