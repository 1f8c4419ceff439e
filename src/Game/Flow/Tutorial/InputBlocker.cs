namespace Trovano;

public sealed class InputBlocker : Component
{
    public void BlockInputExcept(GameObject target, Vector3 offset, bool finger) { }
    public void ReOpenInput() { }
}
