namespace Trovano;

public class Pickup : Component
{
    public bool pickedUp;

    public virtual bool Available() => true;
    public virtual void Collect() => pickedUp = true;
}
