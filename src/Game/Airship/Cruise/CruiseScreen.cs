namespace Trovano;

public sealed class CruiseScreen : Component
{
    public void HandOver(ZooAirshipManager ships) { }
}
