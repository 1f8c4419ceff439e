namespace Trovano;

public class Pickup : Component
{
    public virtual bool Available() => true;
}
